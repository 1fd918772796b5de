import { _getTanggal, readSeconds } from '@/utils/date';
import { isRecord, numberOf, orDash, type Reply, recordsOf, textOf } from '@/utils/reply';

export const todayString = () => _getTanggal(new Date());
export const parseDateTime = readSeconds;

/** One trip of a truck, at a moment in seconds since 1970. */
export type ComparisonCycle = { time: number; payload: number };

/** A truck's cycles of one day, as its own device has counted them and as another source has. */
export type ComparisonUnit = {
  model: string;
  /** Its code. */
  cn: string;
  firm: string;
  dravikData: ComparisonCycle[];
  compareData: ComparisonCycle[];
  /** Of the other source; "" where there is none. */
  compareName: string;
};

const DAY = 86_400;

/** A device with a wrong clock counts in other years, and the hours from there to the day would fill the memory. */
const toCycles = (source: Reply | undefined, day: number) =>
  recordsOf(source?.data)
    .map(({ dateTime, payload }) => ({ time: parseDateTime(textOf(dateTime)), payload: numberOf(payload) }))
    .filter(({ time }) => time >= day - DAY && time < day + 2 * DAY);

function toUnit({ model, cn, firm, data }: Reply, day: number): ComparisonUnit {
  const sources = recordsOf(data);
  const other = sources.find(({ nama }) => nama !== 'DRAVIK');
  return {
    model: orDash(model),
    cn: orDash(cn),
    firm: textOf(firm),
    dravikData: toCycles(
      sources.find(({ nama }) => nama === 'DRAVIK'),
      day,
    ),
    compareData: toCycles(other, day),
    compareName: textOf(other?.nama),
  };
}

/** What a reply says of a day like 2026-03-02. */
export const toUnits = (body: unknown, date: string) =>
  recordsOf(isRecord(body) && body.data).map((unit) => toUnit(unit, parseDateTime(date)));

export const modelsOf = (units: readonly ComparisonUnit[]) => [...new Set(units.map(({ model }) => model))];

export type Verdict = { text: string; color: string };

const [green, red, blue] = ['#00b894', '#d63031', '#0984e3'];

/** How a unit's device keeps up with the other source. */
export function rateUnit(dravik: number, compared: number): Verdict {
  const percentage = compared ? (dravik * 100) / compared : 100;
  const color = percentage === 100 ? green : percentage < 98 ? red : blue;
  return { text: percentage.toFixed(1), color };
}

/** The same of several units, over all of their cycles. */
export function summarize(units: readonly ComparisonUnit[]) {
  const dravik = units.reduce((total, { dravikData }) => total + dravikData.length, 0);
  const compared = units.reduce((total, { compareData }) => total + compareData.length, 0);
  const ratio = compared ? dravik / compared : dravik;
  const color = ratio === 1 ? green : ratio < 1 ? red : blue;
  const verdict: Verdict = { text: ratio.toFixed(2), color };
  return { dravik, compared, compareName: units[0]?.compareName ?? '', verdict };
}
