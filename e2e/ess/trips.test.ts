/*
 * Drives the business trip pages in a browser, with the sandbox standing in for the services, and
 * checks what the user reads as well as what was sent. Where a test needs a failure, a delay or
 * certain data, it replaces the sandbox's reply for one call; `next()` hands that call back to the
 * sandbox's own answer. `sandbox.received` keeps the requests, and `sentOf` picks the creations
 * out of them. A reply has to be set before the step that triggers its request.
 */
import type { Locator, Page } from '@playwright/test';
import type { Received } from '../../sandbox/server.ts';
import {
  askedOf,
  button,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  openPage,
  partsOf,
  pickMoment,
  test,
} from '../journey.ts';

const service = 'https://trip.tvo-vuk.alt';
const history = `GET ${service}/bussiness-trip/user-history`;
const creation = `POST ${service}/bussiness-trip/create`;

/**
 * Takes a Locator too, so that a field can be sought within one accommodation: each of them may
 * have its own 'Add note'.
 */
const entry = (page: Page | Locator, name: string) => page.getByRole('textbox', { name, exact: true });
const accommodation = (page: Page, name: string) => page.getByRole('group', { name });
const cardOf = (page: Page, title: string) => page.getByRole('button', { name: title });

/**
 * Refused creations count as well, since what was received is filtered and not what was answered.
 * The address must match in full, so one with a query would be left out.
 */
const sentOf = ({ received }: { received: Received[] }) =>
  received.filter(({ method, url }) => `${method} ${url}` === creation).map(({ body }) => partsOf(body));

async function fill(page: Page, title: string) {
  await entry(page, 'Agenda').fill(title);
  await entry(page, 'Tempat').fill('Samarinda');
  await entry(page, 'Uang Dinas').fill('0');
  // The texts are in and only the invitation is lacking, so it is the file that unlocks Submit. A
  // budget of 0 counts as filled in, and the type of trip may stay untouched: the second test
  // submits without choosing one.
  await expect(button(page, 'Submit')).toBeDisabled();
  await button(page, 'Bukti Undangan').click();
  // Listens before the press that opens the chooser; started afterwards, it could miss the event
  // and wait in vain.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Document').click();
  await (await chooser).setFiles({ name: 'undangan.pdf', mimeType: 'application/pdf', buffer: Buffer.from('isi') });
  await expect(page.getByText('undangan.pdf')).toBeVisible();
}

