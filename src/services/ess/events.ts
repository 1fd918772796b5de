import type { AxiosRequestConfig } from 'axios';
import { settings } from '@/config/settings';
import { path } from '@/utils/path';
import { idOf, isRecord, listOf, messageOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import { plainHttp } from '../http';

/** The code that stands at an event's entrance. */
export const QR_CODE_PATTERN = /^EVT-[A-Z0-9]{10}$/;

/** Somebody's part in an event. Its status is "JOINED" while there is one. */
export type EventParticipation = Record<'status' | 'joinedAt' | 'checkedInAt', string>;

const eventTexts = [
  'title',
  'description',
  'status', // DRAFT, PUBLISHED, CANCELLED or COMPLETED
  'startsAt',
  'endsAt', // "" for an open end
  'location',
  'createdById',
  'createdByName',
  'qrCode',
] as const;

export type AgendaEvent = Record<(typeof eventTexts)[number], string> & {
  id: string | number;
  /** Without one, everybody has a place. */
  capacity?: number;
  joinedCount: number;
  myParticipation?: EventParticipation;
};

/** What the service says to every request. `error` is a code, such as CONFLICT. */
export type EventServiceReply<Data = unknown> = { success: boolean; message: string; error: string; data: Data };

/** Who asks. The service knows the caller by this alone. */
type Caller = readonly [nrp: string, name: string | undefined, organizationId: string];

export const buildMobileHeaders = (nrp: string, organizationId?: string, name?: string) => ({
  'Content-Type': 'application/json',
  'x-user-id': nrp,
  ...(organizationId && { 'x-organization-id': organizationId }),
  ...(name && { 'x-user-name': name }),
});

const participationOf = (value: unknown): EventParticipation | undefined =>
  isRecord(value) ? textsOf(value, ['status', 'joinedAt', 'checkedInAt']) : undefined;

/** Nothing where no number of places is given. */
const capacityOf = (value: unknown) => {
  const places = Number.parseFloat(textOf(value));
  return Number.isNaN(places) ? undefined : places;
};

const toEvent = ({ id, capacity, ...event }: Reply): AgendaEvent => ({
  ...textsOf(event, eventTexts),
  id: idOf(id),
  capacity: capacityOf(capacity),
  joinedCount: Number(event.joinedCount) || 0,
  myParticipation: participationOf(event.myParticipation),
});

/** The reply's own `success` counts, whatever its HTTP status. Without a body there would be no "Content-Type". */
async function ask<Data>(
  [nrp, name, organizationId]: Caller,
  read: (data: unknown) => Data,
  request: AxiosRequestConfig,
): Promise<EventServiceReply<Data>> {
  const { data } = await plainHttp.request({
    baseURL: settings.events.root,
    headers: buildMobileHeaders(nrp, organizationId, name),
    data: '',
    transformRequest: (body) => body,
    validateStatus: null,
    ...request,
  });
  const reply = recordOf(data);
  const success = reply.success === true;
  return {
    success,
    message: messageOf(reply),
    error: textOf(reply.error),
    data: read(success ? reply.data : undefined),
  };
}

/** The next 50 events that match. */
export const getEvents = (caller: Caller, { search, status }: { search?: string; status?: string }) =>
  ask(caller, (data) => listOf(data ?? []).map(toEvent), {
    url: '/events/mobile',
    params: { perPage: '50', search: search || undefined, status: status || undefined },
  });

/** Somebody waits for the answer, with the page locked. */
const atOnce = { method: 'POST', timeout: 30_000 };

export const registerForEvent = (eventId: AgendaEvent['id'], ...caller: Caller) =>
  ask(caller, () => undefined, { ...atOnce, url: path`/events/mobile/${eventId}/register` });

/** Records that the employee has come to the event with this code. */
export const checkInByQrCode = (code: string, ...caller: Caller) =>
  ask(caller, participationOf, { ...atOnce, url: path`/events/mobile/qrcode/${code}/check-in` });
