import type { Application } from './application.ts';

/** Sees the application and uses it as a person would. */
export function newUser({ page, settle, underWay }: Application) {
  const button = (name: string | RegExp) =>
    page
      .getByRole('button', { name, exact: true })
      .or(page.getByRole('checkbox', { name, exact: true }))
      .first();
  const spinners = page.locator('[role=progressbar], [aria-busy=true]').filter({ visible: true });
  const dialogs = page.locator('[aria-modal=true]').filter({ visible: true });
  const countDialogs = () => dialogs.count();
  /** None once the application has broken down. */
  const findRoute = () => page.evaluate<string | undefined>('navigation.getCurrentRoute()?.name');

  /** One that is still closing takes what is typed. */
  const waitForClosing = (rest: number) => dialogs.nth(rest).waitFor({ state: 'hidden' });

  async function addPhoto(box: string, file: string) {
    const open = await countDialogs();
    const chooser = page.waitForEvent('filechooser');
    await button(box).click();
    await button('Pilih dari Galeri')
      .click({ timeout: 1000 })
      .catch(() => {}); // some pages open the camera at once
    await (await chooser).setFiles(file);
    await waitForClosing(open);
  }

  /** Presses a button, or enters something: into a text, a group of answers, or a field that opens a choice. */
  async function take(step: string) {
    const [field = '', value] = step.split(': ');
    const answerOfAlert = page.getByRole('alertdialog').getByRole('button', { name: step, exact: true });
    if (!value) return answerOfAlert.or(button(step)).last().click();
    if (value.endsWith('.png')) return addPhoto(field, value);
    const text = page.getByRole('textbox', { name: field, exact: true });
    const answer = page.getByRole('radiogroup', { name: field }).getByRole('radio', { name: value, exact: true });
    const opener = page.getByRole('button', { name: field }).first();
    const time = page.locator('dialog input');
    const choice = page.getByRole('dialog').getByText(value, { exact: true }).last();

    await text.or(answer).or(opener).or(choice).first().waitFor();
    if (await text.isVisible()) return text.fill(value);
    if (await answer.isVisible()) return answer.click();
    await opener.click({ timeout: 1000 }).catch(() => {}); // some pages open their first choice by themselves
    await time.or(choice).first().waitFor();
    if (await time.isVisible()) {
      await time.fill(value);
      return button('OK').click();
    }
    const open = await countDialogs();
    await choice.click();
    await waitForClosing(open - 1);
  }

  /** Waits through every time-out. False when the page still loads then. */
  async function waitForLoading() {
    const asked = [...underWay]; // some pages ask again each minute
    const isLoading = async () => asked.some((request) => underWay.has(request)) || (await spinners.count()) > 0;
    for (let minutes = 0; minutes < 3 && (await isLoading()); minutes++) {
      await page.clock.fastForward(61_000);
      await settle();
    }
    return !(await isLoading());
  }

  /** Closes alerts by "Tutup" or their last button, others as the system's back button does. False when one stays. */
  async function closeDialogs(rest = 0) {
    for (let tries = 0; tries < 4 && (await dialogs.count()) > rest; tries++) {
      const top = dialogs.last();
      const answers = top.getByRole('button');
      if ((await top.getAttribute('role')) === 'alertdialog')
        await answers
          .filter({ hasText: /^Tutup$/ })
          .or(answers.last())
          .first()
          .click();
      else await page.keyboard.press('Escape');
      await settle();
    }
    return (await dialogs.count()) <= rest;
  }

  /** False when there is no way out. */
  async function leave() {
    const route = await findRoute();
    if (!(await closeDialogs())) return false;
    if ((await findRoute()) !== route || !(await page.evaluate('navigation.canGoBack()'))) return true;
    const back = button(/^(Kembali|Back|Cancel|Batal)/);
    if (await back.isVisible()) await back.click({ timeout: 1000 }).catch(() => {});
    else await page.evaluate('navigation.goBack()');
    await settle();
    if (await countDialogs()) await dialogs.last().getByRole('button').first().click(); // some pages ask first
    await settle();
    return (await findRoute()) !== route;
  }

  /** All that is there to be read aloud, entries included. */
  async function read() {
    const text = await page.locator('body').ariaSnapshot();
    return text.split('\n').map((line) => line.replace(/^[\s-]+|\p{Co}/gu, ''));
  }

  /** Whether there is nothing to read but buttons, the title, and what stands right under it. */
  const findsNothing = () =>
    page.evaluate(() => {
      const titles = [...document.querySelectorAll('h1')].map((title) => title.getBoundingClientRect().bottom);
      const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      while (texts.nextNode()) {
        const range = new Range();
        range.selectNodeContents(texts.currentNode);
        const { top, width } = range.getBoundingClientRect();
        const isText = /[^\s\p{Co}]/u.test(String(range)) && !texts.currentNode.parentElement?.closest('button');
        if (isText && width && top > Math.max(0, ...titles) + 30) return false;
      }
      return true;
    });

  return { take, waitForLoading, countDialogs, closeDialogs, leave, read, findsNothing, findRoute };
}
