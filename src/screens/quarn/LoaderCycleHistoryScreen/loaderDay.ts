import { readSeconds } from '@/utils/date';
import { numberFormat } from '@/utils/number';
import { isRecord, numberOf, numbersOf, type Reply, recordOf, recordsOf, textOf } from '@/utils/reply';
import type { Layer } from '../monitoring/boxes';
import { toDetails } from '../monitoring/cycleDetail';

export type LoaderHourRecord = ReturnType<typeof toHour>;

const toHour = (hour: Reply) => ({
  /** "06", whatever minutes follow. */
  jam: textOf(hour.jam).slice(0, 2),
  ...numbersOf(hour, ['cycle', 'payload']),
  /** Read only where they are drawn: a site's day has thousands. */
  cycleDetails: hour.cycleDetails,
});
const toLoader = ({ cn, data }: Reply) => ({ cn: textOf(cn), data: recordsOf(data).map(toHour) });

/** The service gives the loaders alone or as `data`; anything else stands for none. */
export const toLoaders = (body: unknown) => recordsOf(isRecord(body) ? body.data : body).map(toLoader);

export const toDensities = (body: unknown) =>
  recordsOf(recordOf(body).data).map(({ site, value }) => ({ site: textOf(site), value: numberOf(value) }));

/** What an hour's trucks have carried, as far as the density is known. */
export const toVolume = ({ cycle, payload }: LoaderHourRecord, density?: number) =>
  density ? numberFormat((cycle * payload) / density) : 'N/A';

/** The frame of an hour. */
const EDGE = 0.3;

/** How the hours of a timeline are drawn. */
type Look = { width: number; height: number; line: number };

/**
 * The hours of a loader on a timeline whose width is 24 hours. Each has a frame that reaches half an hour into its neighbours,
 * and a box for every truck that has dumped: it begins with the dumping, and is as long as the haul before it took.
 */
export function toCells(hours: readonly LoaderHourRecord[], date: string, { width, height, line }: Look): Layer[] {
  const column = width / 24;
  const scale = 3600 / column;
  const midnight = readSeconds(date);
  const [first = 0] = hours.map(({ jam }) => Number(jam));
  const frames = hours.map((_, place) => ({ x: (place - 0.5) * column, y: 0, width: 2 * column, height }));
  const trips = hours.flatMap(({ jam, cycleDetails }, place) => {
    const hour = Number(jam);
    const start = midnight + 3600 * (hour < first ? hour + 24 : hour); // after midnight the day goes on
    return toDetails(cycleDetails)
      .filter(({ dumping }) => dumping)
      .map(({ frontOut, dumping }) => ({
        x: place * column + (dumping - start) / scale,
        y: height / 2 - 10,
        width: Math.max(Math.floor((dumping - frontOut) / scale + 1) || 1, 1),
        height: 40,
      }));
  });
  return [
    { color: 'grey', line: EDGE, boxes: frames },
    { color: 'grey', boxes: frames.map((frame) => ({ ...frame, y: height - EDGE, height: EDGE })) },
    { color: 'green', line, boxes: trips },
  ];
}
