import { siteHost } from '@/config/site';
import { http } from './http';

/** Tells which site has failed, for whoever asks several. */
class SiteServiceError extends Error {
  override name = 'SiteServiceError';
  constructor(
    /** As the HTTP client gave it. */
    readonly error: unknown,
    /** What was asked: the public domain of a site, mostly. */
    readonly type: string,
  ) {
    super(error instanceof Error ? error.message : String(error));
  }
}

type Options = Parameters<typeof http.get>[1];

/** The body of what a server answers. */
export async function askServer(url: string, type: string, options?: Options) {
  try {
    return (await http.get(url, options)).data as unknown;
  } catch (failure) {
    throw new SiteServiceError(failure, type);
  }
}

/** The same of a service that every site has for itself. */
export const askSite = async (
  service: Parameters<typeof siteHost>[0],
  publicName: string,
  route: string,
  options?: Options,
) => askServer(siteHost(service, publicName) + route, publicName, options);
