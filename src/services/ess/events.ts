import type { AxiosRequestConfig } from 'axios';
import { settings } from '@/config/settings';
import { path } from '@/utils/path';
import { isRecord, listOf, messageOf, type Reply, recordOf, textOf } from '@/utils/reply';
import { plainHttp } from '../http';

/** The code that stands at an event's entrance. */
export const QR_CODE_PATTERN = /^EVT-[A-Z0-9]{10}$/;

/** Somebody's part in an event: "JOINED" while there is one. */
export type EventParticipation = { status: string; joinedAt: string; checkedInAt: string };

export type AgendaEvent = {
  id: string | number;
  title: string;
  description: string;
  /** DRAFT, PUBLISHED, CANCELLED or COMPLETED. */
  status: string;
  startsAt: string;
  /** "" for an open end. */
  endsAt: string;
  location: string;
  /** Without one, everybody has a place. */
  capacity?: number;
  joinedCount: number;
  createdById: string;
  createdByName: string;
  qrCode: string;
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
  isRecord(value)
    ? { status: textOf(value.status), joinedAt: textOf(value.joinedAt), checkedInAt: textOf(value.checkedInAt) }
    : undefined;

/** Nothing where no number of places is given. */
const capacityOf = (value: unknown) => {
  const places = Number.parseFloat(textOf(value));
  return Number.isNaN(places) ? undefined : places;
};

const toEvent = ({ id, capacity, ...event }: Reply): AgendaEvent => ({
  id: typeof id === 'number' ? id : textOf(id),
  title: textOf(event.title),
  description: textOf(event.description),
  status: textOf(event.status),
  startsAt: textOf(event.startsAt),
  endsAt: textOf(event.endsAt),
  location: textOf(event.location),
  capacity: capacityOf(capacity),
  joinedCount: Number(event.joinedCount) || 0,
  createdById: textOf(event.createdById),
  createdByName: textOf(event.createdByName),
  qrCode: textOf(event.qrCode),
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
