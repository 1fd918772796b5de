import { failureText } from '@/utils/failure';
import { maskBody, maskUrl } from '@/utils/maskSensitive';
import { createHttpClient, RequestFailure } from './http';
import { initRequestLogging } from './networkLogging';

export type RequestOptions = {
  /** The whole address. With it `path` and `params` are not used. */
  url?: string;
  path?: string;
  params?: Record<string, string | number | boolean>;
  type?: 'form-data';
  headers?: Record<string, string>;
  body?: unknown;
  signal?: AbortSignal;
};

type Method = 'GET' | 'PUT' | 'POST' | 'DELETE' | 'PATCH';

const client = createHttpClient({ timeout: 30_000 });
initRequestLogging(client);

/** Nothing is encoded: callers rely on that. */
const resolveParams = (params: NonNullable<RequestOptions['params']>) =>
  Object.entries(params)
    .map(([key, value]) => `${key}=${value}`)
    .join('&');

/** Resolves to the reply's body, and fails with the server's own error body where it sent one. */
async function request(
  method: Method,
  base = '',
  { url, path, params, type, headers, body, signal }: RequestOptions = {},
) {
  const address = url || base + (path ? `/${path}` : '') + (params ? `?${resolveParams(params)}` : '');
  const contentType = type === 'form-data' ? 'multipart/form-data' : 'application/json';
  const shownAddress = maskUrl(address);
  console.log('API-REQUEST:', shownAddress, { method, body: maskBody(body) });
  try {
    const reply = await client.request({
      url: address,
      method,
      headers: { 'content-type': contentType, ...headers },
      data: body || undefined,
      signal,
    });
    console.log('API-RESPONSE:', shownAddress, maskBody(reply.data) ?? reply.status);
    return reply.data || { status: reply.status, headers: reply.headers, data: reply.data };
  } catch (failure) {
    const reply = failure instanceof RequestFailure ? failure.data : undefined;
    console.log('API-RESPONSE:', shownAddress, maskBody(reply) ?? failureText(failure));
    throw reply || failure;
  }
}

const maker = (method: Method) => (base?: string) => (options?: RequestOptions) => request(method, base, options);

/** Requests beside the global client, with a client of their own. */
export const ApiRequest = {
  get: maker('GET'),
  put: maker('PUT'),
  post: maker('POST'),
  delete: maker('DELETE'),
  patch: maker('PATCH'),
  resolveParams,
  request,
};
