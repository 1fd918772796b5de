import type { AgendaEvent } from '@/services/ess/events';
import { getWaktu, namaBulan, namaHari, parseDate } from '@/utils/date';

const DRAFT = { label: 'Draft', accent: '#9CA3AF', chip: '#F3F4F6', chipText: '#374151' };

export const EVENT_STATUS_STYLES = new Map(
  Object.entries({
    DRAFT,
    PUBLISHED: { label: 'Aktif', accent: '#10B981', chip: '#ECFDF5', chipText: '#047857' },
    CANCELLED: { label: 'Dibatalkan', accent: '#EF4444', chip: '#FEF2F2', chipText: '#991B1B' },
    COMPLETED: { label: 'Selesai', accent: '#6366F1', chip: '#EEF2FF', chipText: '#3730A3' },
  }),
);

export const statusStyle = (status: string) => EVENT_STATUS_STYLES.get(status) ?? DRAFT;

/** An open end, and what is no date, give an invalid one. */
const readMoment = (moment: string) => new Date(parseDate(moment));

type Places = Pick<AgendaEvent, 'capacity' | 'joinedCount'>;

/** How many of the places are taken, in percent; nothing where there are none to count. */
export const percentOf = ({ capacity = 0, joinedCount }: Places) =>
  capacity > 0 ? Math.min(100, Math.round((100 * joinedCount) / capacity)) : undefined;

export const isFull = ({ capacity, joinedCount }: Places) => capacity !== undefined && joinedCount >= capacity;

export const participantsOf = ({ capacity, joinedCount }: Places, of = ' / ') =>
  `${joinedCount}${capacity === undefined ? '' : of + capacity} peserta`;

export const isRegistered = ({ myParticipation }: AgendaEvent) => myParticipation?.status === 'JOINED';

/** What the employee has to do with an event, and can still do. */
export type Standing = 'checkedIn' | 'registered' | 'open' | 'closed';

export const isCreator = ({ createdById }: AgendaEvent, userId: string) => userId !== '' && userId === createdById;

export function standingOf(event: AgendaEvent, userId: string, now: Date): Standing {
  const { status, startsAt, endsAt, myParticipation } = event;
  if (isRegistered(event)) return myParticipation?.checkedInAt ? 'checkedIn' : 'registered';
  const isOver = readMoment(endsAt || startsAt) < now;
  const isOpen = status === 'PUBLISHED' && !isFull(event) && !isOver && !isCreator(event, userId);
  return isOpen ? 'open' : 'closed';
}

const shortMonth = (date: Date) => (namaBulan[date.getMonth()] ?? '').slice(0, 3).toUpperCase();

/** Day, month with year, and weekday; "" for what is no date. */
export function dateBlock(startsAt: string) {
  const date = readMoment(startsAt);
  if (Number.isNaN(date.getTime())) return { day: '', month: '', weekday: '' };
  return {
    day: String(date.getDate()).padStart(2, '0'),
    month: `${shortMonth(date)} ${date.getFullYear()}`,
    weekday: namaHari[date.getDay()],
  };
}

/** 08:30, 08:30 – 12:00, or 08:30 → 6 MEI 12:00 when it ends on another day. */
export function timeRange({ startsAt, endsAt }: Pick<AgendaEvent, 'startsAt' | 'endsAt'>) {
  const [start, end] = [readMoment(startsAt), readMoment(endsAt)];
  if (Number.isNaN(start.getTime())) return '-';
  if (Number.isNaN(end.getTime())) return getWaktu(start);
  return start.toDateString() === end.toDateString()
    ? `${getWaktu(start)} – ${getWaktu(end)}`
    : `${getWaktu(start)} → ${end.getDate()} ${shortMonth(end)} ${getWaktu(end)}`;
}
