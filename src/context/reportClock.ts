import type { HrisSyncEvent } from '@/services/attendance/hris';
import { resolveOrganizationIdFromContext } from './organization';
import type { AppContextValue } from './store';
import { underway } from './underway';

/**
 * Tells the central attendance service of an accepted check-in or check-out, for whoever has sent it: somebody else may
 * have signed in meanwhile. Without an organisation there is nobody to tell.
 */
export function reportClock(sync: (event: HrisSyncEvent) => Promise<void>, app: AppContextValue) {
  const organizationId = resolveOrganizationIdFromContext(app);
  const { nrp } = app.userData;
  const time = new Date().toISOString();
  if (organizationId && nrp) void underway(() => sync({ nrp, organizationId, time }));
}
