import { ApiRequest } from './ApiRequest';

/** Made without a base: callers pass the whole `url`. */
export const requestTable = {
  integratedLogin: ApiRequest.post(),
  getSaldo: ApiRequest.get(),
  getShu: ApiRequest.get(),
  getLoan: ApiRequest.get(),
};
