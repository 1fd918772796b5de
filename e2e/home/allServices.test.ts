/*
 * Holds a table of the services with who sees them and what they open, and checks the app against
 * it. The role tests compare the rows of the services page with the table for each viewer, and
 * others press the rows, read the menu tabs or open sheets. Some viewers are made by changing the
 * app's state after sign-in. The last two tests edit the pinned services and compare what local
 * storage holds before and after saving.
 */
import type { Page } from '@playwright/test';
import { expect, openPage, test } from '../journey.ts';

/** Who looks at the services: one employee of each kind, and the group leader with a record that is odd. */
const viewers = {
  operator: { nrp: '12345' },
  driver: { nrp: '18230' }, // is operating a unit
  leader: { nrp: '20871' }, // has come in
  office: { nrp: '30412' },
  engineer: { nrp: '35118' },
  mechanic: { nrp: '52066' },
  leaderOfGroup5: { nrp: '20871', userData: { sub_empl: '5' } },
  leaderOfNoGroup: { nrp: '20871', userData: { sub_empl: '' } },
  leaderOfOddGroup: { nrp: '20871', userData: { sub_empl: 'GL' } },
  leaderAtOrvel: { nrp: '20871', siteId: 16 },
  leaderWithTexts: { nrp: '20871', oprData: { isCheckedIn: '1', has_simper: '1' } },
};

/**
 * Viewer names are joined by spaces, the form in which the table lists who sees an entry.
 */
const all = Object.keys(viewers).join(' ');
const leaders = 'leader leaderOfGroup5 leaderOfNoGroup leaderOfOddGroup leaderAtOrvel leaderWithTexts';
/**
 * A leader without a group is in this list, while those of group 5 and of a group that is no
 * number are not.
 */
const belowGroup5 = 'leader office engineer leaderOfNoGroup leaderAtOrvel leaderWithTexts';

/** The whole page from top to bottom: who sees an entry, the page that it opens, and the refresh which that page may ask for. */
const services: [label: string, seenBy: string, opens?: string, refresh?: string][] = [
  ['Laporkan Kejadian', all, 'IncidentHappened', 'getSapMtd'],

  ['Oil & Grease', 'mechanic', 'LubHistory'],
  ['DAR', 'engineer mechanic', 'DarHistory'],
  ['Induksi Karyawan', all, 'InduksiHistory'],
  ['Stopwatch', 'engineer', 'Stopwatch'],
  ['Hourly Production', 'operator driver mechanic leaderOfGroup5', 'HourlyProd'],
  ['Minta Perbaikan', 'driver', 'Breakdown'],
  ['Selesai Operasi', 'driver', 'StopOpr', 'getOprData'],
  ['Mengoperasikan Unit', 'leader leaderOfNoGroup', 'StartOpr'],
  ['Memulai Operasi', 'leaderOfGroup5 leaderOfOddGroup', 'StartOpr'],
  ['Technical Analysis Report', 'mechanic', 'TechnicalAnalysisReport'],
  ['Tanda Tangan Dokumen', all, 'Documents'],
  ['Approval List', all],

  ['KPI SF', belowGroup5, 'Kpi'],
  ['Catatan Kehadiran', all, 'Absensi'],
  ['Pengajuan Cuti', all, 'LeaveHistory'],
  ['Benefit Claim', all, 'Medical'],
  ['Catatan HM', `operator driver mechanic ${leaders}`, 'Hourmeter'],
  ['DAR Status', 'mechanic', 'DarStatus'],
  ['Izin Resmi', all, 'LeaveSiteHistory'],
  ['Saham', belowGroup5, 'SahamHistory'],
  ['Koperasi', all, 'Koperasi'],
  ['Business Trip', all, 'BusinessTrip'],
  ['Reimbursement', all, 'Reimbursement'],
  ['Murvex', all.replace('leaderAtOrvel', ''), 'Murvex'],

  ['Lapor TTA', all, 'UnsafeActHistory'],
  ['Lapor KTA', all, 'UnsafeCondHistory', 'getSapMtd'],
  ['Inspeksi K3L', all, 'Inspection', 'getStatus'],
  ['Observasi K3L', all, 'ObservasiHistory', 'getStatus'],
  ['Safety Meeting', all, 'MeetingHistory', 'getStatus'],
  ['Pekerjaan Kritis', all, 'CriticalTaskHistory', 'getStatus'],
  ['Wakeup Call', all, 'WakeUpCallHistory', 'getSapMtd'],
  ['Couching & Counseling', all, 'CoachingHistory', 'getStatus'],
  ['Unit Status', 'engineer', 'UnitStatus', 'getStatus'],
  ['SAP Achievement', all, 'SapAchScreen'],
  ['Safety Performance', all, 'ShePerform'],
  ['SAP Closing Rate', all, 'SAPClose'],

  ['DRAVIK Device Status', leaders, 'DravikDeviceStatus'],
  ['DRAVIK', `engineer ${leaders}`, 'Dravik'],
  ['Waterfall Analysis', 'engineer', 'Waterfall', 'getStatus'],
  ['Queueing History', 'engineer', 'QueueingHistory', 'getStatus'],
  ['Hourly Production', belowGroup5.replace('leaderAtOrvel', ''), 'HourlyProdAll', 'getStatus'],
  ['Equipment Activity', `${belowGroup5} leaderOfGroup5`, 'EquipActivity', 'getSapMtd'],
  ['Dokumen K3PLM', all, 'DokumenK3PLM'],
  ['QCC Improvement', all, 'QccImprovement'],
  ['Awards', all, 'Awards'],
  ['Pusat Bantuan', all],
];

