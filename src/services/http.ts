import axios, {
  type AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type CreateAxiosDefaults,
  type InternalAxiosRequestConfig,
} from 'axios';
import { throughGateway } from '@/config/gateway';
import { maskUrl } from '@/utils/maskSensitive';
import { awaitSilence } from '@/utils/silence';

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
    /** The server may have done what was asked: nobody knows. */
    readonly mayHaveArrived = false,
  ) {
    super(message);
  }
}

export const IN_DOUBT = 'Permintaan ini mungkin sudah tercatat. Periksa riwayat sebelum mengirim lagi.';

/** Whether nobody knows if the server has done what it was asked. */
export const isInDoubt = (failure: unknown): failure is RequestFailure =>
  failure instanceof RequestFailure && failure.mayHaveArrived;

/** A failure as it is told to whoever has sent something: trying again could do the same thing twice. */
export function afterSending(failure: unknown) {
  if (!isInDoubt(failure)) return failure;
  const { message, code, status, data } = failure;
  return new RequestFailure(message.replace(/Coba lagi.*/, IN_DOUBT), code, status, data, true);
}

const NO_SERVER = 'Jaringan ini menjawab dengan halaman web, bukan server. Masuk ke jaringannya lewat browser.';

/** The requests behind failures, for the diagnostic log alone. */
const requests = new WeakMap<object, InternalAxiosRequestConfig>();
export const requestBehind = (failure: unknown) => requests.get(failure as object);

/** "" where a server says nothing to the user. */
function wordsOf(data: unknown) {
  const { message } = (data ?? {}) as { message?: unknown };
  return typeof message === 'string' ? maskUrl(message) : ''; // some servers repeat the address
}

/** Whether the same request would be refused again, other than after a time-out (408) or too many requests (429). */
const isRefusal = (status: number) => status >= 400 && status < 500 && status !== 408 && status !== 429;

function describe(code: string | undefined, status: number | undefined, hasGoneOut: boolean, fallback: string) {
  if (status === 401) return 'Permintaan ditolak server (401). Silakan masuk kembali.';
  if (status !== undefined && isRefusal(status)) return `Permintaan ditolak server (${status}).`;
  if (status !== undefined) return `Server sedang bermasalah (${status}). Coba lagi nanti.`;
  if (code === 'ECONNABORTED' || hasGoneOut) return 'Server tidak menjawab. Coba lagi.';
  if (code === 'ERR_NETWORK') return 'Tidak dapat terhubung ke server. Periksa jaringan Anda.';
  return fallback;
}

/** When each request left. */
const departures = new WeakMap<object, number>();

/** Requests whose body has gone out to its end. */
const sent = new WeakSet<object>();

/** Whether the server has been given all of the request behind a failure, as far as this side can tell. */
export const wasSent = (failure: object) => sent.has(requestBehind(failure) ?? {});

/** In a browser the listener alone has the server asked for permission first, as bodies do anyway. */
function noteWhenSent(config: InternalAxiosRequestConfig) {
  const { onUploadProgress } = config;
  config.onUploadProgress = (event) => {
    if (event.total && event.loaded >= event.total) sent.add(config);
    onUploadProgress?.(event);
  };
}

/** Each upload with its wait for more of it to go out. */
const uploads = new WeakMap<object, ReturnType<typeof awaitSilence>>();

const isUpload = ({ data, headers }: InternalAxiosRequestConfig) =>
  data instanceof FormData || String(headers['Content-Type']).startsWith('multipart/');

/** What a phone calls sent may still wait in its own buffer, which holds about so many bytes. */
const PHONE_BUFFER = 512 * 1024;

/** How long that takes to go out at 2 KB a second. Nothing tells of it. */
const timeToLeave = (bytes: number) => (Math.min(bytes, PHONE_BUFFER) / 2048) * 1000;

