/*
 * Runs both resolvers over the same records to show their opposite order: one asks the employee's
 * records before the site, the other the site first and the settings last.
 */
import { expect, test } from '@playwright/test';
import { settings } from '@/config/settings';
import { resolveOrganizationId, resolveOrganizationIdFromContext } from './organization';
import type { UserInfo } from './record';

const sites = [{ name: 'VUK', organizationId: 'of the site', apiUrl: { publicName: '', public: '', local: '' } }];

// The last two columns are the expected ids: the general one, then the one for events.
for (const [userInfo, employeeData, siteId, id, idForEvents] of [
  [{ organizationId: 'own' }, {}, 0, 'own', 'of the site'],
  [{ organizationId: '', organization: { id: 'of the record' } }, {}, null, 'of the record', 'of the record'],
  [{ organizationId: 17 }, { organizationId: 'of the employee' }, null, 'of the employee', 'of the employee'], // a number is no id
  ['', [], 0, 'of the site', 'of the site'],
  ['', [], null, undefined, settings.events.organizationId],
] as const)
  test(`the organisation of ${JSON.stringify(userInfo)} at site ${siteId} is ${id}`, () => {
    const records = { userInfo: userInfo as UserInfo | '', employeeData: employeeData as UserInfo | [] };
    // `userData` names no organisation here, so an id comes from the two records, the site or the
    // settings.
    const app = { ...records, userData: { nrp: '1' }, sites, siteId };
    expect(resolveOrganizationIdFromContext(app)).toBe(id);
    expect(resolveOrganizationId(app)).toBe(idForEvents);
  });
