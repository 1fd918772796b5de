import { siteHost } from '@/config/site';
import type { PickedFile } from '@/platform/types';
import { toInstant } from '@/utils/date';
import { path } from '@/utils/path';
import { isRecord, listOf, type Reply, recordOf, recordsOf, textsOf } from '@/utils/reply';
import { http } from '../http';
import { asMultipart, toMultipart } from '../multipart';

/** In rupiah, as a number or in digits. An employee may have typed anything. */
export type Amount = string | number | null;

/** Removes the dots between the thousands, as in "500.000": as a number, that text would be 500. */
function amountOf(value: unknown): Amount {
  if (typeof value === 'string') return /^\d{1,3}(\.\d{3})+$/.test(value) ? value.replaceAll('.', '') : value;
  return typeof value === 'number' ? value : null;
}

/** Asks the trip service of the site with the given public domain. What it answers lies in `data`. */
async function ask(publicName: string, query: string) {
  const reply = await http.get(siteHost('trips', publicName) + query);
  return recordOf(reply.data).data;
}

export type BusinessTripSummary = ReturnType<typeof toSummary>;

const shared = [
  'title', // what the trip is for
  'document_number',
  'location',
  'start_date', // as the service writes days
  'end_date',
  'status',
] as const;

const toSummary = (trip: Reply) => ({
  ...textsOf(trip, [...shared, 'id', 'type']), // the type is "training" or "non training"
  budget: amountOf(trip.budget),
});

/** An employee's trips; nothing where the service gives no list. */
export async function getBusinessTrips(publicName: string, nrp: string) {
  const data = await ask(publicName, path`/bussiness-trip/user-history?nrp=${nrp}`);
  return Array.isArray(data) ? listOf(data).map(toSummary) : undefined;
}

/** What the finance department says to a trip. */
export type TripFinance = ReturnType<typeof toFinance>;

const toFinance = (finance: Reply) => textsOf(finance, ['status', 'disbursement_date', 'finance_note']);

export type TripAccommodation = ReturnType<typeof toAccommodation>;

const toAccommodation = (accommodation: Reply) =>
  textsOf(accommodation, [
    'name',
    'status',
    'user_note', // the employee's
    'note', // the site's
    'attachment', // the address of a document
  ]);

export type BusinessTripRecord = Awaited<ReturnType<typeof getBusinessTrip>>;

/** All that is known of one trip. */
export async function getBusinessTrip(publicName: string, id: string | number) {
  const trip = recordOf(await ask(publicName, path`/bussiness-trip/detail?id=${id}`));
  const { finance, accomodations } = trip;
  return {
    ...textsOf(trip, [
      ...shared,
      'name', // of the employee, as is the position
      'position',
      'trip_attachment', // the address of the invitation
    ]),
    budget: amountOf(trip.budget),
    budget_correction: amountOf(trip.budget_correction),
    finance: isRecord(finance) ? toFinance(finance) : null,
    accomodations: recordsOf(accomodations).map(toAccommodation),
  };
}

export type AccommodationOption = ReturnType<typeof toOption>;

const toOption = (option: Reply) => textsOf(option, ['id', 'name', 'description']);

/** Where employees of the site can stay. */
export async function getAccommodationOptions(publicName: string) {
  const data = await ask(publicName, '/master-data/accomodation');
  return listOf(data ?? []).map(toOption);
}

/** Names the option that is wanted, as the service does. */
export type AccommodationChoice = { name: string; user_note: string };

export type BusinessTripForm = {
  title: string;
  type: 'training' | 'non training';
  location: string;
  /** In the order in which they were chosen. */
  accomodation: AccommodationChoice[];
  /** Days like 2026-03-02. */
  start_date: string;
  end_date: string;
  /** As typed. */
  budget: string;
  /** The invitation. Its `uri` is "" until there is one. */
  trip_attachment: PickedFile;
};

/** Asks for a trip. */
export async function createBusinessTrip(publicName: string, nrp: string, form: BusinessTripForm) {
  const url = `${siteHost('trips', publicName)}/bussiness-trip/create`;
  const parts = await toMultipart([
    ['nrp', nrp],
    ['created_by', nrp],
    ['title', form.title],
    ['type', form.type],
    ['location', form.location],
    ['accomodation', JSON.stringify(form.accomodation)],
    ['start_date', toInstant(form.start_date)],
    ['end_date', toInstant(form.end_date)],
    ['budget', form.budget],
    ['trip_attachment', form.trip_attachment],
  ]);
  await http.post(url, parts, asMultipart);
}
