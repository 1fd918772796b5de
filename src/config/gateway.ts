/** The practice site's address. Set only in builds for it: a production build holds no trace of this setting. */
export const gateway = process.env.EXPO_PUBLIC_GATEWAY;

/** `https://host/path` becomes `<gateway>/https/host/path`; without a gateway nothing changes. */
export function throughGateway(url: string) {
  if (!gateway) return url;
  const root = gateway.startsWith('/') ? location.origin + gateway : gateway;
  return url.replace(/^(https?):\/\//, `${root}/$1/`);
}
