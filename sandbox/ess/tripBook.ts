/**
 * Keeps business trips in memory, the latest requested first, together with the accommodations on
 * offer. A request becomes a waiting trip with its own id and document number, and each
 * accommodation chosen for it has a status of its own. The book starts with two past trips, which
 * go through the same request function and then have their outcome written over them.
 */
type Accommodation = {
  id: number;
  name: string;
  status: string;
  user_note: string;
  note: string | null;
  hasDocument?: true;
};

/**
 * Amounts are kept as text. A new trip has null for both the correction and finance, so readers
 * must allow for that.
 */
export type Trip = {
  id: number;
  nrp: string;
  title: string;
  document_number: string;
  type: string;
  location: string;
  start_date: string;
  end_date: string;
  budget: string;
  budget_correction: string | null;
  status: string;
  /** The invitation, if it went up today. */
  invitation?: File;
  finance: { status: string; disbursement_date: string | null; finance_note: string } | null;
  accomodations: Accommodation[];
};

/**
 * What a caller hands in. Its accommodations have only a name and a note; their ids and statuses
 * are added by requestTrip.
 */
type Requested = Pick<Trip, 'nrp' | 'title' | 'type' | 'location' | 'start_date' | 'end_date' | 'budget'> & {
  invitation?: File;
  accomodation: { name: string; user_note: string }[];
};

/**
 * A trip keeps the name of a choice, not the id from this list: the plane ticket is 5 here but 2
 * within the first trip.
 */
const accommodations = [
  { id: 1, name: 'Mess Tarvo Balikpapan', description: 'Kamar berdua, 10 menit dari bandara' },
  { id: 2, name: 'Hotel Mahakam Samarinda', description: 'Termasuk sarapan' },
  { id: 3, name: 'Hotel Sudirman Jakarta', description: 'Dekat kantor pusat' },
  { id: 4, name: 'Mobil dinas', description: '' },
  { id: 5, name: 'Tiket pesawat', description: 'Kelas ekonomi, dipesan oleh GA' },
];

/** Business trips, with what finance says to them and where employees can stay. */
export function tripBook(date: (daysAway?: number) => string) {
  const trips: Trip[] = [];
  function requestTrip({ accomodation, ...trip }: Requested): Trip {
    // Counts the trips before this one is added, so ids stay unique only while none is removed.
    // Trip 3 requested in 2025 gets the number BT/VUK/2025/0003.
    const id = trips.length + 1;
    const requested: Trip = {
      ...trip,
      id,
      document_number: `BT/VUK/${date().slice(0, 4)}/${String(id).padStart(4, '0')}`,
      budget_correction: null,
      status: 'Waiting Approval',
      finance: null,
      accomodations: accomodation.map((choice, place) => ({ ...choice, id: place + 1, status: 'Waiting', note: null })),
    };
    trips.unshift(requested);
    // The very object in the list is returned, so the Object.assign calls below change the stored
    // trip.
    return requested;
  }

  const sample = { nrp: '12345', type: 'training' };
  Object.assign(
    requestTrip({
      ...sample,
      title: 'Sertifikasi Operator Excavator Kelas A',
      location: 'Balikpapan',
      start_date: date(-41),
      end_date: date(-38),
      budget: '2500000',
      accomodation: [
        { name: 'Mess Tarvo Balikpapan', user_note: 'Tiba malam hari' },
        { name: 'Tiket pesawat', user_note: '' },
      ],
    }),
    {
      status: 'Complete',
      budget_correction: '2250000',
      finance: {
        status: 'Complete',
        disbursement_date: date(-43),
        finance_note: 'Uang makan dikurangi: sudah termasuk di mess',
      },
    },
  );
  // This must run before the second trip is requested, since trips[0] is the first one only until
  // then. The two names follow the order in which the accommodations were requested.
  const [room, ticket] = trips[0]?.accomodations ?? [];
  if (room) Object.assign(room, { status: 'Approved', note: 'Kamar 12, kunci di pos satpam' });
  if (ticket) Object.assign(ticket, { status: 'Approved', hasDocument: true });
  // The type stands after the spread and so replaces the one from sample.
  Object.assign(
    requestTrip({
      ...sample,
      title: 'Kunjungan pabrik komponen',
      type: 'non training',
      location: 'Jakarta',
      start_date: date(-20),
      end_date: date(-18),
      budget: '4100000',
      accomodation: [],
    }),
    { status: 'Rejected' },
  );
  return { trips, requestTrip, accommodations };
}
