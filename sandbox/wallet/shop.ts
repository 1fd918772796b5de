/*
 * Answers the wallet's shop requests: catalogue lists, inquiries about a customer, and purchases.
 * Bill inquiries and purchases ask the same customer book, so a bill paid by a purchase is known
 * to later requests. This code decides whether a purchase may start, and the wallet book handed in
 * moves the money. The purchase route expects c.var.wallet to be set before it runs.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { games, operatorOf, products, productTypes, providerCodes } from './catalogue.ts';
import { customerBook, endingOf, NO_PLAYER, playerOf } from './customers.ts';
import { refuse, sendPage } from './replies.ts';
import type { Wallet, walletBook } from './walletBook.ts';

type Inquiry = { customerNumber: string; productCode?: string; period?: number; serverId?: string };

type Purchase = {
  productId: string;
  customerNumber: string;
  customerName?: string;
  gameUsername?: string;
  period?: string;
};

/** What the wallet pays for: the catalogue, what billers know of a customer, and the purchase itself. */
export function shop(book: ReturnType<typeof walletBook>, now: () => Date) {
  const customers = customerBook(now);

  return new Hono<{ Variables: { wallet: Wallet } }>()
    .get('/catalog/product-types', (c) => sendPage(c, productTypes))
    .get('/catalog/providers', (c) => {
      const type = c.req.query('type') ?? '';
      const toProvider = ({ code, name, picture }: (typeof games)[0]) => ({
        id: `game-${code}`,
        name,
        img: picture && `${settings.wallet.root}/ppob-service/ppob/share/pictures/${picture}.png`,
        providerCodes: providerCodes(code, type),
      });
      return sendPage(c, type === 'voucher-game' ? games.map(toProvider) : []);
    })
    .get('/catalog/products', (c) => {
      const { productTypeId, providerCode } = c.req.query();
      const isAsked = (product: (typeof products)[0]) =>
        (!productTypeId || product.productType.id === productTypeId) &&
        (!providerCode || product.providerCode === providerCode);
      return sendPage(c, products.filter(isAsked));
    })

    .get('/inquiry/operator', (c) => {
      const operator = operatorOf(c.req.query('phone') ?? '');
      if (!operator) return refuse(c, 404, 'Operator nomor ini tidak dikenal.');
      return c.json({ data: { name: operator.name, providerCodes: providerCodes(operator.code, 'pulsa', 'data') } });
    })
    .post('/inquiry/game-username', async (c) => {
      const { customerNumber, productCode, serverId } = await c.req.json<Inquiry>();
      const product = products.find(({ code }) => code === productCode);
      const player = product && playerOf(product, customerNumber);
      // An unknown product and an unknown player get the same answer. Failures of this inquiry
      // come as HTTP 200, so the caller has to read rc.
      if (!player) return c.json({ data: { rc: '14', message: NO_PLAYER } });
      if (player.serverId && player.serverId !== serverId)
        return c.json({ data: { rc: '14', message: 'Server ID salah atau belum diisi.' } });
      return c.json({ data: { rc: '00', message: 'Sukses', data: { username: player.username } } });
    })
    .post('/inquiry/:type', async (c) => {
      const { customerNumber, productCode, period } = await c.req.json<Inquiry>();
      // Without a productCode the first product of the type answers. This route stands after
      // game-username, since Hono tries routes in the order they are registered and :type would
      // match that path too.
      const product = products.find(
        ({ code, productType }) => productType.name === c.req.param('type') && (!productCode || code === productCode),
      );
      if (!product) return refuse(c, 400, 'Produk tidak tersedia.');
      const answer = customers.ask(product, customerNumber, period);
      return typeof answer === 'string' ? refuse(c, 400, answer) : c.json({ data: answer.payload });
    })

    .post('/transactions', async (c) => {
      const { productId, customerNumber, customerName, gameUsername, period } = await c.req.json<Purchase>();
      const product = products.find(({ id }) => id === productId);
      if (!product) return refuse(c, 400, 'Produk tidak tersedia.');
      // Asks anew, so the amount comes from the customer book and not from the request. An empty
      // or missing period becomes undefined, '2' becomes 2.
      const answer = customers.ask(product, customerNumber, period ? Number(period) : undefined);
      if (typeof answer === 'string') return refuse(c, 400, answer);

      const { wallet } = c.var;
      const { amount, payload } = answer;
      // For a bill, the product's price is the fee on top: 70,000 with a price of 2,500 makes
      // 72,500. Without an amount the price is the whole cost.
      const total = (amount ?? 0) + product.price;
      const { monthlyLimit = Number.POSITIVE_INFINITY, monthDebit, balance } = book.limitUsageOf(wallet);
      // Checked before the balance, so a purchase that breaks both rules reports the limit.
      // Reaching the limit exactly is allowed, and a wallet without a limit compares with
      // infinity.
      if (monthDebit + total > monthlyLimit)
        return refuse(c, 400, 'Pembelian ini melebihi limit bulanan Anda.', 'LIMIT_EXCEEDED');
      if (total > balance) return refuse(c, 400, 'Saldo Anda tidak cukup untuk pembelian ini.');

      // Without an amount this spreads to nothing, and order falls back to the product's price
      // with no fee. Either way its totalAmount equals the total checked above.
      const bill = amount && { basePrice: amount, fee: product.price, period: String(payload?.period) };
      const transaction = book.order(wallet, { product, customerNumber, customerName, gameUsername, ...bill });
      // Marked at once, before the purchase ends, so the same bill is refused while the first
      // payment is still pending.
      if (bill) customers.markPaid(product, customerNumber);
      book.pay(wallet, transaction, endingOf(product, customerNumber));
      book.awaitEnd(wallet, transaction);
      return c.json({ data: transaction }, 201);
    });
}
