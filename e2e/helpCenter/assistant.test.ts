/*
 * Talks to the chat assistant through the page and compares three things: what is shown, what was
 * sent to the assistant, and what local storage keeps of the conversation. Answers are held back
 * and released at chosen moments, so that a test can stop, leave, end or sign out while a question
 * is still open. Each held answer is installed before its question is asked.
 */
import type { Page } from '@playwright/test';
import { settings } from '@/config/settings';
import { askedOf, button, expect, expectPage, heldBack, openPage, pressBack, test } from '../journey';

const assistant = `POST ${settings.centralHost}/chatbot-service/send-text`;

async function say(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Tulis pesan...' }).fill(text);
  await button(page, 'Kirim').click();
}

/**
 * Gives null when nothing is stored: the missing item becomes the text "null", which parses to
 * null. The tests use this to tell an ended conversation from one that is kept.
 */
const kept = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('ChatbotSupportChatHistory') ?? 'null'));

test('a conversation with the assistant, and the next day', async ({ page, open, sandbox }) => {
  // Android shows a notice of its own for copied text from API level 33 on; at 32 the app's
  // notice, checked further down, is expected.
  await open({ nrp: '12345', phone: { device: { apiLevel: 32 } } });
  await openPage(page, 'ChatbotSupport');
  await expect(page.getByRole('heading', { name: 'Chat Support' })).toBeVisible();
  await say(page, ' Berapa sisa cuti saya? ');
  await expect(page.getByRole('heading', { name: 'Sisa cuti' })).toBeVisible();
  await expect(page.getByRole('log').getByText('12 hari setahun')).toBeVisible();

  // The answer has to be pending for "Hentikan" to have something to stop. It is released before
  // the retry, so that the retry can be answered.
  const { handler, release } = heldBack();
  sandbox.reply(assistant, handler);
  await button(page, 'Tiket pesawat').click();
  await button(page, 'Hentikan').click();
  await expect(page.getByRole('textbox', { name: 'Pilih opsi dahulu...' })).not.toBeEditable();
  release();
  await button(page, 'Coba lagi').click();
  await expect(page.getByText('E-tiket terbit')).toBeVisible();

  await button(page, 'Salin').click();
  await expect(page.getByRole('status')).toHaveText('Disalin ke clipboard');
  await button(page, 'Jawab ulang').click();
  // The old answer has to vanish first. Checking just for a visible answer would pass on the old
  // one before the new one had come.
  await expect(page.getByText('E-tiket terbit')).toBeHidden();
  await expect(page.getByText('E-tiket terbit')).toBeVisible();
  await button(page, 'Ekspor PDF').click();
  await expect.poll(() => askedOf(page)).toContainEqual(expect.stringMatching(/^share: Export Chat AI, ai-chat-\d+/));
  // The same choice goes out three times: stopped, tried again, and answered anew. The doubled
  // backslashes match the escaped line breaks in the raw JSON body, and show that the trailing
  // space of the typed question is gone.
  expect(sandbox.received.filter(({ url }) => url.endsWith('/send-text')).map(({ body }) => body)).toEqual([
    expect.stringContaining('Berapa sisa cuti saya?\\n\\n[RULES]'),
    ...Array(3).fill(expect.stringContaining('"message":"Tiket pesawat"')),
  ]);

  await pressBack(page);
  await button(page, 'Lanjutkan nanti').click();
  await page.reload();
  await openPage(page, 'ChatbotSupport');
  // The newest answer must be scrolled into view after the reload, whereas the older one merely
  // has to be in the page.
  await expect(page.getByText('E-tiket terbit')).toBeInViewport();
  await expect(page.getByText('12 hari setahun')).toBeAttached();
});

test('an answer finds its conversation though the page was left, but none that was ended', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '12345' });
  await openPage(page, 'ChatbotSupport');
  const first = heldBack();
  sandbox.reply(assistant, first.handler);
  await say(page, 'Berapa sisa cuti saya?');
  await page.evaluate("navigation.navigate('Home', undefined, { pop: true })"); // any way out asks
  await button(page, 'Lanjutkan nanti').click();
  first.release();
  // Two messages are the question and its answer. The answer is stored some time after its
  // release, with the chat page closed, so storage is polled.
  await expect.poll(async () => (await kept(page)).messages.length).toBe(2);
  await openPage(page, 'ChatbotSupport');
  await expect(page.getByText('12 hari setahun')).toBeVisible();

  for (const [opener, answer] of [
    ['Tutup chat', 'Akhiri chat'],
    ['Chat baru', 'Mulai baru'],
  ] as const) {
    // Each round leaves a question open, ends the conversation in one of the two ways, and then
    // lets the answer come. It must neither show up nor be stored again.
    const late = heldBack();
    sandbox.reply(assistant, late.handler);
    await say(page, 'Kapan gajian?');
    await button(page, opener).click();
    await button(page, answer).click();
    late.release();
    // Ending the chat leaves the page, so it has to be opened again; starting a new one stays on
    // it.
    if (answer === 'Akhiri chat') await openPage(page, 'ChatbotSupport');
    await expect(page.getByRole('heading', { name: 'Chat Support' })).toBeVisible();
    expect(await kept(page)).toBeNull();
  }
});

test('a sign-out takes the conversation along, though its page is open and awaits an answer', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '12345' });
  // With the sign-out request pending, the user can still open the chat and ask something before
  // the login page appears.
  const logout = heldBack();
  sandbox.reply(`DELETE https://${settings.siteHostLabels.logoutRecord}.tvo-vuk.alt/auth/mobile`, logout.handler);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Logout').click();
  await openPage(page, 'ChatbotSupport');
  const answer = heldBack();
  sandbox.reply(assistant, answer.handler);
  await say(page, 'Berapa sisa cuti saya?');
  await button(page, 'Tutup chat').click(); // what this asks must not keep the user signed in
  logout.release();
  await expectPage(page, 'Login');
  answer.release();
  // A wrongly stored answer would give no sign to wait for, so the page gets a moment to do it
  // before storage is checked.
  await page.waitForTimeout(200);
  expect(await kept(page)).toBeNull();
});
