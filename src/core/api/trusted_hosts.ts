import config, { buildSettings } from '@/core/config';
import { getPageHost, getPageProtocol } from '@/platform/page';

const LOCAL_API_HOST = 'localhost:4000';

const TRUSTED_DOMAINS = Object.values(buildSettings.domains);

/** Where an address without a host leads: to the page's own host, or on phones to the API. */
function getHomeAddress(): string {
  const pageHost = getPageHost();
  return pageHost ? `${getPageProtocol()}//${pageHost}` : config.app.base_api_url;
}

/**
 * Whether a request goes to the platform and may carry the session token. The address is resolved
 * first, as the device will resolve it: "//other.host/x" names no scheme and yet another host.
 */
export function isPlatformAddress(address: string): boolean {
  let target: URL;
  const home = getHomeAddress();
  try {
    target = new URL(address, home);
  } catch {
    return false;
  }
  const ownHosts = [LOCAL_API_HOST, new URL(home).host, new URL(config.app.base_api_url).host];
  return (
    /^https?:$/.test(target.protocol) &&
    (ownHosts.includes(target.host) ||
      TRUSTED_DOMAINS.some(
        (domain) => target.hostname === domain || target.hostname.endsWith(`.${domain}`),
      ))
  );
}
