/*
 * Runs the gate against a wallet service played in this process, with a Map for the storage. The
 * first test goes through a table: each case prepares the stored choice and the two answers, runs
 * the gate once, and checks the state, the message, the organisation named in the end and what is
 * left in storage. The second checks that a run which is no longer the newest leaves those last
 * two alone.
 */
import { expect, test } from '@playwright/test';
import { startSandbox } from '../../../../sandbox/server.ts';

const root = 'https://wallet.tarvo.example/ppob-service/ppob/share';

/**
 * A missing isActive counts as active: vuk and ho can lead to ready, gwe cannot.
 */
const organizations = [
  { id: 'vuk', name: 'VUK' },
  { id: 'ho', name: 'HO' },
  { id: 'gwe', name: 'GWE', isActive: false },
];
const currentVersion = { id: 't2', title: 'S&K', version: 2, content: '' };
/**
 * An eligible member who has accepted t2, the current version: unchanged, this leads to ready.
 */
const terms = { currentVersion, eligibility: { isEligible: true }, userAcceptance: { versionId: 't2' } };

type Answer = [status: 200 | 403 | 500, body: object | string];
const refused = (details?: object, message?: string): Answer => [403, { message, details }];

/** The gate, before a service that is played in this process. */
async function setUp() {
  const sandbox = await startSandbox();
  // The imports below must stay dynamic: static ones would be evaluated before the sandbox has an
  // address to put here.
  process.env.EXPO_PUBLIC_GATEWAY = `${sandbox.address}/sandbox`;
  const { storage } = await import('@/platform/storage');
  const stored = new Map<string, string>();
  Object.assign(storage, {
    getItem: async (key: string) => stored.get(key) ?? null,
    removeItem: async (key: string) => void stored.delete(key),
  });
  // A success is wrapped in data; a refusal goes out as the bare body.
  const answer = (path: string, [status, body]: Answer) =>
    sandbox.reply(`GET ${root}${path}`, (c) => c.json(status === 200 ? { data: body } : body, status));
  // Modules are evaluated once in a process, so the auth of an earlier run lives on, and each test
  // sets it first.
  return { sandbox, stored, answer, ...(await import('./access')), ...(await import('@/services/wallet/client')) };
}

const before = { state: 'checking' as const, message: '', organizations: [] };

test('the gate asks for what is missing, and says why it stays closed', async () => {
  const { sandbox, stored, answer, runGate, getOrganizationId, setPpobAuth } = await setUp();
  type Case = {
    nrp?: string;
    site?: string;
    picked?: string;
    organizations?: Answer;
    terms?: Answer;
    /** In whose name the terms are asked for. */
    asks?: string;
    /**
     * Without a message the case demands an empty one.
     */
    leadsTo: [state: string, message?: string];
    /**
     * The stored choice must be gone afterwards; without this it has to be untouched.
     */
    forgets?: true;
  };
  // An active site goes before the stored choice: with site vuk and ho picked, the terms are asked
  // for as vuk. With the inactive gwe as site, ho is used. A refusal drops the choice, save when
  // its reason is TERMS_NOT_ACCEPTED or the 403 carries an HTML page; these two lead to error and
  // keep it.
  const cases: Case[] = [
    { nrp: '', leadsTo: ['error', 'Data user belum tersedia. Silakan masuk ulang.'] },
    { organizations: [200, {}], leadsTo: ['inactive', 'Anda belum terdaftar di organisasi PPOB manapun.'] },
    { leadsTo: ['needsOrganization'] },
    { site: 'vuk', picked: 'ho', asks: 'vuk', leadsTo: ['ready'] },
    { site: 'gwe', picked: 'ho', asks: 'ho', leadsTo: ['ready'] },
    { site: 'gwe', picked: 'gwe', leadsTo: ['needsOrganization'] },
    { picked: 'gone', leadsTo: ['needsOrganization'] },
    { site: 'vuk', asks: 'vuk', terms: [200, { ...terms, userAcceptance: null }], leadsTo: ['needsAcceptance'] },
    { site: 'vuk', asks: 'vuk', terms: [200, { ...terms, currentVersion: null }], leadsTo: ['missingTerms'] },
    { site: 'vuk', asks: 'vuk', terms: [200, { currentVersion }], leadsTo: ['inactive'] },
    {
      site: 'vuk',
      asks: 'vuk',
      terms: [200, { ...terms, eligibility: { isEligible: false, message: 'Belum.' } }],
      leadsTo: ['inactive', 'Belum.'],
    },
    {
      site: 'vuk',
      picked: 'ho',
      asks: 'vuk',
      terms: refused(undefined, 'Bukan anggota.'),
      leadsTo: ['needsOrganization', 'Bukan anggota.'],
      forgets: true,
    },
    { organizations: refused({}, ''), picked: 'ho', leadsTo: ['needsOrganization'], forgets: true },
    {
      organizations: refused(),
      leadsTo: ['needsOrganization', 'Anda tidak memiliki akses ke organisasi ini. Silakan pilih organisasi lain.'],
    },
    {
      picked: 'ho',
      asks: 'ho',
      terms: refused({ reason: 'TERMS_NOT_ACCEPTED' }, 'Baca.'),
      leadsTo: ['error', 'Baca.'],
    },
    {
      picked: 'ho',
      organizations: [403, '<!DOCTYPE html><title>Firewall</title>'],
      leadsTo: ['error', 'Permintaan ditolak server (403).'],
    },
    { organizations: [500, {}], leadsTo: ['error', 'Server sedang bermasalah (500). Coba lagi nanti.'] },
  ];
  for (const { nrp = '1', site, picked, asks, leadsTo, forgets, ...answers } of cases) {
    const key = 'ppob_selected_org:1';
    // Cleared for each case, or the organisation named by the one before could pass for this
    // one's.
    setPpobAuth({ organizationId: '' });
    stored.clear();
    if (picked) stored.set(key, picked);
    answer('/me/organizations', answers.organizations ?? [200, { organizations }]);
    answer('/terms/current', answers.terms ?? [200, terms]);
    const access = await runGate({ nrp, siteOrganizationId: site, isNewest: () => true }, before);
    const [state, message = ''] = leadsTo;
    const about = JSON.stringify(leadsTo);
    expect(access, about).toMatchObject({ state, message });
    expect([getOrganizationId(), stored.get(key)], about).toEqual([asks, forgets ? undefined : picked]);
  }
  sandbox.stop();
});

test('a run that has been overtaken names nobody, and forgets nothing', async () => {
  const { sandbox, stored, answer, runGate, getOrganizationId, setPpobAuth } = await setUp();
  setPpobAuth({ userId: '1', organizationId: 'ho' });
  stored.set('ppob_selected_org:1', 'ho');
  const run = { nrp: '1', siteOrganizationId: 'vuk', isNewest: () => false };
  // Both outcomes of the first request are tried: in a newest run, a list could lead on to the
  // terms, and a refusal would delete the choice.
  for (const reply of [[200, { organizations }], refused()] as Answer[]) {
    answer('/me/organizations', reply);
    await runGate(run, before);
  }
  expect([getOrganizationId(), ...stored.values()]).toEqual(['ho', 'ho']);
  // The run stops after the organisations: no request for the terms has gone out.
  expect(sandbox.received.filter(({ url }) => url.endsWith('/terms/current'))).toEqual([]);
  sandbox.stop();
});
