import type { AxiosInstance, InternalAxiosRequestConfig } from 'axios';
import { Logger } from '@/utils/Logger';
import { maskSensitive, maskUrl } from '@/utils/maskSensitive';
import { requestBehind } from './http';

/** Addresses as the caller gave them: the gateway changes them later. */
const addresses = new WeakMap<object, string>();
const addressOf = (config: InternalAxiosRequestConfig) => addresses.get(config) ?? maskUrl(config.url ?? '');

function parsedBody(body: unknown) {
  if (body === undefined || body === null) return undefined;
  if (typeof body !== 'string') return isRecordOrList(body) ? maskSensitive(body) : '[unparseable body]';
  try {
    return maskSensitive(JSON.parse(body));
  } catch {
    return '[unparseable body]';
  }
}

const isRecordOrList = (body: unknown) =>
  Array.isArray(body) || Object.getPrototypeOf(body) === Object.prototype || Object.getPrototypeOf(body) === null;

/** Writes every request, reply and failure of a client to the diagnostic log, without delaying or changing any. */
export function initRequestLogging(client: AxiosInstance) {
  client.interceptors.request.use((config) => {
    const url = maskUrl(config.url ?? '');
    const method = (config.method ?? 'get').toLowerCase();
    addresses.set(config, url);
    void Logger.info('NETWORK', `${method.toUpperCase()} ${url}`, { url, method, body: parsedBody(config.data) });
    return config;
  });
  client.interceptors.response.use(
    (response) => {
      const url = addressOf(response.config);
      void Logger.info('NETWORK', `${response.status} ${url}`, { url, status: response.status, body: response.data });
      return response;
    },
    (failure) => {
      const config = requestBehind(failure);
      if (config) {
        const url = addressOf(config);
        void Logger.error('NETWORK', `ERROR ${url}`, {
          url,
          method: (config.method ?? 'get').toUpperCase(),
          status: failure.status,
          requestBody: parsedBody(config.data),
          responseBody: failure.data,
          message: failure.message,
        });
      }
      throw failure;
    },
  );
}

/** Adds handlers that hand everything on unchanged: the place to watch one client's calls in development. */
export function attachApiLogger(client: AxiosInstance, _tag: string) {
  client.interceptors.request.use((config) => config);
  client.interceptors.response.use((response) => response);
}
