import type { SigningDocument } from '@/services/document';
import { convertToSimpleDate, monthName, parseDate } from '@/utils/date';

export const ALL = 'All';

export const statuses = [ALL, 'YOUR_TURN', 'PENDING', 'SIGNED', 'REJECTED'];
export const years = [ALL, '2024', '2023', '2022'];
/** At their places in the year. */
export const months = [
  ALL,
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

export type Filters = { status: string; year: string; month: string };
export const noFilters: Filters = { status: ALL, year: ALL, month: ALL };

const colorSets = {
  needAction: { backgroundColor: '#FFF3E0', borderColor: '#FFE0B2', color: '#F57C00' },
  pending: { backgroundColor: '#E3F2FD', borderColor: '#BBDEFB', color: '#1976D2' },
  completed: { backgroundColor: '#E8F5E9', borderColor: '#C8E6C9', color: '#388E3C' },
  rejected: { backgroundColor: '#FFEBEE', borderColor: '#FFCDD2', color: '#D32F2F' },
};

/** What the badge of a document says, and in which colours. */
export function getStatusDisplay(status: string) {
  switch (status) {
    case 'YOUR_TURN':
      return { text: 'Need Action', colors: colorSets.needAction };
    case 'PENDING':
      return { text: 'Pending', colors: colorSets.pending };
    case 'SIGNED':
      return { text: 'Completed', colors: colorSets.completed };
    case 'REJECTED':
      return { text: 'Rejected', colors: colorSets.rejected };
    default:
      return { text: status, colors: colorSets.pending };
  }
}

/** Those that pass all filters, in the service's order. */
export function filterDocuments(documents: SigningDocument[], search: string, { status, year, month }: Filters) {
  const wanted = search.toLowerCase();
  const monthNumber = month === ALL ? ALL : String(months.indexOf(month)).padStart(2, '0');
  return documents.filter((document) => {
    const [ownYear, ownMonth] = document.deadline.split('-');
    return (
      [document.title, document.category].some((text) => text.toLowerCase().includes(wanted)) &&
      [ALL, document.status].includes(status) &&
      [ALL, ownYear].includes(year) &&
      [ALL, ownMonth].includes(monthNumber)
    );
  });
}

/** With a time zone it is a moment, whose day depends on where the phone is. */
const isMoment = (deadline: string) => /:.*(Z|[+-]\d\d:?\d\d)$/i.test(deadline) && !Number.isNaN(parseDate(deadline));

/** 5 Mar 2024 for a deadline like 2024-03-05, whatever follows. What begins with no date stays as it came. */
export function formatDeadline(deadline: string) {
  const [, year, month, day] =
    /^(\d{4})-(\d{2})-(\d{1,2})/.exec(isMoment(deadline) ? convertToSimpleDate(deadline) : deadline) ?? [];
  const name = monthName[Number(month) - 1];
  return name ? `${Number(day)} ${name} ${year}` : deadline;
}
