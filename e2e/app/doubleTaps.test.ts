/*
 * Each case opens a page, taps one control twice at the same spot and checks that the page shows
 * the effect of a single tap. `find` brings the page to the point where the control is there,
 * `tapTwice` does the tapping, and `expectOnce` looks at the result. One test per case goes
 * through three gaps between the taps, in one page and one sign-in, so a case must be repeatable
 * from the home page.
 */
import type { Locator, Page } from '@playwright/test';
import { button, choose, expect, expectPage, openPage, publicApi, settle, test } from '../journey.ts';

type Case = {
  what: string;
  /** Opens the page, and gives what is to be tapped. */
  find: (page: Page) => Promise<Locator>;
  /** What the first tap alone has done. */
  expectOnce: (page: Page) => Promise<unknown>;
};

const cases: Case[] = [
  {
    what: 'an approver who is removed takes nobody along',
    async find(page) {
      await openPage(page, 'ReimbursementCreate');
      for (const name of ['Hendra Gunawan', 'Rahmat Hidayat', 'Finance VUK']) await choose(page, '+ Tambah PIC', name);
      return button(page, 'Hapus Hendra Gunawan');
    },
    expectOnce: (page) => expect(button(page, /^Hapus (Rahmat|Finance)/)).toHaveCount(2),
  },
  {
    what: 'the end of a selection is not the way out of the page',
    async find(page) {
      await openPage(page, 'MedicalStaging');
      // Held for half a second, the press starts a selection, which brings up "Batal pilih".
      await page.getByRole('checkbox').first().click({ delay: 500 });
      return button(page, 'Batal pilih');
    },
    expectOnce: (page) => expectPage(page, 'MedicalStaging'),
  },
  {
    what: '"Lanjut" leads one step on',
    async find(page) {
      await openPage(page, 'COPApply');
      await page.getByRole('radio', { name: /Innova/ }).click();
      return button(page, 'Lanjut');
    },
    expectOnce: (page) => expect(page.getByText('Langkah 2 dari 4')).toBeVisible(),
  },
  {
    what: 'the scanner closes, and the page under it stays',
    async find(page) {
      await openPage(page, 'ActivityAgenda');
      await button(page, 'Check-in').click();
      return button(page, 'Tutup');
    },
    expectOnce: (page) => expectPage(page, 'ActivityAgenda'),
  },
  {
    what: 'the "OK" that leads back opens nothing there',
    async find(page) {
      await openPage(page, 'MedicalStaging');
      await button(page, 'SEND').click();
      return button(page, 'OK');
    },
    expectOnce: (page) => expectPage(page, 'HomeTab'),
  },
];

/** With gloves on, one tap becomes two. The page's clock stands still between them: no busy machine makes them slower. */
async function tapTwice(page: Page, target: Locator, gap: number) {
  // The place is measured before the first tap, because that tap may move or remove the target,
  // and the second has to land where the finger still is. A box at y 600 with height 48 is tapped
  // at y 608.
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  await settle(page);
  const tap = () => page.mouse.click(x + width / 2, y + height / 6); // the scanner's cross lies half over an arrow
  await page.clock.pauseAt(await page.evaluate(() => Date.now()));
  await tap();
  // Timers of the page that fall due within the gap fire here; with a gap of 0 the second tap
  // follows at the same page time.
  await page.clock.runFor(gap);
  await tap();
  await page.clock.resume();
}

for (const { what, find, expectOnce } of cases)
  test(what, async ({ page, open, sandbox }) => {
    sandbox.reply(`POST ${publicApi}/claimFinish`, (c) => c.json({ message: 'Terkirim' }));
    await open({ nrp: '18230' });
    for (const gap of [0, 120, 250]) {
      await tapTwice(page, await find(page), gap);
      await page.waitForTimeout(200);
      await expectOnce(page);
      // The next round starts without the pages that this one has left on the stack.
      await page.evaluate('navigation.reset({ index: 0, routes: [{ name: "Home" }] })');
    }
  });