/**
 * Splitting gives whole names, so "leader" does not match "leaderAtOrvel". Where a name was cut
 * out of a list, two spaces remain and yield an empty name, which fits no viewer. "Hourly
 * Production" is in the table twice, but no viewer is in both of its lists.
 */
const servicesOf = (viewer: string) => services.filter(([, seenBy]) => seenBy.split(' ').includes(viewer));

/** The rows of the page in front, without their glyphs. */
async function rowsOf(page: Page) {
  // Reads the rows once, without waiting, so callers poll or first wait for the page. Icon glyphs
  // are private use characters: removing them leaves the label, and a button with nothing but an
  // icon becomes empty and is dropped.
  const texts = await page.getByRole('main').getByRole('button').allTextContents();
  return texts.map((text) => text.replace(/\p{Co}/gu, '')).filter((text) => text && !text.startsWith('Quick Access'));
}

// The number is used to sign in; whatever else a viewer has is a change to the app's state. For
// "leaderOfGroup5" that is the group in userData.
for (const [viewer, { nrp, ...change }] of Object.entries(viewers))
  test(`${viewer} sees exactly the services of the role`, async ({ page, open }) => {
    await open({ nrp });
    await openPage(page, 'AllServices');
    const labelsOf = (viewer: string) => servicesOf(viewer).map(([label]) => label);
    if (Object.keys(change).length > 0) {
      // Changed viewers all sign in as the leader, so the leader's rows must be there first. Data
      // arriving later could overwrite the change and undo it.
      await expect.poll(() => rowsOf(page)).toEqual(labelsOf('leader')); // everything has arrived
      // Merges the two nested records with what is there, because setting them outright would lose
      // their other fields, such as the user's number. The outer braces keep the constants local
      // to this script.
      await page.evaluate(`{
        const { userData = {}, oprData = {}, ...change } = ${JSON.stringify(change)};
        const now = app.getState();
        app.setState({
          ...change,
          userData: { ...now.userData, ...userData },
          oprData: { ...now.oprData, ...oprData },
        });
      }`);
    }
    // Compares order as well as content, so a row in the wrong place fails too.
    await expect.poll(() => rowsOf(page)).toEqual(labelsOf(viewer));
  });

