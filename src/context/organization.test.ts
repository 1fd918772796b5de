import { expect, test } from '@playwright/test';
import { resolveOrganizationIdFromContext } from './organization';
import type { UserInfo } from './record';

const sites = [{ name: 'VUK', organizationId: 'of the site', apiUrl: { publicName: '', public: '', local: '' } }];

for (const [userInfo, employeeData, siteId, id] of [
  [{ organizationId: 'own' }, {}, 0, 'own'],
  [{ organizationId: '', organization: { id: 'of the record' } }, {}, 0, 'of the record'],
  [{ organizationId: 17 }, { organizationId: 'of the employee' }, 0, 'of the employee'], // a number is no id
  ['', [], 0, 'of the site'],
  ['', [], null, undefined],
] as const)
  test(`the organisation of ${JSON.stringify(userInfo)} at site ${siteId} is ${id}`, () => {
    const records = { userInfo: userInfo as UserInfo | '', employeeData: employeeData as UserInfo | [] };
    expect(resolveOrganizationIdFromContext({ ...records, userData: { nrp: '1' }, sites, siteId })).toBe(id);
  });
