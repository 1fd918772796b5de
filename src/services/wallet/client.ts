import type { AxiosRequestConfig } from 'axios';
import { create } from 'zustand';
import { settings } from '@/config/settings';
import { type Reply, recordIn, recordsOf } from '@/utils/reply';
import { createHttpClient, isWebPage, RequestFailure, wasSent } from '../http';
import { attachApiLogger } from '../networkLogging';

const { root, clientId } = settings.wallet;
export const walletRoot = `${root}/ppob-service`;
export const clientHeaders = { 'x-client-id': clientId };
export const TIMEOUT = 30_000;

type Caller = { userId?: string; organizationId?: string };

/** The organisation whose history is looked at, if that isn't the user's own for once. */
type Visit = { visitedId?: string };

/** Who the service takes the user for. It outlives the sign-out: nothing is asked before the wallet's home page has set it anew. */
const useCaller = create<Caller & Visit>(() => ({}));

/** Without the member `organizationId`, the organisation stays as it is. */
export const setPpobAuth = ({ userId, ...organization }: Caller) => useCaller.setState({ userId, ...organization });

const organizationOf = ({ visitedId, organizationId }: Caller & Visit) => visitedId || organizationId || undefined;

/** Whose wallet the next request is about. */
export const getOrganizationId = () => organizationOf(useCaller.getState());
export const useOrganizationId = () => useCaller(organizationOf);
/** The same for a form, which keeps its entries while the history of another organisation lies over it. */
export const useOwnOrganizationId = () => useCaller(({ organizationId }) => organizationId);
export const visitOrganization = (visitedId?: string) => useCaller.setState({ visitedId });
export const setOrganizationId = (organizationId?: string) => useCaller.setState({ organizationId });
export const setUserId = (userId?: string) => setPpobAuth({ userId });

/** With it, no amount, customer number or token gets into the diagnostic log. */
const client = createHttpClient({ baseURL: `${walletRoot}/ppob/share`, timeout: TIMEOUT, headers: clientHeaders });
client.interceptors.request.use((config) => {
  const organizationId = getOrganizationId();
  config.headers.set('x-user-id', useCaller.getState().userId ?? '');
  if (organizationId) config.headers.set('x-organization-id', organizationId);
  return config;
});
attachApiLogger(client, 'ppob');

/** What has no value is left out of queries and bodies. */
type Fields = Record<string, unknown>;

async function request(config: AxiosRequestConfig) {
  const { data } = await client.request<unknown>(config);
  return recordIn(data);
}

export const get = (url: string, params?: Fields) => request({ url, params });
export const post = (url: string, body?: Fields) => request({ method: 'post', url, data: body });

/** The record in the `data` of a reply, or an empty one. */
export const getRecord = async (url: string) => recordIn((await get(url)).data);

export type PageQuery = { page: number; perPage: number };

/** One page of a list, counted from 1. Without a word on how many there are, it is the only one. */
export async function getPage<Item>(url: string, query: PageQuery & Fields, read: (item: Reply) => Item) {
  const { data, meta } = await get(url, query);
  return { items: recordsOf(data).map(read), hasMore: query.page < Number(recordIn(meta).totalPage ?? 1) };
}

const inDoubt = ({ message = '', code, status, data }: Partial<RequestFailure> = {}) =>
  new RequestFailure(message, code, status, data, true);

/**
 * What has become of a payment. Only the service itself can refuse it: a web page in the place of its answer comes from somewhere
 * on the way, and a reply without what it has to bring leaves open what has happened.
 */
export async function settle<Result = unknown>(
  payment: Promise<Reply>,
  read?: (reply: Reply) => Result | undefined,
): Promise<Result> {
  const reply = await payment.catch((failure) => {
    if (!(failure instanceof RequestFailure)) throw failure;
    const { status, data } = failure;
    if (status === 502 || status === 504) throw inDoubt(failure); // a gateway's, whoever words them
    const isAnswered = status !== undefined && !isWebPage(data);
    throw !isAnswered && wasSent(failure) ? inDoubt(failure) : failure;
  });
  const result = read?.(reply);
  if (read && !result) throw inDoubt();
  return result as Result;
}

/** Sends what moves money. `read` finds what the reply has to bring. */
export const pay = <Result = unknown>(url: string, body: Fields, read?: (reply: Reply) => Result | undefined) =>
  settle(post(url, body), read);
