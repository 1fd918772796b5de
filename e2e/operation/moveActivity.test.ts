/*
 * Drives the page that moves a running unit to another activity, from the choice of activity and
 * sub-activity to the request and the alert that answers it. Most tests swap the sandbox's reply
 * for one call, act, and then swap in a handler that only calls next(), which hands the call on
 * again. Replies must be set before the click that sends the request. Held-back replies let a test
 * leave the page or look at the loading overlay while the request is still open.
 */
import type { Locator, Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { choose, confirmAlert, expect, expectPage, heldBack, openPage, publicApi, test } from '../journey.ts';

const subActivities = `https://${settings.siteHostLabels.unitMasterData}.tvo-vuk.alt/v1/master/abcByUnit/actvitiy`;

/**
 * The button's name is its label alone, or the label followed by a comma. The anchor keeps
 * 'Activity' from also matching 'Sub Activity', and the ending keeps out longer labels.
 */
const field = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}(,|$)`) });
const reading = (page: Page) => page.getByRole('textbox', { name: 'Perkiraan HM Sekarang' });
const send = (page: Page) => page.getByRole('button', { name: 'Kirim' });
const overlay = (page: Page) => page.getByRole('dialog', { name: 'Loading...' });

/** The system's back button closes a card once it has faded in. */
const pressBack = (page: Page, card: Locator) =>
  expect(async () => {
    // Escape is pressed anew on each try, as a press during the fade-in may do nothing. The short
    // timeout starts the next try soon, and the loop ends once the card is hidden, so no further
    // press reaches the page behind it.
    await page.keyboard.press('Escape');
    await expect(card).toBeHidden({ timeout: 400 });
  }).toPass();

test('a running unit moves to another activity', async ({ page, open, sandbox }) => {
  await open({ nrp: '18230' });
  await openPage(page, 'ChangeAct');
  await expect(page.getByRole('main').last()).toContainText(
    'Code Number :DT4021Activity :LOAD & HAUL-Hauling OBLast HM :18250.4Estimated Hour Run:0.4',
  );
  await expect(field(page, 'Sub Activity')).toBeHidden();
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling Top Soil');
  // Nothing has been typed yet: the page fills in this reading by itself once a sub-activity is
  // chosen.
  await expect(reading(page)).toHaveValue('18251.0');

  // Another activity drops the chosen sub-activity, so the reading and the send button go until
  // one is chosen again.
  await choose(page, 'Activity', 'COAL HAULING');
  await expect(reading(page)).toBeHidden();
  await expect(send(page)).toBeHidden();
  await choose(page, 'Sub Activity', 'Hauling Coal ROM - Crusher');
  await reading(page).fill('');
  await expect(send(page)).toBeHidden();
  // Typed with a comma, the reading must come out with a point, both in the field and in the
  // request below.
  await reading(page).fill('18250,9');

  sandbox.reply(`POST ${publicApi}/moveActivities`, (c) =>
    c.json({ activityMoveProcess: { message: 'successfully' } }),
  );
  // The wait is set up before the click, or the message could be logged before anyone listens.
  // This reply speaks of success, yet the page must show no alert and keep the form.
  const refused = page.waitForEvent('console', (message) => message.text().includes('successfully'));
  await send(page).click();
  await refused;
  await expect(overlay(page)).toBeHidden();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(reading(page)).toHaveValue('18250.9');

  sandbox.reply(`POST ${publicApi}/moveActivities`, (_, next) => next());
  await send(page).click();
  await confirmAlert(page, 'Data berhasil disimpan !!', 'Successfully');
  await expectPage(page, 'HomeTab');
  const moves = sandbox.received.filter(({ url }) => url === `${publicApi}/moveActivities`);
  // The earlier click posted to the same address, hence the last entry. The pattern fixes the
  // order of the fields, and the activity goes out as a code, not as the text that was chosen.
  expect(moves.at(-1)?.body).toMatch(/^{"token":".+","hmStart":"18250.9","activity":"CH11"}$/);
  expect(sandbox.site.runningOf('18230')?.activity).toBe('CH11');
});

test('a change that fails after its operator has left the page is told to him', async ({ page, open, sandbox }) => {
  // The refusal is held until the operator is back on HomeTab, so the alert has to appear on a
  // page that did not send the request.
  const { handler, release } = heldBack((c) => c.json({ message: 'Unit sedang breakdown' }, 400));
  sandbox.reply(`POST ${publicApi}/moveActivities`, handler);
  await open({ nrp: '18230' });
  await openPage(page, 'ChangeAct');
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling Top Soil');
  await send(page).click();
  await pressBack(page, overlay(page));
  await expectPage(page, 'HomeTab');
  release();
  await confirmAlert(page, 'Oops!', 'Unit sedang breakdown');
});

test('sub-activities that could not be loaded are asked for by choosing again', async ({ page, open, sandbox }) => {
  await open({ nrp: '18230' });
  await openPage(page, 'ChangeAct');
  await choose(page, 'Activity', 'LOAD & HAUL');
  // Set only after the first activity has been chosen, so the failure meets the list of the second
  // one.
  sandbox.reply(`GET ${subActivities}`, (c) => c.text('oops', 502));
  await choose(page, 'Activity', 'COAL HAULING');
  await field(page, 'Sub Activity').click();
  const options = page.getByRole('dialog', { name: 'Sub Activity' });
  await expect(options).toHaveText('No OptionOption choices empty');
  await pressBack(page, options);
  sandbox.reply(`GET ${subActivities}`, (_, next) => next());
  // The same activity is chosen a second time: that alone must ask for the list again, with no
  // retry button.
  await choose(page, 'Activity', 'COAL HAULING');
  await choose(page, 'Sub Activity', 'Hauling Coal ROM - Crusher');
});

test('without its form the page offers nothing, and a silent site keeps nobody there', async ({
  page,
  open,
  sandbox,
}) => {
  const { handler, release } = heldBack((c) => c.text('oops', 500));
  sandbox.reply(`GET ${publicApi}/moveActivitiesForm`, handler);
  await open({ nrp: '18230' });
  await openPage(page, 'ChangeAct');
  await expect(overlay(page)).toBeVisible();
  await pressBack(page, overlay(page));
  await expectPage(page, 'HomeTab');

  await openPage(page, 'ChangeAct');
  // The page has been opened a second time while the form was held, so the failure arrives with
  // the page in view.
  release();
  await expect(overlay(page)).toBeHidden();
  // Each value falls back to a dash when there is no form.
  await expect(page.getByRole('main').last()).toContainText('Code Number :-Activity :-Last HM :-Estimated Hour Run:-');
  await field(page, 'Activity').click();
  const options = page.getByRole('dialog', { name: 'Activity' });
  await expect(options).toContainText('Option choices empty');
  await pressBack(page, options);
  await page.getByRole('button', { name: 'Home' }).click();
  await expectPage(page, 'HomeTab');
});

test('the older page offers every unit the same', async ({ page, open, sandbox }) => {
  await open({ nrp: '18230' });
  // Home must be up before goto replaces the running app.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto(`${sandbox.address}/kit`);
  await page.getByRole('button', { name: 'OlderMoveActivity' }).click();
  await expect(page.getByRole('heading', { name: 'Change Avtivitys' })).toBeVisible();
  await choose(page, 'Activity', 'LAND CLEARING'); // no truck clears land
  await choose(page, 'Sub Activity', 'Land Clearing');
  await send(page).click();
  await confirmAlert(page, 'Data berhasil disimpan !!');
  await expect(page.getByRole('heading', { name: 'Component kit' })).toBeVisible();
  // This page asks the public API for its sub-activities, not the master data address used above,
  // and the space in the activity is encoded as %20.
  expect(sandbox.received.map(({ url }) => url)).toContain(`${publicApi}/abcActivitySub?activity=LAND%20CLEARING`);
});
