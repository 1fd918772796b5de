import type { TarHistoryItem } from '@/services/fin/technicalReports';

/** How many reports are asked of an employee each month. */
export const TARGET = 4;

/** How many of the reports carry this month in their number, which reads like TAR-069-03-2026. */
export function countOfMonth(reports: Pick<TarHistoryItem, 'noSurat'>[], today: Date) {
  const isOfMonth = ({ noSurat }: Pick<TarHistoryItem, 'noSurat'>) => {
    const [, , month = '', year] = noSurat.split('-');
    return (
      year !== undefined &&
      Number.parseInt(month, 10) === today.getMonth() + 1 &&
      Number.parseInt(year, 10) === today.getFullYear()
    );
  };
  return reports.filter(isOfMonth).length;
}

/** The first that is found in a status says whom a report waits for, or that it waits no more. */
const badges = [
  ['gl', '#F93232', '#FFF0F0'],
  ['sh', '#FF9900', '#FFF4E4'],
  ['approved', '#31AA27', '#EBF6EB'],
  ['', '#FFFFFF', '#FF0004'],
] as const;

export function renderBadgeStatus(status = '') {
  const [, color, backgroundColor] = badges.find(([part]) => status.toLowerCase().includes(part)) ?? badges[3];
  return { color, backgroundColor };
}