test('the menu tabs hold their section, less what has sheets, with some more', async ({ page, open }) => {
  // Waits for the tab's heading, because the rows are read just once and could still be those of
  // the tab before.
  const rowsOn = async (tab: string) => {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByRole('heading', { name: tab })).toBeVisible();
    return rowsOf(page);
  };
  // Cuts the leader's labels from the first to the last, both included. From "KPI SF" to "Murvex"
  // that gives eleven rows, without "DAR Status", which the leader does not see.
  const sectionOf = (first: string, last: string) => {
    const labels = servicesOf('leader').map(([label]) => label);
    return labels.slice(labels.indexOf(first), labels.indexOf(last) + 1);
  };
  await open({ nrp: '20871' });
  expect(await rowsOn('SAP')).toEqual(sectionOf('Lapor TTA', 'SAP Closing Rate'));
  expect(await rowsOn('ESS')).toEqual([...sectionOf('KPI SF', 'Murvex'), 'Activity Agenda', 'COP']);
  expect(await rowsOn('ADM & OPR')).toEqual(['Induksi Karyawan', 'Mengoperasikan Unit']);
  // Changing the state of the open page must be enough: the entry for operating a unit goes away
  // without a reload.
  await page.evaluate('app.setState({ siteId: 16, sites: [] })'); // ORVEL, known from the built-in list alone
  await expect.poll(() => rowsOf(page)).toEqual(['Induksi Karyawan']);
});

/** Presses each row, and lets the page that opens ask for its refresh. */
async function expectToOpen(page: Page, entries: [label: string, opens?: string, refresh?: string][]) {
  // The three refresh functions are replaced by ones that just note their name, so that a test can
  // tell which was asked for without loading anything.
  await page.evaluate(`
    for (const name of ['getOprData', 'getStatus', 'getSapMtd'])
      app.setState({ [name]: () => { globalThis.refresh = name; } });
  `);
  // What follows the label is the page and, for some, its refresh. "Lapor KTA" expects both
  // UnsafeCondHistory and getSapMtd, "DAR" just DarHistory.
  for (const [label, ...expected] of entries) {
    // The exact name is needed: "DAR" would also match "DAR Status", and "DRAVIK" its device
    // status.
    await page.getByRole('button', { name: label, exact: true }).click();
    // Clears the noted name first, so that one row's refresh is not credited to the next. Then it
    // reads the current page, calls the function that was passed to it, if there are parameters,
    // and goes back for the next row. The value of the last expression is what the test receives.
    const opened = await page.evaluate(`{
      globalThis.refresh = undefined;
      const { name, params } = navigation.getCurrentRoute();
      params?.goHome();
      navigation.goBack();
      refresh ? [name, refresh] : [name];
    }`);
    expect(opened, label).toEqual(expected);
  }
}

/** Between them these see every service. */
const explorers = ['leader', 'driver', 'engineer', 'mechanic'] as const;

for (const [position, viewer] of explorers.entries())
  test(`each service of the ${viewer} opens its page`, async ({ page, open }) => {
    await open({ nrp: viewers[viewer].nrp });
    await openPage(page, 'AllServices');
    // Services that an earlier explorer has opened are skipped. The table's own entries are
    // compared, not their labels, so the two rows named "Hourly Production" count as different
    // services. Entries without a page open a sheet and are left out here.
    const tried = explorers.slice(0, position).flatMap(servicesOf);
    const entries = servicesOf(viewer).filter((service) => service[2] && !tried.includes(service));
    // Drops the list of viewers from each entry, leaving the label, the page and the refresh.
    await expectToOpen(
      page,
      entries.map(([label, , ...opens]) => [label, ...opens]),
    );
  });

test('the approvals and the help open their sheet', async ({ page, open }) => {
  await open({ nrp: '20871' });
  await openPage(page, 'AllServices');
  for (const label of ['Approval List', 'Pusat Bantuan']) {
    await page.getByRole('button', { name: label }).click();
    await expect(page.getByRole('dialog', { name: label })).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog', { name: label })).toBeHidden();
  }
});

