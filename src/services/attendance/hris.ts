import { settings } from '@/config/settings';
import { http } from '@/services/http';
import { replyBehind } from '@/utils/failure';

/** `time` is the phone's clock when the site accepted: 2026-03-02T10:31:07.250Z. */
export type HrisSyncEvent = { nrp: string; organizationId: string; time: string };

/** Reports what a site has accepted to the central attendance service. Nobody waits for it, and it never fails. */
async function sync(event: 'check-in' | 'check-out', body: object) {
  const { root, appKey } = settings.hris;
  await http
    .post(`${root}/external/attendance/${event}`, body, { headers: { 'x-app-key': appKey }, timeout: 15_000 })
    .catch((failure) => console.warn(`[HRIS sync] ${event} failed`, ...replyBehind(failure)));
}

export const syncCheckInToHris = ({ nrp, organizationId, time }: HrisSyncEvent) =>
  sync('check-in', { nrp, organizationId, checkInTime: time });

export const syncCheckOutToHris = ({ nrp, organizationId, time }: HrisSyncEvent) =>
  sync('check-out', { nrp, organizationId, checkOutTime: time });