/** A photo takes its time on one bar of signal: only while nothing of it goes out does the clock run. */
function endWhenStalled(config: InternalAxiosRequestConfig) {
  const { timeout = 0, signal, onUploadProgress } = config;
  const stop = new AbortController();
  signal?.addEventListener?.('abort', () => stop.abort());
  if (signal?.aborted) stop.abort();
  const wait = awaitSilence(timeout, () => stop.abort());
  uploads.set(config, wait);
  config.timeout = 0;
  config.signal = stop.signal;
  config.onUploadProgress = (event) => {
    wait.hear(sent.has(config) ? timeToLeave(event.loaded) : 0);
    onUploadProgress?.(event);
  };
}

/** Android reports a time-out as a lost connection. */
function codeOf({ code, config }: AxiosError) {
  if (!config) return code;
  const { timeout } = config;
  const hasTimedOut = timeout && performance.now() - (departures.get(config) ?? Number.POSITIVE_INFINITY) >= timeout;
  return uploads.get(config)?.isOver || (hasTimedOut && code === 'ERR_NETWORK') ? 'ECONNABORTED' : code;
}

function fail(failure: RequestFailure, config?: InternalAxiosRequestConfig): never {
  if (config) requests.set(failure, config);
  throw failure;
}

/** What a gateway says in the place of a server, which may have done what was asked. */
const isFromGateway = (status?: number) => [502, 503, 504].includes(status ?? 0);

function toFailure(error: unknown): never {
  if (!axios.isAxiosError(error)) throw error;
  const { response, config } = error;
  if (config) uploads.get(config)?.stop();
  const code = codeOf(error);
  const { status, data } = response ?? {};
  const words = wordsOf(data);
  const isUnanswered = !response && config !== undefined && code !== 'ERR_CANCELED';
  const hasGoneOut = isUnanswered && (config.data ? sent.has(config) : code === 'ECONNABORTED');
  const text = words || describe(code, status, hasGoneOut, error.message);
  const mayHaveArrived = hasGoneOut || (isFromGateway(status) && !words);
  return fail(new RequestFailure(text, code, status, data, mayHaveArrived), config);
}

/** The sign-in page of a Wi-Fi hotspot comes with status 200, in place of every server's answer. Some begin with a script. */
export const isWebPage = (body: unknown) => typeof body === 'string' && /^\s*</.test(body);

function refuseWebPage(response: AxiosResponse) {
  uploads.get(response.config)?.stop();
  const { data, status, config } = response;
  // Whoever takes every status gets the page of an overloaded server here, too, and what a gateway says in its place.
  if (!isWebPage(data) && !(isFromGateway(status) && typeof data === 'string')) return response;
  const text = status < 400 ? NO_SERVER : describe(undefined, status, false, '');
  return fail(new RequestFailure(text, 'ERR_NETWORK', undefined, undefined, isFromGateway(status)), config);
}

/** Every HTTP client of the application is made here. Whoever gives no time-out gets that of a minute. */
export function createHttpClient(defaults?: CreateAxiosDefaults): AxiosInstance {
  // Otherwise a browser looks for a cookie, which no server here knows, before it sends a request.
  const client = axios.create({ timeout: 60_000, withXSRFToken: false, ...defaults });
  client.interceptors.request.use((config) => {
    // A relative address without a base would ask the page's own server.
    if (!/^https?:/.test(config.baseURL ?? '') && !/^https?:/.test(config.url ?? ''))
      throw new RequestFailure('Site belum dipilih');
    if (config.baseURL) config.baseURL = throughGateway(config.baseURL);
    if (config.url) config.url = throughGateway(config.url);
    departures.set(config, performance.now());
    if (isUpload(config)) endWhenStalled(config);
    if (config.data) noteWhenSent(config);
    return config;
  });
  client.interceptors.response.use(refuseWebPage, toFailure);
  return client;
}

/** The application's global client. Its base is the API of the chosen site and network; absolute addresses ignore it. */
export const http = createHttpClient();

/** For servers that get whole addresses and no entry in the diagnostic log. */
export const plainHttp = createHttpClient();