test('a trip stands in the history with its days, its invitation and where the employee stays', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '12345', isPublicNetwork: false });
  await openPage(page, 'BusinessTrip');
  await button(page, 'Tambah Business Trip').click();
  await fill(page, 'Pelatihan K3');
  await page.getByRole('radio', { name: 'Non Training' }).click();
  await pickMoment(page, 'Terakhir Dinas', '2026-03-01'); // before the first day: the service decides

  await button(page, 'List Akomodasi').click();
  for (const name of ['Tiket pesawat', 'Mobil dinas', 'Hotel Mahakam Samarinda'])
    await accommodation(page, name).getByRole('button', { name: 'Tambahkan' }).dblclick(); // takes nothing back
  await entry(accommodation(page, 'Mobil dinas'), 'Add note').fill('Dengan sopir');
  await entry(accommodation(page, 'Tiket pesawat'), 'Add note').fill('Pagi');
  // Removing and adding again moves the ticket to the end and drops its note 'Pagi'. Ticket, car,
  // hotel thus becomes car, hotel, ticket, which is the order expected in the request below.
  await accommodation(page, 'Tiket pesawat').getByRole('button', { name: 'Hapus' }).click();
  await accommodation(page, 'Tiket pesawat').getByRole('button', { name: 'Tambahkan' }).press('Enter');
  // The pressed button gives way to 'Hapus', and the focus has to move there, or someone on a
  // keyboard would lose their place.
  await expect(accommodation(page, 'Tiket pesawat').getByRole('button', { name: 'Hapus' })).toBeFocused();
  await expect(entry(accommodation(page, 'Tiket pesawat'), 'Add note')).toHaveValue('');
  await button(page, 'Tutup').click();

  // The service's own words, 'Anggaran habis', aren't looked for: the alert is expected to carry a
  // general text. The form must stay as it was, because the next press sends it again.
  sandbox.reply(creation, (c) => c.json({ message: 'Anggaran habis' }, 422));
  await button(page, 'Submit').click();
  await confirmAlert(page, 'Error', 'Whoops something went wrong');
  sandbox.reply(creation, (_, next) => next());
  await button(page, 'Submit').dblclick();
  await confirmAlert(page, 'Success', 'Success Create Business Trip');

  // The days go out as moments: 05:00Z is noon at +07:00, so the date is the same in both. The end
  // lies a day before the start and is sent like that. The hotel, which got no note, has an empty
  // one rather than none.
  const parts =
    'nrp=12345 created_by=12345 title=Pelatihan K3 type=non training location=Samarinda ' +
    'accomodation=[{"name":"Mobil dinas","user_note":"Dengan sopir"},{"name":"Hotel Mahakam Samarinda","user_note":""},' +
    '{"name":"Tiket pesawat","user_note":""}] start_date=2026-03-02T05:00:00.000Z end_date=2026-03-01T05:00:00.000Z ' +
    'budget=0 trip_attachment=undangan.pdf application/pdf';
  // Two in all: the refused one, and a single one for the double press. Being equal, they also
  // show that the refusal cost no entries.
  expect(sentOf(sandbox)).toEqual([parts, parts]);

  const card = cardOf(page, 'Pelatihan K3');
  // The text runs together because labels and values are separate elements with no space between
  // them.
  await expect(card).toContainText('Date:2026-03-02 → 2026-03-01Budget:Rp 0Waiting Approval');
  await card.click();
  await expect(page.getByRole('main').last()).toContainText('3 item');
  await expect(accommodation(page, 'Mobil dinas')).toContainText('👤 Dengan sopir');
  await button(page, 'Buka').click();
  await expect.poll(() => askedOf(page)).toContainEqual(expect.stringMatching(/^link: .+\/documents\/3\/invitation$/));
});

test('a form that was left early is in the history as soon as the service has it', async ({ page, open, sandbox }) => {
  // Without a reply of its own, the held request ends in the sandbox's own answer once released,
  // so the trip does get into the history.
  const { handler, release } = heldBack();
  sandbox.reply(creation, handler);
  const options = `GET ${service}/master-data/accomodation`;
  sandbox.reply(options, (c) => c.text('oops', 500));
  await open({ nrp: '17052' });
  await openPage(page, 'BusinessTrip');
  await expect(page.getByText('No Data')).toBeVisible();
  await button(page, 'Tambah Business Trip').click();

  await button(page, 'List Akomodasi').click();
  await expect(page.getByRole('dialog').getByText('No Data')).toBeVisible();
  await button(page, 'Tutup').click();
  // The failed list must not be kept: opening the sheet again has to ask again, and this time gets
  // the options.
  sandbox.reply(options, (_, next) => next());
  await button(page, 'List Akomodasi').click();
  await expect(accommodation(page, 'Mobil dinas')).toBeVisible();
  await button(page, 'Tutup').click();

  await fill(page, 'Rapat anggaran');
  await button(page, 'Submit').click();
  // Leaves while the creation is still under way. `last()` is needed as more than one 'Kembali'
  // can match, and Playwright refuses to click an ambiguous locator.
  await button(page, 'Kembali').last().click();
  await expectPage(page, 'BusinessTrip');
  // Released only now that the history is in front, so the alert and the new card have to reach a
  // page that was loaded before the trip existed.
  release();
  await confirmAlert(page, 'Success', 'Success Create Business Trip');
  await expect(cardOf(page, 'Rapat anggaran')).toBeVisible();
  expect(sentOf(sandbox)[0]).toContain('accomodation=[]');

  await button(page, 'Tambah Business Trip').click();
  await fill(page, 'Audit');
  // Set after the history has loaded and before Submit, so the creation succeeds and only the
  // loading that follows it fails.
  sandbox.reply(history, (c) => c.text('oops', 500));
  await button(page, 'Submit').click();
  await confirmAlert(page, 'Success');
  await expect(page.getByRole('main').last()).toContainText('No Data'); // the trips of before aren't the newest
});

