/*
 * Checks the addresses built from the site list and the domain list, and where the wallet shows.
 * The cases read the settings themselves, so a changed host or a reordered site fails here.
 */
import { expect, test } from '@playwright/test';
import { getApiBaseUrls, getDomainByFeature } from './api';
import { isMurvexAvailable } from './featureFlags';
import { getBaseUrl, site } from './site';

for (const [name, isPublic, base] of [
  ['VUK', true, 'https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico'],
  ['VUK', false, 'http://vuk.lan.example:8001/api/cico'],
  ['QRN', false, 'http://qrn.lan.example/api/tarvo-employee-api/api/cico'],
  ['PEL', false, 'https://employee.tvo-pel.alt/tarvo-employee-api/api/cico'], // has no server on its own network
  ['nowhere', true, ''],
] as const)
  test(`${name} is reached on the ${isPublic ? 'public' : 'local'} network at "${base}"`, () => {
    // The position is the site id. For "nowhere" it is -1, which finds no record, hence the empty
    // base.
    const id = site.findIndex((record) => record.name === name);
    expect(getBaseUrl(site, id, isPublic)).toBe(base);
  });

test('features are found whatever their case, and have a default', () => {
  const domains = [{ feature: 'general service', domain: 'https://help.example' }];
  expect(getDomainByFeature(domains, 'General Service')).toBe('https://help.example');
  expect(getApiBaseUrls(domains)).toMatchObject({
    GENERAL_SERVICE: 'https://help.example',
    CHATBOT: 'https://central.tarvo.example/chatbot-service',
  });
});

test('the wallet shows only where the fetched list has a wallet site', () => {
  // 18 is the position of VUK, 3 that of HO. With an empty list even 18 finds no name.
  expect(isMurvexAvailable({ sites: site, siteId: 18 })).toBe(true);
  expect(isMurvexAvailable({ sites: site, siteId: 3 })).toBe(false);
  expect(isMurvexAvailable({ sites: [], siteId: 18 })).toBe(false);
});
