import axios, {
  type AxiosError,
  type AxiosInstance,
  type CreateAxiosDefaults,
  type InternalAxiosRequestConfig,
} from 'axios';
import { throughGateway } from '@/config/gateway';
import { maskUrl } from '@/utils/maskSensitive';

/** A request that brought no success. It holds nothing of what was sent, so that printing it leaks nothing. */
export class RequestFailure extends Error {
  override name = 'RequestFailure';
  constructor(
    message: string,
    /** "ERR_NETWORK" without a connection, "ECONNABORTED" after a time-out, "ERR_CANCELED" when cancelled. */
    readonly code?: string,
    readonly status?: number,
    /** The body of the server's reply. */
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** The requests behind failures, for the diagnostic log alone. */
const requests = new WeakMap<object, InternalAxiosRequestConfig>();
export const requestBehind = (failure: unknown) => requests.get(failure as object);

function describe(code: string | undefined, status: number | undefined, data: unknown, fallback: string) {
  const { message } = (data ?? {}) as { message?: unknown };
  if (typeof message === 'string' && message) return maskUrl(message); // some servers repeat the address
  if (status !== undefined) return `Server sedang bermasalah (${status}). Coba lagi nanti.`;
  if (code === 'ECONNABORTED') return 'Server tidak menjawab. Coba lagi.';
  if (code === 'ERR_NETWORK') return 'Tidak dapat terhubung ke server. Periksa jaringan Anda.';
  return fallback;
}

/** When each request left. */
const departures = new WeakMap<object, number>();

/** Android reports a time-out as a lost connection. */
function codeOf({ code, config }: AxiosError) {
  const timeout = config?.timeout;
  const hasTimedOut = timeout && performance.now() - (departures.get(config) ?? Number.POSITIVE_INFINITY) >= timeout;
  return hasTimedOut && code === 'ERR_NETWORK' ? 'ECONNABORTED' : code;
}

function toFailure(error: unknown): never {
  if (!axios.isAxiosError(error)) throw error;
  const { response, config } = error;
  const code = codeOf(error);
  const text = describe(code, response?.status, response?.data, error.message);
  const failure = new RequestFailure(text, code, response?.status, response?.data);
  if (config) requests.set(failure, config);
  throw failure;
}

/** Every HTTP client of the application is made here. */
export function createHttpClient(defaults?: CreateAxiosDefaults): AxiosInstance {
  const client = axios.create(defaults);
  client.interceptors.request.use((config) => {
    // A relative address without a base would ask the page's own server.
    if (!/^https?:/.test(config.baseURL ?? '') && !/^https?:/.test(config.url ?? ''))
      throw new RequestFailure('Site belum dipilih');
    if (config.baseURL) config.baseURL = throughGateway(config.baseURL);
    if (config.url) config.url = throughGateway(config.url);
    departures.set(config, performance.now());
    return config;
  });
  client.interceptors.response.use(undefined, toFailure);
  return client;
}

/** The application's global client. Its base is the API of the chosen site and network; absolute addresses ignore it. */
export const http = createHttpClient();

/** For servers that get whole addresses and no entry in the diagnostic log. */
export const plainHttp = createHttpClient();
