import { test as base, expect, type Page } from '@playwright/test';
import type { Handler } from 'hono';
import { toDataURL } from 'qrcode';
import type { phone } from '@/platform/phone';
import { people } from '../sandbox/people.ts';
import { startSandbox } from '../sandbox/server.ts';
import { sessionOf } from '../sandbox/site.ts';

export { expect };

/** The practice site's own API, on the public internet and on the site's network. */
export const publicApi = 'https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico';
export const localApi = 'http://vuk.lan.example:8001/api/cico';

type Fixtures = {
  /** The practice site's servers, in the test's own process and with fresh data. */
  sandbox: Awaited<ReturnType<typeof startSandbox>>;
  /** Opens the application, as somebody who has signed in before when an employee number is given. */
  open: (options?: { nrp?: string; phone?: object; isPublicNetwork?: boolean }) => Promise<void>;
};

export const test = base.extend<Fixtures>({
  page: async ({ page }, use) => {
    // Without this, a journey mostly waits for the shield. The second tap of a `dblclick` meets it all the same.
    await page.addLocatorHandler(shieldOf(page), () => settle(page));
    await use(page);
  },
  sandbox: async ({ page }, use) => {
    const now = new Date('2026-03-02T05:30:00+07:00');
    const sandbox = await startSandbox({ now: () => new Date(now) });
    await page.clock.setFixedTime(now); // one clock for both, or today's check-in is not today's
    await use(sandbox);
    sandbox.stop();
  },
  open: async ({ page, sandbox }, use) => {
    await use(async ({ nrp, phone, isPublicNetwork = true } = {}) => {
      const person = people.find((someone) => someone.nrp === nrp);
      const stored = person && sessionOf(person, isPublicNetwork);
      await page.addInitScript(
        ([stored, phoneSettings]) => {
          Object.assign(globalThis, { phoneSettings });
          for (const [key, value] of Object.entries(stored ?? {})) localStorage.setItem(key, value);
        },
        [stored, phone] as const,
      );
      await page.goto(sandbox.address);
    });
  },
});

/** By its whole name, or by a pattern. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Opens a page by its route, above the home page of whoever is signed in. */
export async function openPage(page: Page, route: string) {
  const home = page.getByRole('tab', { name: 'Home' });
  await expect(home).toBeVisible();
  await page.evaluate(`navigation.navigate('${route}')`);
  await expect(home).toBeHidden();
}

/** Waits until the page of this route is in front. */
export const expectPage = (page: Page, route: string) =>
  expect.poll(() => page.evaluate('navigation.getCurrentRoute()?.name'), { intervals: [20, 50, 100] }).toBe(route);

/** Lies for a moment over whatever has opened or closed, and takes the taps there. */
export const shieldOf = (page: Page) => page.getByTestId('shield').first();

/** Before a tap or a drag at a place of the screen, which the shield would take. Those of a locator need no such care. */
export const settle = (page: Page) => page.evaluate('phone.endShield()');

/** Drags the page down, which loads it again. */
export async function pull(page: Page) {
  await settle(page);
  await page.mouse.move(180, 400);
  await page.mouse.down();
  await page.mouse.move(180, 600);
  await page.mouse.up();
}

/** Reads an alert and closes it. */
export async function confirmAlert(page: Page, title: string, text = '') {
  const alert = page.getByRole('alertdialog', { name: title });
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: 'OK', exact: true }).click();
}

/**
 * Takes an option in a field that opens a list of them, in whatever dialog or sheet. Both go by the whole text that stands
 * there, the option also by a pattern.
 */
export async function choose(page: Page, field: string, option: string | RegExp) {
  const opener = page.getByRole('button').filter({
    has: page.getByText(field, { exact: true }),
    hasNotText: '...', // its options are on their way, and it takes no tap
  });
  await opener.click();
  const dialog = page.getByRole('dialog').filter({ hasNot: opener }); // the field itself may lie in one
  const choice = dialog.getByText(option, { exact: true });
  await choice.click();
  const confirm = dialog.getByRole('button', { name: 'Confirm', exact: true });
  if (await confirm.isVisible()) await confirm.click(); // of a record picker
  await expect(choice).toBeHidden(); // while it closes, it takes what is typed
}

/** Sets a date or a time in the dialog that a field opens. */
export async function pickMoment(page: Page, field: string, value: string) {
  await page.getByRole('button', { name: field }).click();
  const picker = page.getByRole('dialog').filter({ has: page.getByLabel('Pilih') });
  await picker.getByLabel('Pilih').fill(value);
  await picker.getByRole('button', { name: 'OK' }).click();
}

/** Puts a photo from the gallery into the box of a form. */
export async function addPhoto(page: Page, box: string, file = 'src/assets/image/logo.png') {
  await page.getByRole('button', { name: box }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Pilih dari Galeri' }).click();
  await (await chooser).setFiles(file);
  await expect(page.getByRole('dialog', { name: 'Pilih foto' })).toBeHidden();
}

/** The parts of a form that has gone up, as "name=text"; a file says its name and type. */
export const partsOf = (body: string) =>
  [...body.matchAll(/name="(\w+)"(?:; filename="(.+)"\r\nContent-Type: (.+))?\r\n\r\n(.*)\r\n/g)]
    .map(([, name, file, type, text]) => `${name}=${file ? `${file} ${type}` : text}`)
    .join(' ');

/** Presses the phone's back button. In a browser a dialog hears of it only once it has opened. */
export async function pressBack(page: Page) {
  await expect(page.locator('[aria-modal=true]:not([role])')).toHaveCount(0);
  await page.evaluate('phone.pressBack()');
}

/** An answer that waits until it is released. */
export function heldBack(reply: Handler = (_, next) => next()) {
  const { promise, resolve: release } = Promise.withResolvers<void>();
  const handler: Handler = async (c, next) => {
    await promise;
    return reply(c, next);
  };
  return { handler, release };
}

/** What the application has asked of the simulated phone so far. */
export const askedOf = (page: Page): Promise<(typeof phone)['asked']> => page.evaluate('phone.asked');

/**
 * Holds a QR code before the camera, given as its text or as a picture, or nothing. The first time comes before the page with
 * the camera opens.
 */
export async function holdCode(page: Page, code?: string | Buffer) {
  const picture =
    typeof code === 'string'
      ? await toDataURL(code, { width: 400 })
      : code && `data:image/png;base64,${code.toString('base64')}`;
  await page.evaluate(async (picture) => {
    const view = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
    const { camera = view.getContext('2d') } = globalThis as { camera?: CanvasRenderingContext2D | null };
    if (!camera) return;
    Object.assign(globalThis, { camera });
    navigator.mediaDevices.getUserMedia = async () => camera.canvas.captureStream();
    const code = new Image();
    code.src = picture ?? '';
    if (picture) await code.decode();
    clearInterval(camera.canvas.dataset.film);
    const film = setInterval(() => {
      // a still canvas gives no pictures
      camera.fillStyle = 'white';
      camera.fillRect(0, 0, 640, 480);
      if (picture) camera.drawImage(code, 120, 40);
    }, 50);
    camera.canvas.dataset.film = String(film);
  }, picture);
}
