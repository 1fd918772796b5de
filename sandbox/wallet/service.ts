/*
 * Answers the wallet's HTTP routes by checking the request, letting the wallet book do the work
 * and phrasing the reply. Requests pass gates in the order of registration: the application and
 * user, then the wallet in the chosen organisation, then the accepted terms. A route's position
 * therefore decides what it demands, and moving it past a gate changes who can call it. The gates
 * leave the wallet, and later the transaction, in the context for the handlers behind them.
 */
import { type Context, Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { sendPicture } from '../sendPicture.ts';
import type { Site } from '../site.ts';
import { refuse, sendNewest } from './replies.ts';
import { shop } from './shop.ts';
import { walletTerms } from './terms.ts';
import { balanceOf, rupiah, type Transaction, type Wallet } from './walletBook.ts';

/**
 * What the body of a top-up holds. A transfer adds the recipient to it.
 */
type Money = { amount: number; notes?: string };

/**
 * The list of recipients sends this id and the transfer compares against it, so both have to use
 * this one form.
 */
const userIdOf = ({ owner }: Wallet) => `user-${owner.nrp}`;

/** The central service for wallets and bills. It knows its callers by their headers alone. */
export function walletService({ wallet: book, now }: Site) {
  const userOf = (c: Context) => c.req.header('x-user-id') ?? '';
  // Looked up at each request, so an acceptance counts from the next call on. It belongs to the
  // user and not to a wallet, so it covers all organisations of that user.
  const hasAccepted = (c: Context) => book.acceptedWalletTerms.has(userOf(c));

  // The root becomes a path such as "/https/host", as the sandbox receives it. Pictures stand
  // before the gates because an image element sends none of these headers. Their names may consist
  // of lower-case letters and ".png" alone.
  return new Hono<{ Variables: { wallet: Wallet; transaction: Transaction } }>()
    .basePath(`/${settings.wallet.root.replace('://', '/')}/ppob-service/ppob/share`)
    .get('/pictures/:file{[a-z]+\\.png}', (c) => sendPicture(c, `sandbox/assets/games/${c.req.param('file')}`))
    .use(async (c, next) => {
      if (c.req.header('x-client-id') !== settings.wallet.clientId) return refuse(c, 401, 'Aplikasi tidak dikenal.');
      // An empty user id counts as none. The list of organisations comes right after this gate
      // because the caller needs it to choose one for the next.
      return userOf(c) ? next() : refuse(c, 400, 'Pengguna tidak disebutkan.');
    })
    .get('/me/organizations', (c) =>
      c.json({ data: { organizations: book.organizationsOf(c.req.query('identifier') ?? '') } }),
    )
    .use(async (c, next) => {
      const wallet = book.walletOf(userOf(c), c.req.header('x-organization-id') ?? '');
      if (!wallet) return refuse(c, 403, 'Anda tidak memiliki akses ke organisasi ini.');
      // Handlers below read the wallet from the context without a check, so they must stay behind
      // this step.
      c.set('wallet', wallet);
      await next();
    })
    .get('/terms/current', (c) => {
      // Null tells the application that the terms are still to be accepted. This route and the
      // next stand before the terms gate, or nobody could ever get through it.
      const userAcceptance = hasAccepted(c) ? { versionId: walletTerms.id } : null;
      return c.json({ data: { currentVersion: walletTerms, eligibility: { isEligible: true }, userAcceptance } });
    })
    .post('/terms/accept', async (c) => {
      const { versionId } = await c.req.json<{ versionId: string }>();
      // Consent to any other version than the current one isn't recorded.
      if (versionId !== walletTerms.id) return refuse(c, 400, 'Versi Syarat & Ketentuan ini sudah tidak berlaku.');
      book.acceptedWalletTerms.add(userOf(c));
      return c.json({ message: 'Syarat & Ketentuan disetujui.' });
    })
    .use(async (c, next) => {
      if (hasAccepted(c)) return next();
      // The reason and the terms go along, so the application can tell this 403 from the one for a
      // foreign organisation and show what has to be accepted. The helper for refusals has no room
      // for such details, hence the reply of its own.
      const details = { reason: 'TERMS_NOT_ACCEPTED', currentVersion: walletTerms };
      return c.json({ message: 'Anda perlu menyetujui Syarat & Ketentuan terbaru.', details }, 403);
    })
    .route('/', shop(book, now))

    .get('/employee-wallet', (c) => c.json({ data: { balance: balanceOf(c.var.wallet) } }))
    .get('/employee-wallet/ledger', (c) => sendNewest(c, c.var.wallet.ledger))
    .get('/employee-wallet/transfer-recipients', (c) => {
      const data = book.colleaguesOf(c.var.wallet).map((wallet) => {
        const { nama, nrp, email } = wallet.owner;
        return { id: userIdOf(wallet), name: nama, nrp, email };
      });
      return c.json({ data });
    })
    .post('/employee-wallet/transfer', async (c) => {
      const { recipientUserId, amount, notes } = await c.req.json<Money & { recipientUserId: string }>();
      const { wallet } = c.var;
      // Searched among the colleagues alone, so somebody from another organisation is answered
      // like somebody who doesn't exist.
      const recipient = book.colleaguesOf(wallet).find((colleague) => userIdOf(colleague) === recipientUserId);
      if (!recipient) return refuse(c, 400, 'Penerima tidak ditemukan di organisasi Anda.');
      if (recipient === wallet) return refuse(c, 400, 'Tidak bisa mengirim saldo ke diri sendiri.');
      // The integer test also catches text, fractions and a missing amount before the comparison.
      // Exactly 1000 is enough.
      if (!Number.isInteger(amount) || amount < 1000) return refuse(c, 400, 'Minimal transfer Rp1.000.');
      // The whole balance may be sent. Nothing is awaited between this check and the transfer, so
      // no other request can spend the money in between.
      if (amount > balanceOf(wallet)) return refuse(c, 400, 'Saldo Anda tidak cukup untuk transfer ini.');
      book.transfer(wallet, recipient, amount, notes);
      return c.json({ message: 'Transfer berhasil.' }, 201);
    })

    .get('/employee-limits/me/usage', (c) => c.json({ data: book.limitUsageOf(c.var.wallet) }))
    .get('/employee-topups', (c) => sendNewest(c, c.var.wallet.topups))
    .post('/employee-topups', async (c) => {
      const { amount, notes } = await c.req.json<Money>();
      // Taken from the book at each request, because what is left of the monthly limit depends on
      // what the wallet already has.
      const largest = book.largestTopupOf(c.var.wallet);
      if (!Number.isInteger(amount) || amount < 10_000) return refuse(c, 400, 'Minimal topup Rp10.000.');
      // An amount equal to the largest passes. The code LIMIT_EXCEEDED sets this refusal apart
      // from the one for too small an amount, which has the same status.
      if (amount > largest)
        return refuse(c, 400, `Melebihi limit bulanan. Maksimal topup saat ini ${rupiah(largest)}.`, 'LIMIT_EXCEEDED');
      // The request is recorded first and then handed over for its decision. The reply goes out
      // without waiting for that.
      book.awaitDecision(c.var.wallet, book.requestTopup(c.var.wallet, { amount, notes }));
      return c.json({ message: 'Permintaan topup diterima.' }, 201);
    })
    .post('/employee-topups/:id/cancel', (c) => {
      const topup = c.var.wallet.topups.find(({ id }) => id === c.req.param('id'));
      if (!topup) return refuse(c, 404, 'Permintaan topup tidak ditemukan.');
      // A decided request can't be cancelled any more, and neither can one that was cancelled
      // before.
      if (topup.status !== 'PENDING') return refuse(c, 400, 'Permintaan ini sudah diputuskan.');
      // Changes the stored request itself, so the list of top-ups shows it from now on.
      topup.status = 'CANCELED';
      return c.json({ message: 'Permintaan topup dibatalkan.' });
    })

    .get('/transactions', (c) => sendNewest(c, c.var.wallet.transactions))
    .use('/transactions/:id/*', async (c, next) => {
      // Looks in the caller's own wallet alone, so the id of somebody else's transaction gives a
      // 404. In Hono the pattern also matches the path without anything after the id, so the plain
      // GET below gets its transaction from here too.
      const transaction = c.var.wallet.transactions.find(({ id }) => id === c.req.param('id'));
      if (!transaction) return refuse(c, 404, 'Transaksi tidak ditemukan.');
      c.set('transaction', transaction);
      await next();
    })
    .get('/transactions/:id', (c) => {
      // Reading a transaction also asks the book to await its end. The reply carries the state of
      // this moment.
      book.awaitEnd(c.var.wallet, c.var.transaction);
      return c.json({ data: c.var.transaction });
    })
    .post('/transactions/:id/refresh-status', (c) => {
      // Ends the purchase first, so the status in the reply is the one after that.
      book.endPurchase(c.var.wallet, c.var.transaction);
      return c.json({ data: { status: c.var.transaction.status } });
    })

    .get('/notifications', (c) => sendNewest(c, c.var.wallet.notices))
    .get('/notifications/unread-count', (c) =>
      c.json({ data: { unreadCount: c.var.wallet.notices.filter(({ readAt }) => !readAt).length } }),
    )
    .post('/notifications/read-all', (c) => {
      // Notices that were read before keep their first time.
      for (const notice of c.var.wallet.notices) notice.readAt ??= now().toISOString();
      return c.json({ message: 'Semua notifikasi sudah dibaca.' });
    })
    .post('/notifications/:id/read', (c) => {
      const notice = c.var.wallet.notices.find(({ id }) => id === c.req.param('id'));
      if (!notice) return refuse(c, 404, 'Notifikasi tidak ditemukan.');
      // Reading a notice again changes nothing, so the call can be repeated.
      notice.readAt ??= now().toISOString();
      return c.json({ message: 'Notifikasi sudah dibaca.' });
    });
}