test('the form begins with the day on which it opens', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'BusinessTripCreate');
  await expect(button(page, /^Awal Dinas/)).toContainText('2026-03-02');
  await button(page, 'Kembali').last().click();
  // Ten past midnight at +07:00 is still 17:10 on 2 March in UTC. A day taken from UTC would read
  // 2026-03-02 here, so this catches a form that doesn't use the local day.
  await page.clock.setFixedTime(new Date('2026-03-03T00:10+07:00'));
  await openPage(page, 'BusinessTripCreate');
  await expect(button(page, /^Awal Dinas/)).toContainText('2026-03-03');
});

test('a history that could not be loaded is opened again, and lists budgets as they were meant', async ({
  page,
  open,
  sandbox,
}) => {
  sandbox.reply(history, (c) => c.text('oops', 500));
  await open({ nrp: '12345' });
  await openPage(page, 'BusinessTrip');
  await expect(page.getByText('No Data')).toBeVisible();
  // Budgets come as a number or as text. 1_500_000 gets its dots, '500.000' is read as five
  // hundred thousand and not as 500, and '1,5 juta' is no plain number and stands as it was
  // written.
  const trips = [
    { id: 1, title: 'Satu', status: 'Complete', budget: 1_500_000 },
    { id: 2, title: 'Dua', status: 'complete', budget: '500.000' },
    { id: 3, title: 'Tiga', status: 'complete', budget: '1,5 juta' },
  ];
  sandbox.reply(history, (c) => c.json({ data: trips }));
  await button(page, 'Kembali').click();
  await openPage(page, 'BusinessTrip');
  // The colour depends on the exact spelling of the status: 'Complete' gets the green, 'complete'
  // the brown.
  for (const [title, budget, status, color] of [
    ['Satu', 'Rp 1.500.000', 'Complete', 'rgb(40, 146, 14)'],
    ['Dua', 'Rp 500.000', 'complete', 'rgb(146, 64, 14)'],
    ['Tiga', '1,5 juta', 'complete', 'rgb(146, 64, 14)'],
  ] as const) {
    await expect(cardOf(page, title)).toContainText(`Budget:${budget}`);
    await expect(cardOf(page, title).getByText(status, { exact: true })).toHaveCSS('color', color);
  }
});

test('an answer without a list does not say that there are no trips', async ({ page, open, sandbox }) => {
  sandbox.reply(history, (c) => c.json({ data: null }));
  await open({ nrp: '12345' });
  await openPage(page, 'BusinessTrip');
  // Waits for the loading to end first, as the absence of 'No Data' would prove nothing on a page
  // that is still busy.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(button(page, 'Tambah Business Trip')).toBeVisible();
  await expect(page.getByText('No Data')).toHaveCount(0);
});

test('the detail says what is missing, and opens web addresses alone', async ({ page, open, sandbox }) => {
  const trip = {
    title: 'Pelatihan',
    finance: null,
    budget_correction: 0,
    trip_attachment: 'javascript:alert(1)',
    accomodations: [{ id: 1, name: 'Mess', attachment: null }],
  };
  sandbox.reply(`GET ${service}/bussiness-trip/detail`, (c) => c.json({ data: trip }));
  await open({ nrp: '12345' });
  await openPage(page, 'BusinessTripDetail');
  const main = page.getByRole('main').last();
  // A correction of 0 is shown with the same long dash as a missing finance entry, whereas the
  // other missing values get a short one.
  for (const text of ['Nama-', 'Periode-', 'Anggaran-', 'Koreksi Anggaran—', 'Finance—', 'Tgl Pencairan-', '1 item'])
    await expect(main).toContainText(text);
  await button(page, 'Buka').click();
  await confirmAlert(page, 'Gagal membuka tautan');
  await button(page, 'Lampiran').click();
  await confirmAlert(page, 'Lampiran tidak tersedia');
  await button(page, /Nomor Dokumen/).click();
  await confirmAlert(page, 'Nomor dokumen', 'Salin manual');
  // Stands after all the presses, so it covers each of them: the script address was neither opened
  // nor passed on in another way.
  expect(await askedOf(page)).not.toContainEqual(expect.stringContaining('javascript'));
  await button(page, 'Back').click();
  await expectPage(page, 'HomeTab');
});
