/**
 * Turns a plan of events, written in days from today and local times, into full records with ids,
 * codes and moments in UTC. Each planned entry gives what is particular to it, and eventBook
 * supplies the defaults. Participations are kept inside the event under the employee number, so a
 * person has at most one per event. The function that makes a participation is returned with the
 * events, so that later registrations have the same form as those planned.
 */
type Participation = { status: 'JOINED'; joinedAt: string; checkedInAt: string | null };

export type Event = {
  id: string;
  title: string;
  description: string;
  status: 'DRAFT' | 'PUBLISHED' | 'CANCELLED' | 'COMPLETED';
  startsAt: string;
  endsAt?: string;
  location: string;
  capacity: number | null;
  /** Beside those in `participations`. */
  others: number;
  createdById: string;
  createdByName: string;
  qrCode: string;
  /** By employee number. */
  participations: Record<string, Participation>;
};

/**
 * Title, place, day and starting time are required, and any other field of Event may be set to
 * replace a default. The extra fields are used up while the book is built and don't reach the
 * finished event.
 */
type Planned = Pick<Event, 'title' | 'location'> &
  Partial<Event> & { daysAway: number; from: string; until?: string; isUntilNextDay?: boolean; joined?: string[] };

/**
 * Organiser of the events that don't name another.
 */
const committee = { createdById: '20871', createdByName: 'Rahmat Hidayat' };

const planned: Planned[] = [
  {
    title: 'Safety Day 24 Jam Tanpa Insiden',
    description: 'Apel pembukaan, pameran alat keselamatan dan lomba P3K antar-departemen. Pakai APD lengkap.',
    location: 'Lapangan Mess VUK',
    capacity: 300,
    others: 184,
    daysAway: 0,
    from: '04:00',
    until: '04:00',
    isUntilNextDay: true,
    qrCode: 'EVT-SAFETY2026',
  },
  {
    title: 'Refresh Operator PC 2000',
    description: 'Teori di kelas, lalu praktik di disposal dengan instruktur.',
    location: 'Ruang Training Plant',
    capacity: 12,
    others: 12,
    daysAway: 1,
    from: '08:00',
    until: '12:00',
  },
  {
    title: 'Donor Darah Bersama PMI',
    description: '',
    location: 'Klinik Site',
    capacity: 60,
    others: 21,
    daysAway: 3,
    from: '07:30',
    until: '11:00',
    joined: ['12345'],
  },
  { title: 'Turnamen Futsal Antar-Crew', location: 'Lapangan Futsal', others: 37, daysAway: 5, from: '19:00' },
  {
    title: 'Latihan Badminton Crew B',
    location: 'GOR Mess',
    capacity: 16,
    others: 7,
    daysAway: 6,
    from: '19:30',
    until: '21:30',
    createdById: '12345',
    createdByName: 'Budi Santoso',
  },
  {
    title: 'Senam Pagi',
    location: '',
    others: 0,
    daysAway: 8,
    from: '05:00',
    until: '05:45',
    status: 'DRAFT',
  },
  {
    title: 'Family Gathering',
    location: 'Pantai Manggar',
    capacity: 150,
    others: 88,
    daysAway: 13,
    from: '08:00',
    until: '15:00',
    status: 'CANCELLED',
  },
  {
    title: 'Sosialisasi BPJS Ketenagakerjaan',
    location: 'Aula Kantor',
    capacity: 80,
    others: 52,
    daysAway: -4,
    from: '13:00',
    until: '15:00',
  },
  {
    title: 'Pelatihan P3K Dasar',
    location: 'Ruang Training HSE',
    capacity: 25,
    others: 24,
    daysAway: -11,
    from: '08:00',
    until: '16:00',
    status: 'COMPLETED',
  },
];

/** What is on at the site, and who takes part. The first event is always today. */
export function eventBook(now: () => Date, date: (daysAway?: number) => string) {
  // Date and time are joined without a zone, so they are read in the zone of the running process
  // and then written in UTC. In a process at UTC+8, 04:00 becomes 20:00 of the day before.
  const moment = (daysAway: number, time: string) => new Date(`${date(daysAway)}T${time}`).toISOString();
  const join = (): Participation => ({ status: 'JOINED', joinedAt: now().toISOString(), checkedInAt: null });
  // The order of the fields matters: defaults come before the spread so that a planned value wins,
  // and the id, times and participations come after it. The third entry gets the id event-3 but
  // the code EVT-AGENDA0002, as the code counts from 0. Without until, endsAt stays undefined. For
  // an end on the next day Number turns true into 1, which is added to the day.
  const events = planned.map(
    ({ daysAway, from, until, isUntilNextDay, joined = [], ...event }, place): Event => ({
      description: '',
      status: 'PUBLISHED',
      capacity: null,
      others: 0,
      ...committee,
      qrCode: `EVT-AGENDA${String(place).padStart(4, '0')}`,
      ...event,
      id: `event-${place + 1}`,
      startsAt: moment(daysAway, from),
      endsAt: until && moment(daysAway + Number(isUntilNextDay ?? 0), until),
      participations: Object.fromEntries(joined.map((nrp) => [nrp, join()])),
    }),
  );
  return { events, joinEvent: join };
}
