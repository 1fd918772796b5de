import type { RequestOptions } from './ApiRequest';
import { requestTable } from './requestTable';

/** Fails with the server's error body or the client's own failure, unchanged. */
export const integratedLogin = async (options: RequestOptions) => ({
  data: await requestTable.integratedLogin(options),
  success: true as const,
});

/** Any failure becomes an error with the failure's message. */
const wrapped = (send: (options: RequestOptions) => Promise<unknown>) => async (options: RequestOptions) => {
  try {
    return { data: await send(options), success: true as const };
  } catch (failure) {
    throw new Error((failure as { message?: string }).message ?? '');
  }
};

export const getSaldo = wrapped(requestTable.getSaldo);
export const getShu = wrapped(requestTable.getShu);
export const getLoan = wrapped(requestTable.getLoan);
/** Always fails: the table knows no such request. */
export const getGainLoss = wrapped(() => Promise.reject(new Error('Laporan gain and loss belum tersedia')));
