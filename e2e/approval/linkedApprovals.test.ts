/*
 * Runs one scenario over two kinds of approval whose decision is taken on a web page outside the
 * app. The list first fails and is retried, then the link asks before it opens a second page, and
 * the decision made there takes the tile off the home page. At the end a link that nothing can
 * open must bring up the complaint belonging to its kind.
 */
import { button, confirmAlert, expect, expectPage, openPage, publicApi, test } from '../journey.ts';

/** What differs between the two: their pages, their texts, and what is said of a link that nothing opens. */
const kinds = [
  {
    tile: 'Penilaian, 1 menunggu',
    list: 'listAppvPenilaian',
    link: 'Buka Tautan Penilaian',
    question: 'Anda akan membuka tautan penilaian ?',
    card: '17 Mar 202516 Mar 2026NRP18722NamaMade SuartanaJabatanOperator Dump TruckStatusPKWT 1',
    complaint: ['Error', 'Failed to open URL: market://1'],
    back: 'Kembali',
  },
  {
    tile: 'SK, 1 menunggu',
    list: 'listAppvSK',
    link: 'Buka Tautan Approval',
    question: 'Anda akan membuka tautan approval ?',
    card: '01 Apr 2026NRP19004NamaFrans LambaJabatanOperator GraderStatusPromosi Operator Grader 1D',
    complaint: ["Don't know how to open this URL: market://1"],
    back: 'Home',
  },
] as const;

for (const { tile, list, link, question, card, complaint, back } of kinds)
  test(`${list}: the decision is taken on a page outside, once that has been confirmed`, async ({
    page,
    context,
    open,
    sandbox,
  }) => {
    const address = `GET ${publicApi}/${list}/20871`;
    sandbox.reply(address, (c) => c.text('oops', 500));
    await open({ nrp: '20871' });
    await button(page, tile).click();
    await confirmAlert(page, 'Something wrong !!');
    // Hands the request on, which ends the failure set above.
    sandbox.reply(address, (_, next) => next());
    await button(page, 'Retry').click();
    await expect(page.getByRole('main').last()).toContainText(card);

    const ask = page.getByRole('alertdialog', { name: question });
    await button(page, link).click();
    await ask.getByRole('button', { name: 'Cancel' }).click();
    await expect(ask).toBeHidden();
    await button(page, link).click();
    // Listening has to start before OK is pressed, or the new page could open unnoticed.
    const outside = context.waitForEvent('page');
    await ask.getByRole('button', { name: 'OK' }).click();
    await (await outside).getByRole('button', { name: 'Setujui' }).click();
    await expect((await outside).getByRole('heading')).toHaveText('Disetujui');
    // The app and one outside page: the cancelled question has opened nothing.
    expect(context.pages()).toHaveLength(2);

    await button(page, back).click();
    await expectPage(page, 'HomeTab');
    await expect(button(page, tile)).toBeHidden();

    sandbox.reply(address, (c) => c.json([{ url: 'market://1' }]));
    await openPage(page, list === 'listAppvSK' ? 'ApprovalSk' : 'ApprovalPenilaian');
    await button(page, link).click();
    await ask.getByRole('button', { name: 'OK' }).click();
    // One kind complains in two texts, the other in one; the cast gives both a single type that
    // can be spread.
    await confirmAlert(page, ...(complaint as readonly [string, string?]));
  });