test('the reports of DRAVIK are for those who have the DRAVIK entry', async ({ page, open }) => {
  await open({ nrp: '35118' });
  await openPage(page, 'Dravik');
  await expectToOpen(page, [
    ['Queueing History', 'QueueingHistory', 'getStatus'],
    ['Hauler Cycle History', 'HaulerCycleHistory', 'getStatus'],
    ['Loader Cycle History', 'LoaderCycleHistory', 'getStatus'],
    ['DRAVIK Prodty Parameters', 'PayloadDistribution', 'getStatus'],
    ['Cycle Comparison', 'CycleComparison'],
  ]);
  // The change to another user happens with the page open, and its reports must vanish at once.
  // This replaces userData as a whole, unlike the merge in the role tests.
  await page.evaluate(`app.setState({ userData: { nrp: '12345' } })`);
  await expect(page.getByRole('heading', { name: 'REPORT', exact: true })).toBeHidden();
  expect(await rowsOf(page)).toEqual([]);
});

/**
 * Gives the stored text as it is, or null as long as nothing has been saved.
 */
const storedPins = (page: Page) => page.evaluate(() => localStorage.getItem('quickAccessPinnedIds'));

test('the pins are edited above the services, and stay as they were until they are saved', async ({ page, open }) => {
  await open({ nrp: '20871' });
  const told = page.getByRole('alertdialog');
  const row = (name: string) => page.getByRole('button', { name });
  // Starts from seven pins, the maximum. Adding an eighth is refused; once Murvex is removed, a
  // service that is pinned already is refused as well; then "Lapor TTA" takes the free place. Each
  // alert has to be closed before the next row can be pressed.
  async function unpinWallet() {
    await openPage(page, 'AllServices');
    await row('Quick Access').click();
    await row('Ubah').click();
    await row('Lapor TTA').click();
    await expect(told).toContainText('Quick Access sudah penuh (maksimal 7 item). Hapus item terlebih dahulu.');
    await told.getByRole('button').click();
    await row('Hapus Murvex').click();
    await row('Approval List di Quick Access').click();
    await expect(told).toContainText('Item ini sudah ada di Quick Access');
    await told.getByRole('button').click();
    await row('Lapor TTA tambahkan').click();
    await expect(row('Lapor TTA di Quick Access')).toBeVisible();
  }
  await unpinWallet();
  await row('Kembali').click();
  // Leaving without saving stores nothing, so the second run finds the same seven pins and can
  // repeat the same steps.
  expect(await storedPins(page)).toBeNull();
  await unpinWallet();
  await row('Simpan').click();
  await expect(row('Ubah')).toBeVisible();
  // The new pin stands at the end, and not where Murvex was.
  expect(await storedPins(page)).toBe('["sos","help","dravik-device-status","approval","attendance","claim","tta"]');
});

test('the pins are arranged on a page of their own', async ({ page, open }) => {
  await open({ nrp: '20871' });
  // One that this user may not see, and one that there is no more, have their places.
  await page.evaluate(() =>
    localStorage.setItem('quickAccessPinnedIds', '["murvex","sos","oil-grease","retired","qcc"]'),
  );
  await openPage(page, 'ArrangeQuickAccess');
  // Five of the seven places are taken, as the two ids that this user cannot use count too, which
  // leaves two to fill.
  await expect(page.getByText('Tambah')).toHaveCount(2);
  // A service that is pinned cannot be added again; it becomes available once its pin is removed
  // below.
  await expect(page.getByRole('button', { name: 'Laporkan Kejadian', exact: true })).toBeDisabled();
  await page.getByRole('button', { name: 'Hapus Laporkan Kejadian' }).click();
  await page.getByRole('button', { name: 'Hapus Oil & Grease' }).click();
  await page.getByRole('button', { name: 'Laporkan Kejadian', exact: true }).click();
  // Two pins were removed and one was added, so four places are taken and three are free.
  await expect(page.getByText('Tambah')).toHaveCount(3);
  await page.getByRole('button', { name: 'Simpan' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The pin that was removed and added again moves to the end, the others keep their order, and
  // the id that no longer exists is saved along with them.
  expect(await storedPins(page)).toBe('["murvex","retired","qcc","sos"]');
});
