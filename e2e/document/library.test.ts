/*
 * Drives the pages DokumenK3PLM, QccImprovement and Awards in a browser and checks what they list,
 * how search and filter narrow it, and what opens from it. Cards are found by their buttons whose
 * names begin with Preview, so the label of a button stands for its document in every check of a
 * list. Where an answer has to be late, broken or made up, a test gives the sandbox a reply of its
 * own before the page sends that request.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { button, confirmAlert, expect, heldBack, openPage, pressBack, settle, test } from '../journey.ts';

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Filter Documents' });
const choice = (page: Page, name: string) => sheet(page).getByRole('radio', { name, exact: true });
/**
 * The name reads like "Preview, Piala 0", so the same locator serves to count the cards and to
 * read their titles.
 */
const previews = (page: Page) => page.getByRole('button', { name: /^Preview/ });

/** By parts of their titles. */
const expectListed = (page: Page, ...parts: string[]) =>
  expect
    .poll(() => previews(page).evaluateAll((buttons) => buttons.map(({ ariaLabel }) => ariaLabel)))
    .toEqual(parts.map((part) => expect.stringContaining(part)));

test('a procedure is found by half its title and its type, and read', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'DokumenK3PLM');
  await page.getByRole('searchbox').fill('helikopter');
  await expect(page.getByText('Dokumen tidak ditemukan')).toBeVisible();
  // Neither the case nor the half word matters. The check of the list compares whole arrays, so a
  // fourth card or another order fails as well.
  await page.getByRole('searchbox').fill('RUANG terb');
  await expectListed(page, 'Bekerja di Ruang Terbatas', 'Penyelamatan dari Ruang', 'Daftar Periksa Masuk Ruang');

  await button(page, 'Filter Documents').click();
  await expect(choice(page, 'All Documents')).toBeChecked();
  await choice(page, 'Prosedur').click();
  await expect(choice(page, 'Prosedur')).toBeChecked();
  // The click that follows goes to bare coordinates and, unlike a click on a locator, waits for
  // nothing, so the page has to be at rest first.
  await settle(page);
  await page.mouse.click(200, 40); // beside the sheet, which stays
  await button(page, 'Apply Filter').click();
  await expect(sheet(page)).toBeHidden();
  // The filter works on top of the search text, which is still in the field: of its three hits the
  // checklist drops out.
  await expectListed(page, 'Bekerja di Ruang Terbatas', 'Penyelamatan dari Ruang');

  await previews(page).first().click();
  await expect(page.getByTitle(/^Bekerja di Ruang Terbatas/)).toHaveAttribute('src', /^blob:/);
  await pressBack(page);
  await expect(page.getByTitle(/^Bekerja di Ruang Terbatas/)).toBeHidden();
  await button(page, 'Hapus filter').click();
  await expect(page.getByText('Filter: Prosedur')).toBeHidden();
  // Three and not the whole list, because clearing the filter leaves the search text in force.
  await expect(previews(page)).toHaveCount(3);
});

test('a procedure whose file is missing is told, over the open viewer', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'DokumenK3PLM');
  await page.getByRole('searchbox').fill('evakuasi');
  await button(page, /Titik Kumpul/).click();
  await confirmAlert(page, 'Terjadi Error', 'status 404');
  const viewer = page.getByRole('dialog', { name: 'Titik Kumpul' });
  // The failed load must also end the waiting sign, while the viewer itself stays until it is
  // closed by hand.
  await expect(viewer.getByRole('progressbar')).toBeHidden();
  await viewer.getByRole('button', { name: 'Tutup' }).click();
  await expect(viewer).toBeHidden();
});

