import { siteHost } from '@/config/site';
import type { PickedFile } from '@/platform/types';
import { path } from '@/utils/path';
import { isRecord, listOf, recordOf, textOf } from '@/utils/reply';
import { http } from '../http';
import { asMultipart, toMultipart } from '../multipart';

/** In rupiah, as a number or in digits. An employee may have typed anything. */
export type Amount = string | number | null;

const amountOf = (value: unknown): Amount => (typeof value === 'number' || typeof value === 'string' ? value : null);

/** Asks the trip service of the site with the given public domain. What it answers lies in `data`. */
async function ask(publicName: string, query: string) {
  const reply = await http.get(siteHost('trips', publicName) + query);
  return recordOf(reply.data).data;
}

export type BusinessTripSummary = {
  id: string;
  /** What the trip is for. */
  title: string;
  document_number: string;
  /** "training" or "non training". */
  type: string;
  location: string;
  /** Days as the service writes them. */
  start_date: string;
  end_date: string;
  budget: Amount;
  status: string;
};

/** An employee's trips; nothing where the service gives no list. */
export async function getBusinessTrips(publicName: string, nrp: string): Promise<BusinessTripSummary[] | undefined> {
  const data = await ask(publicName, path`/bussiness-trip/user-history?nrp=${nrp}`);
  if (!Array.isArray(data)) return;
  return listOf(data).map((trip) => ({
    id: textOf(trip.id),
    title: textOf(trip.title),
    document_number: textOf(trip.document_number),
    type: textOf(trip.type),
    location: textOf(trip.location),
    start_date: textOf(trip.start_date),
    end_date: textOf(trip.end_date),
    budget: amountOf(trip.budget),
    status: textOf(trip.status),
  }));
}

/** What the finance department says to a trip. */
export type TripFinance = { status: string; disbursement_date: string; finance_note: string };

export type TripAccommodation = {
  name: string;
  status: string;
  /** The employee's. */
  user_note: string;
  /** The site's. */
  note: string;
  /** The address of a document, or "". */
  attachment: string;
};

export type BusinessTripRecord = Omit<BusinessTripSummary, 'id' | 'type'> & {
  /** Of the employee, as is the position. */
  name: string;
  position: string;
  budget_correction: Amount;
  /** The address of the invitation. */
  trip_attachment: string;
  finance: TripFinance | null;
  accomodations: TripAccommodation[];
};

const toFinance = ({ status, disbursement_date, finance_note }: Record<string, unknown>): TripFinance => ({
  status: textOf(status),
  disbursement_date: textOf(disbursement_date),
  finance_note: textOf(finance_note),
});

/** All that is known of one trip. */
export async function getBusinessTrip(publicName: string, id: string | number): Promise<BusinessTripRecord> {
  const trip = recordOf(await ask(publicName, path`/bussiness-trip/detail?id=${id}`));
  return {
    title: textOf(trip.title),
    status: textOf(trip.status),
    name: textOf(trip.name),
    position: textOf(trip.position),
    location: textOf(trip.location),
    start_date: textOf(trip.start_date),
    end_date: textOf(trip.end_date),
    document_number: textOf(trip.document_number),
    budget: amountOf(trip.budget),
    budget_correction: amountOf(trip.budget_correction),
    trip_attachment: textOf(trip.trip_attachment),
    finance: isRecord(trip.finance) ? toFinance(trip.finance) : null,
    accomodations: listOf(Array.isArray(trip.accomodations) ? trip.accomodations : []).map((one) => ({
      name: textOf(one.name),
      status: textOf(one.status),
      user_note: textOf(one.user_note),
      note: textOf(one.note),
      attachment: textOf(one.attachment),
    })),
  };
}

export type AccommodationOption = { id: string; name: string; description: string };

/** Where employees of the site can stay. */
export async function getAccommodationOptions(publicName: string): Promise<AccommodationOption[]> {
  const data = await ask(publicName, '/master-data/accomodation');
  return listOf(data ?? []).map(({ id, name, description }) => ({
    id: textOf(id),
    name: textOf(name),
    description: textOf(description),
  }));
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

/** Noon of the day: anywhere in Indonesia its universal time names the same day, which midnight's does not. */
const toInstant = (day: string) => new Date(`${day}T12:00`).toISOString();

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
