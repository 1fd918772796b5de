import type { AppRecord } from './record';

type State = Partial<Pick<AppRecord, 'userInfo' | 'employeeData' | 'userData' | 'sites' | 'siteId'>>;

/** The employee's organisation, or that of the chosen site. */
export function resolveOrganizationIdFromContext({ userInfo, employeeData, userData, sites, siteId }: State = {}) {
  const records = [userInfo, employeeData].map((record) => (Array.isArray(record) || !record ? {} : record));
  const candidates: unknown[] = [
    ...records.flatMap(({ organizationId, organization }) => [organizationId, organization?.id]),
    userData?.organizationId,
    sites?.[siteId ?? -1]?.organizationId,
  ];
  return candidates.find((id): id is string => typeof id === 'string' && id !== '');
}
