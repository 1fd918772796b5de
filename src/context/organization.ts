import { settings } from '@/config/settings';
import type { AppRecord } from './record';

type State = Partial<Pick<AppRecord, 'userInfo' | 'employeeData' | 'userData' | 'sites' | 'siteId'>>;

const ofUser = ({ userInfo, employeeData, userData }: State): unknown[] => [
  ...[userInfo, employeeData].flatMap((record) =>
    Array.isArray(record) || !record ? [] : [record.organizationId, record.organization?.id],
  ),
  userData?.organizationId,
];

const ofSite = ({ sites, siteId }: State): unknown => sites?.[siteId ?? -1]?.organizationId;

const firstText = (candidates: unknown[]) => candidates.find((id): id is string => typeof id === 'string' && id !== '');

/** What the employee's own records say, whatever the site. */
export const organizationIdOfUser = (app: State) => firstText(ofUser(app));

/** The employee's organisation, or that of the chosen site. */
export const resolveOrganizationIdFromContext = (app: State = {}) => firstText([...ofUser(app), ofSite(app)]);

/** For events: the chosen site's organisation before the employee's own, and without either that of the settings. */
export const resolveOrganizationId = (app: State = {}) =>
  firstText([ofSite(app), ...ofUser(app)]) ?? settings.events.organizationId;
