/*
 * Runs the wallet's modules against a sandbox server instead of the real service. Each test starts
 * a sandbox, lays down the replies it needs, calls the modules' functions and compares what they
 * return, or which headers the sandbox received. The sandbox is stopped at the end of each test.
 */
import { expect, test } from '@playwright/test';
import { startSandbox } from '../../../sandbox/server.ts';

const root = 'https://wallet.tarvo.example/ppob-service/ppob/share';

/** The wallet's service, played in this process. */
async function setUp() {
  const sandbox = await startSandbox();
  // Must be set before the imports below: the client builds its address from the settings while it
  // loads, so static imports would come too early.
  process.env.EXPO_PUBLIC_GATEWAY = `${sandbox.address}/sandbox`;
  const [client, access, wallet, catalogue] = await Promise.all([
    import('./client'),
    import('./access'),
    import('./wallet'),
    import('./catalogue'),
  ]);
  return { sandbox, ...client, ...access, ...wallet, ...catalogue };
}

test('each request says who asks at that moment, and the one for organisations never names one', async () => {
  const { sandbox, setPpobAuth, getUnreadCount, getMyOrganizations } = await setUp();
  const ask = async (auth?: Parameters<typeof setPpobAuth>[0]) => {
    if (auth) setPpobAuth(auth);
    // Whether the count succeeds doesn't matter here; only the headers that arrived are looked at.
    await getUnreadCount().catch(() => {});
    const { 'x-user-id': user, 'x-organization-id': organization } = sandbox.received.at(-1)?.headers ?? {};
    return [user, organization];
  };
  expect(await ask({ userId: undefined, organizationId: undefined })).toEqual(['', undefined]);
  expect(await ask({ userId: '12345', organizationId: 'org-vuk' })).toEqual(['12345', 'org-vuk']);
  // Without the member `organizationId` the earlier organisation stays. The empty one at the end
  // of this test does replace it, and then no header is sent.
  expect(await ask({ userId: '18230' })).toEqual(['18230', 'org-vuk']);
  await getMyOrganizations('20871').catch(() => {});
  const { url, headers } = sandbox.received.at(-1) ?? {};
  expect(url).toBe(`${root}/me/organizations?identifier=20871`);
  // The user is the identifier of this call, not the 18230 that was set before.
  expect(headers).toMatchObject({ 'x-user-id': '20871', 'x-client-id': expect.stringMatching(/^.{18}$/) });
  expect(headers).not.toHaveProperty('x-organization-id');
  expect(await ask({ userId: '18230', organizationId: '' })).toEqual(['18230', undefined]);
  sandbox.stop();
});

test('a list without a count of its pages has one, and one without rows is empty', async () => {
  const { sandbox, getEmployeeTopups } = await setUp();
  const ask = (body: object, page = 1) => {
    sandbox.reply(`GET ${root}/employee-topups`, (c) => c.json(body));
    return getEmployeeTopups({ page, perPage: 15 });
  };
  // Without `meta` the total counts as 1, and 1 < 1 is false. In the next two cases page 1 of 2
  // has more, even without rows, and page 2 has not.
  expect(await ask({ data: [{ id: 't1' }] })).toMatchObject({ items: [{ id: 't1', amount: 0 }], hasMore: false });
  expect(await ask({ meta: { totalPage: 2 } })).toEqual({ items: [], hasMore: true });
  expect(await ask({ meta: { totalPage: 2 } }, 2)).toMatchObject({ hasMore: false });
  sandbox.stop();
});

test('what is known of a bill comes out as it was sent, at whatever depth', async () => {
  const { sandbox, inquiryPLN } = await setUp();
  // The null, the 0 and the leading zero must come through unchanged, since a purchase sends this
  // record back as it came.
  const bill = { customerName: 'DEWI', desc: { daya: null, rp: 0 }, tagihan: '015000' };
  // The innermost `data` wins, then the outer one, then the reply itself; `rc`, which lies beside
  // the innermost, is dropped.
  for (const body of [bill, { data: bill }, { data: { data: bill, rc: '00' } }]) {
    sandbox.reply(`POST ${root}/inquiry/pln`, (c) => c.json(body));
    expect(await inquiryPLN('5601')).toEqual(bill);
  }
  sandbox.stop();
});

test('a purchase on its way keeps what a later answer leaves out', async () => {
  const { sandbox, getTransactionDetail } = await setUp();
  // The slash in the id "a/b" has to arrive escaped, or it would split the path.
  const answer = (data?: object) => sandbox.reply(`GET ${root}/transactions/a%2Fb`, (c) => c.json({ data }));
  answer({ id: 'a/b', status: 'PENDING', totalAmount: '52500', product: { productType: { name: 'pln' } } });
  const first = await getTransactionDetail('a/b');
  answer({ status: 'SUCCESS', serialNumber: '1234/BUDI' });
  // The second answer has only two fields, which are laid over `first`; id, amount and product
  // stay from there.
  expect(await getTransactionDetail('a/b', first)).toEqual({ ...first, status: 'SUCCESS', serialNumber: '1234/BUDI' });
  expect(first).toMatchObject({ totalAmount: 52500, product: { productType: { name: 'pln' } } });
  answer();
  expect(await getTransactionDetail('a/b')).toBeUndefined();
  sandbox.stop();
});
