import type { AxiosInstance, InternalAxiosRequestConfig } from 'axios';
import { Logger } from '@/utils/Logger';
import { maskBody, maskUrl } from '@/utils/maskSensitive';
import { requestBehind } from './http';

/** Addresses as the caller gave them: the gateway changes them later. */
const addresses = new WeakMap<object, string>();
const addressOf = (config: InternalAxiosRequestConfig) => addresses.get(config) ?? maskUrl(config.url ?? '');

/** Writes every request, reply and failure of a client to the diagnostic log, without delaying or changing any. */
export function initRequestLogging(client: AxiosInstance) {
  client.interceptors.request.use((config) => {
    const url = maskUrl(config.url ?? '');
    const method = (config.method ?? 'get').toLowerCase();
    addresses.set(config, url);
    void Logger.info('NETWORK', `${method.toUpperCase()} ${url}`, { url, method, body: maskBody(config.data) });
    return config;
  });
  client.interceptors.response.use(
    (response) => {
      const url = addressOf(response.config);
      void Logger.info('NETWORK', `${response.status} ${url}`, {
        url,
        status: response.status,
        body: maskBody(response.data),
      });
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
          requestBody: maskBody(config.data),
          responseBody: maskBody(failure.data),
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
