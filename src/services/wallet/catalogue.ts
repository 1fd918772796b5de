import { path } from '@/utils/path';
import { isRecord, numberOf, numbersOf, type Reply, recordIn, recordsOf, textOf, textsOf } from '@/utils/reply';
import { get, getPage, getRecord, type PageQuery, pay, post } from './client';

const toProductType = (type: unknown) => textsOf(recordIn(type), ['id', 'name']);

/** What can be paid for. Its name is a keyword, such as "pulsa". */
export type PpobProductType = ReturnType<typeof toProductType>;

const toProduct = (product: Reply) => ({
  ...textsOf(product, ['id', 'code', 'description', 'nominal', 'activePeriod']),
  price: numberOf(product.price),
  productType: toProductType(product.productType),
});

export type PpobProduct = ReturnType<typeof toProduct>;

/** By which a provider sells one type of product. */
function toProviderCode({ code, productTypeId, productType, productTypeName, name }: Reply) {
  const type = toProductType(productType);
  return {
    code: textOf(code),
    productTypeId: textOf(productTypeId) || type.id,
    productTypeName: textOf(productTypeName) || type.name || textOf(name),
  };
}

const toProvider = (provider: Reply) => ({
  ...textsOf(provider, ['id', 'name', 'img']),
  providerCodes: recordsOf(provider.providerCodes).map(toProviderCode),
});

/** A game for which vouchers are sold. */
export type PpobProvider = ReturnType<typeof toProvider>;

const toOperator = ({ name, provider, providerCodes, codes }: Reply) => ({
  name: textOf(name) || textOf(provider) || textOf(recordIn(provider).name),
  providerCodes: recordsOf(providerCodes ?? codes).map(toProviderCode),
});

/** Who runs a phone number. */
export type OperatorInfo = ReturnType<typeof toOperator>;

/** What the service knows of a bill or a meter. A purchase takes it back as it came. */
export type InquiryPayload = Reply;

/** It lies at one of three depths. */
function payloadOf(reply: Reply): InquiryPayload {
  const { data } = reply;
  const inner = recordIn(data).data;
  return recordIn(inner ?? data ?? reply);
}

const inquire = async (kind: string, body: Record<string, unknown>) => payloadOf(await post(`/inquiry/${kind}`, body));

const transactionTexts = [
  'id',
  'status',
  'referenceNumber',
  'period',
  'serialNumber',
  'failureReason',
  'message',
  'customerNumber',
  'customerName',
  'gameUsername',
  'userName',
  'createdAt',
  'completedAt',
  'providerTrxId',
] as const;

function toTransaction(transaction: Reply) {
  const product = recordIn(transaction.product);
  return {
    ...textsOf(transaction, transactionTexts),
    ...numbersOf(transaction, ['totalAmount', 'basePrice', 'fee']),
    product: {
      ...textsOf(product, ['description', 'code', 'activePeriod']),
      productType: toProductType(product.productType),
    },
  };
}

/** What was bought, or what is left of it: what is missing is "" or 0. */
export type PpobTransaction = ReturnType<typeof toTransaction>;

type Purchase = {
  productId: string;
  customerNumber: string;
  customerName: string;
  gameUsername?: string;
  period?: string;
  inquiryPayload?: InquiryPayload;
};

export const getProductTypes = (query: PageQuery) => getPage('/catalog/product-types', query, toProductType);
export const getProviders = (query: PageQuery & { type: string }) => getPage('/catalog/providers', query, toProvider);
export const getProducts = (query: PageQuery & { productTypeId?: string; providerCode?: string }) =>
  getPage('/catalog/products', query, toProduct);
export const getProductDetail = async (id: PpobProduct['id']) =>
  toProduct(await getRecord(path`/catalog/products/${id}`));

export const detectOperator = async (phone: string) =>
  toOperator(recordIn((await get('/inquiry/operator', { phone })).data));
export const inquiryPLN = (customerNumber: string) => inquire('pln', { customerNumber });
export const inquiryPLNPostpaid = (customerNumber: string, productCode: string) =>
  inquire('pln-postpaid', { customerNumber, productCode });
export const inquiryPDAM = (customerNumber: string, productCode: string) =>
  inquire('pdam', { customerNumber, productCode });
/** For a number of months. */
export const inquiryBPJS = (customerNumber: string, productCode: string, period: number) =>
  inquire('bpjs', { customerNumber, productCode, period });

export async function inquiryGameUsername(customerNumber: string, productCode: string, serverId?: string) {
  const { data } = await post('/inquiry/game-username', { customerNumber, productCode, serverId });
  return recordIn(data);
}

/** Gives the id of the new transaction. */
export const createTransaction = (body: Purchase) =>
  pay('/transactions', body, ({ data }) => textOf(recordIn(data).id));
export const getTransactions = (query: PageQuery & { scope: 'mine' }) => getPage('/transactions', query, toTransaction);
/** What the service leaves out stays as it was `known`; nothing where nothing is. */
export async function getTransactionDetail(id: PpobTransaction['id'], known?: PpobTransaction) {
  const { data } = await get(path`/transactions/${id}`);
  return isRecord(data) ? toTransaction({ id, ...known, ...data }) : known;
}
/** Has the service ask again how far the purchase is, and gives its status. */
export async function refreshTransactionStatus(id: PpobTransaction['id']) {
  const { data } = await post(path`/transactions/${id}/refresh-status`);
  return textOf(recordIn(data).status);
}