test('projects of years that are chosen quickly are those of the last', async ({ page, open, sandbox }) => {
  const list = `${settings.qccRoot}/qcc/list-all`;
  const lastYear = heldBack();
  // Only requests for 2025 are held; those for other years go on to the usual answer. This lets
  // 2024 overtake 2025.
  sandbox.reply(`GET ${list}`, (c, next) => (c.req.query('tahun') === '2025' ? lastYear.handler(c, next) : next()));
  await open({ nrp: '12345' });
  await openPage(page, 'QccImprovement');
  await expectListed(page, 'Menurunkan Waktu Ganti Ban', 'Mempersingkat Antrean Hauler');

  await button(page, 'Filter Documents').click();
  await choice(page, '2025').click();
  await expect(previews(page)).toHaveCount(2); // the old ones stay until the new ones are there
  await choice(page, '2024').click();
  await expectListed(page, 'Mengurangi Sisa Makanan');
  // The wait has to begin before the release, or the answer could pass before anybody listens for
  // it.
  const answered = page.waitForResponse(/tahun=2025/);
  lastYear.release();
  await answered;
  await pressBack(page);
  await expect(sheet(page)).toBeHidden();
  // The answer for 2025 came last but belongs to a choice that was given up. Closing the sheet
  // without its Apply button keeps 2024 too.
  await expectListed(page, 'Mengurangi Sisa Makanan');

  // From here each request for the list fails, so clearing the filter asks for all years in vain
  // and the projects of 2024 stay.
  sandbox.reply(`GET ${list}`, (c) => c.json({}, 500));
  await button(page, 'Hapus filter').click();
  const asked = () => sandbox.received.map(({ url }) => url);
  await expect.poll(asked).toContain(`${list}?site=VUK&tahun=all`);
  await expectListed(page, 'Mengurangi Sisa Makanan');
});

test('an award opens only where it has a PDF', async ({ page, open, sandbox }) => {
  const attachments = ['', 'javascript:parent.hasRun=true', `${settings.awardsRoot}/pdf/99`];
  const data = attachments.map((attachment, place) => ({ docName: `Piala ${place}`, attachment }));
  sandbox.reply(`GET ${settings.awardsRoot}/documents/awards`, (c) =>
    c.json({ data: [...data, { attachment: null }] }),
  );
  await open({ nrp: '12345' });
  await openPage(page, 'Awards');
  // The fourth document has neither a name nor an attachment and still gets a card.
  await expect(previews(page)).toHaveCount(4);
  await button(page, 'Preview, Piala 0').click();
  // This click needs an uncovered list, so the one before must not have put a viewer or an alert
  // over it.
  await button(page, 'Preview, Piala 1').click();
  await confirmAlert(page, 'Terjadi Error', 'tidak dapat dibuka');
  await button(page, 'Preview, Piala 2').click();
  await expect(page.getByRole('alertdialog', { name: 'Terjadi Error' })).toContainText('status 404');
  // A missing procedure leaves its viewer open under the alert; here no dialog with the title may
  // be left.
  await expect(page.getByRole('dialog', { name: 'Piala 2' })).toBeHidden();
});

test('of 300 awards only those near the window are drawn, wherever the list comes to rest', async ({
  page,
  open,
  sandbox,
}) => {
  const data = Array.from({ length: 300 }, (_, place) => ({ docName: `Piala ${place}` }));
  sandbox.reply(`GET ${settings.awardsRoot}/documents/awards`, (c) => c.json({ data }));
  await open({ nrp: '12345' });
  await openPage(page, 'Awards');
  // The wheel acts on what lies under the mouse, so the mouse has to be over the list before it is
  // turned.
  await previews(page).first().hover();
  while (!(await page.getByText('Piala 60', { exact: true }).isVisible())) await page.mouse.wheel(0, 500);
  // Eight steps of 11 pixels try resting places over a stretch of 88 pixels.
  for (let rest = 0; rest < 8; rest++) {
    await page.mouse.wheel(0, 11); // less than a gap: at one of these places the drawn part ends in one
    await page.waitForTimeout(60);
    // Counted once and not polled, so that too many cards at this resting place fail the test even
    // if they would soon be gone.
    expect(await previews(page).count()).toBeLessThan(50);
  }
});
