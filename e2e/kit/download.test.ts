/*
 * Follows a download on the kit page through progress, failure, cancelling and a refused
 * permission, then checks the button at the foot of a form. Sandbox replies decide how each
 * download goes, and askedOf shows what the page wanted from the phone.
 */
import { askedOf, expect, test } from '../journey.ts';

const ticket = 'GET https://documents.practice/e-ticket';

test.describe('a download', () => {
  test.beforeEach(async ({ page, sandbox }) => {
    await page.goto(`${sandbox.address}/kit/downloads`);
  });

  test('shows its progress, then lies in the downloads folder and is offered to others', async ({ page, sandbox }) => {
    let file: ReadableStreamDefaultController | undefined;
    const body = new ReadableStream({
      // start runs while the stream is being built, so the controller is at hand before the
      // request and the test can feed the bytes itself.
      start(stream) {
        file = stream;
      },
    });
    sandbox.reply(ticket, (c) => c.body(body, 200, { 'Content-Type': 'application/pdf', 'Content-Length': '8' }));
    const saved = page.waitForEvent('download');
    await page.getByRole('button', { name: 'Unduh E-Tiket' }).click();
    const modal = page.getByRole('dialog', { name: 'Downloading...' });
    await expect(modal).toContainText('Please wait...');
    // 3 of the 8 announced bytes are 37.5 percent, shown as 38%.
    file?.enqueue(new Uint8Array(3));
    await expect(modal).toContainText('38%');
    file?.enqueue(new Uint8Array(5));
    file?.close();
    await expect(modal).toBeHidden();
    expect((await saved).suggestedFilename()).toBe('E-Tiket Budi S_O Santoso.pdf');
    expect(await askedOf(page)).toEqual(['share: Save your file, E-Tiket Budi S_O Santoso.pdf']);
  });

  test('that fails or is cancelled says so and leaves nothing behind', async ({ page, sandbox }) => {
    const button = page.getByRole('button', { name: 'Unduh E-Tiket' });
    const closeAlert = async (title: string, text: string) => {
      const alert = page.getByRole('alertdialog', { name: title });
      await expect(alert).toContainText(text);
      await alert.getByRole('button', { name: 'OK' }).click();
    };
    sandbox.reply(ticket, (c) => c.text('Not found', 404));
    await button.click();
    // One failure brings two alerts in turn, and the first has to be closed to get at the second.
    await closeAlert('Download Failed', 'Server returned status 404');
    await closeAlert('Gagal Mengunduh', 'File not found on server');
    // A web page in place of the document, with status 200, must count as a network error and not
    // be saved.
    sandbox.reply(ticket, (c) => c.html('<title>Wi-Fi</title>'));
    await button.click();
    await closeAlert('Gagal Mengunduh', 'Network error. Please check your connection');

    // This body neither sends nor ends, so the download stays open until it is cancelled.
    sandbox.reply(ticket, (c) => c.body(new ReadableStream()));
    await button.click();
    // Escape is pressed again until the alert stands; the short timeout keeps each try brief.
    await expect(async () => {
      await page.keyboard.press('Escape'); // counts once the card has faded in
      await expect(page.getByRole('alertdialog')).toBeVisible({ timeout: 100 });
    }).toPass();
    await closeAlert('Gagal Mengunduh', 'Download was canceled');

    // After three failures the same button still works, even without an announced length.
    sandbox.reply(ticket, (c) => c.body('%PDF'));
    await button.click();
    await expect(page.getByRole('status')).toHaveText(/Download\/E-Tiket Budi S_O Santoso\.pdf$/);
  });
});

test('on Android 9 a download needs a permission, and the settings are offered once it is refused for good', async ({
  page,
  sandbox,
}) => {
  // The settings must be in place before the page loads, so this test can't share the beforeEach
  // above.
  await page.addInitScript(() => {
    const permissions = { WRITE_EXTERNAL_STORAGE: 'never_ask_again' };
    Object.assign(globalThis, { phoneSettings: { device: { apiLevel: 28 }, permissions } });
  });
  await page.goto(`${sandbox.address}/kit/downloads`);
  await page.getByRole('button', { name: 'Unduh E-Tiket' }).click();
  await page.getByRole('alertdialog', { name: 'Required permission.' }).getByText('Go To Settings').click();
  await expect(page.getByRole('alertdialog', { name: 'Permission Denied' })).toBeVisible();
  expect(await askedOf(page)).toEqual(['permission: WRITE_EXTERNAL_STORAGE', 'settings']);
  // Nothing may be fetched without the permission.
  expect(sandbox.received).toEqual([]);
});

test('the button at the foot of a form rests on the keyboard, and the strip below takes its colour', async ({
  page,
  sandbox,
}) => {
  await page.goto(`${sandbox.address}/kit/downloads`);
  const button = page.getByRole('button', { name: 'KIRIM' });
  const frame = page.getByRole('main').locator('..');
  // The left edge tells the two layouts apart: 16 at rest, 0 when the button spans the width above
  // the keyboard.
  const left = async () => (await button.boundingBox())?.x;
  await expect.poll(left).toBe(16);

  await page.evaluate('phone.showKeyboard(300)');
  await expect(frame).toHaveCSS('background-color', 'rgb(247, 161, 158)');
  await expect.poll(left).toBe(0);
  await page.getByLabel('Alasan').fill('Sakit');
  // Filling in the reason changes the button's colour, and the strip has to follow.
  await expect(frame).not.toHaveCSS('background-color', 'rgb(247, 161, 158)');

  await page.evaluate('phone.showKeyboard(0)');
  await expect(frame).toHaveCSS('background-color', 'rgb(255, 255, 255)');
  await expect.poll(left).toBe(16);
});
