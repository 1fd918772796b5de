import { siteHost } from '@/config/site';
import { http } from './http';

/** Tells which site has failed, for whoever asks several. */
class SiteServiceError extends Error {
  override name = 'SiteServiceError';
  constructor(
    /** As the HTTP client gave it. */
    readonly error: unknown,
    /** The public domain of the site. */
    readonly type: string,
  ) {
    super(error instanceof Error ? error.message : String(error));
  }
}

/** The body of what one site's own service answers. */
export async function askSite(
  service: Parameters<typeof siteHost>[0],
  publicName: string,
  route: string,
  options: Parameters<typeof http.get>[1] = {},
) {
  try {
    return (await http.get(siteHost(service, publicName) + route, options)).data as unknown;
  } catch (failure) {
    throw new SiteServiceError(failure, publicName);
  }
}
