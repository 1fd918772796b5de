import { groups } from 'd3-array';
import type { FleetInBoundRecord } from './queue/records';

/** Without records, the region has failed. */
export type RegionAnswer = { region: string; records?: readonly FleetInBoundRecord[] };

/** The field of a loader by which it is shown. */
export type Grouping = 'region' | 'pengawas';

export type ContentRow = { key: string } & (
  | { type: 'loading' | 'failed'; region: string }
  | { type: 'title'; title: string; hasLegend: boolean }
  | { type: 'loader'; loader: FleetInBoundRecord }
  | { type: 'summary'; loaders: readonly FleetInBoundRecord[] }
);

/**
 * What the page shows, from top to bottom: the regions that are awaited, the groups in the order in which the answers have
 * brought them, and the regions that have failed.
 */
export function toContentRows(
  regions: readonly string[],
  answers: readonly RegionAnswer[],
  grouping: Grouping,
): ContentRow[] {
  const among = (type: 'loading' | 'failed', isMeant: (answer?: RegionAnswer) => boolean) =>
    regions
      .filter((region) => isMeant(answers.find((answer) => answer.region === region)))
      .map((region) => ({ key: `${type} ${region}`, type, region }));
  const loaders = answers.flatMap(({ records = [] }) => records);
  const isByRegion = grouping === 'region';
  return [
    ...among('loading', (answer) => !answer),
    ...groups(loaders, (loader) => loader[grouping]).flatMap(([name, members]): ContentRow[] => {
      const title = `${isByRegion ? 'REGION' : 'GL:'} ${name}`;
      return [
        { key: `title ${title}`, type: 'title', title, hasLegend: isByRegion },
        ...members.map((loader, place) => ({ key: `${place} ${title}`, type: 'loader' as const, loader })),
        { key: `summary ${title}`, type: 'summary', loaders: members },
      ];
    }),
    ...among('failed', (answer) => answer !== undefined && !answer.records),
  ];
}
