/**
 * `https://host/path` becomes `<gateway>/https/host/path`. The gateway is the practice site's address, set only in builds
 * for it: a production build changes nothing and holds no trace of this setting.
 */
export function throughGateway(url: string) {
  const gateway = process.env.EXPO_PUBLIC_GATEWAY;
  if (!gateway) return url;
  const root = gateway.startsWith('/') ? location.origin + gateway : gateway;
  return url.replace(/^(https?):\/\//, `${root}/$1/`);
}
