import { buildSettings } from './build_settings';

const { domains, recaptchaSiteKeys } = buildSettings;

const PRODUCTION_HOSTS = [domains.app, domains.mainWeb];

const QA_HOSTS = ['qa1', 'qa2', 'qa3', 'qa4'].map((name) => `${name}.${domains.staging}`);

const UPGRADE_HOST = `infra-upgrade.${domains.staging}`;

/** The environments, each named by its host. */
export const VALID_HOSTS: ReadonlySet<string> = new Set([
  ...QA_HOSTS,
  UPGRADE_HOST,
  domains.developer,
  domains.staging,
  'localhost',
  ...PRODUCTION_HOSTS,
]);

/** What the developer screen offers: also the way back to where this build starts. */
export const SWITCHABLE_HOSTS = [
  ...new Set([domains.app, domains.staging, ...QA_HOSTS, UPGRADE_HOST, buildSettings.environment]),
].filter((host) => host !== undefined);

export const isProductionHost = (host: string) => PRODUCTION_HOSTS.includes(host);

export interface Endpoints {
  /** The environment's host name. */
  environment: string;
  invite_url: string;
  base_url: string;
  base_api_url: string;
  socket_url: string;
  presence_socket_url: string;
}

const LOCAL_ENDPOINTS = {
  invite_url: 'http://localhost:4000/i',
  base_url: 'http://localhost:4000',
  base_api_url: 'http://localhost:4000',
  socket_url: 'http://localhost:4100/socket',
  presence_socket_url: 'http://localhost:4101/socket',
};

function getEndpoints(host: string): Endpoints {
  if (host === 'localhost' || buildSettings.areAllEnvironmentsLocal) {
    return { ...LOCAL_ENDPOINTS, environment: host };
  }
  // The certificate of the QA hosts covers one level of names only.
  const separator = host.includes('qa') ? '-' : '.';
  return {
    environment: host,
    invite_url: `https://${host === domains.app ? domains.mainWeb : host}/i`,
    base_url: `https://${host}`,
    base_api_url: `https://api${separator}${host}`,
    socket_url: `https://gateway${separator}${host}/socket`,
    presence_socket_url: `https://presence${separator}${host}/socket`,
  };
}

function getCaptchaSettings(host: string) {
  const [firstKey, secondKey] = recaptchaSiteKeys[isProductionHost(host) ? 'production' : 'test'];
  return {
    domain: `https://${host === 'localhost' ? domains.staging : host}`,
    scriptUrl: buildSettings.recaptchaScriptUrl,
    getSiteKey: (kind = 1) => (kind === 2 ? secondKey : firstKey),
  };
}

/** The part of the configuration that differs from one environment to the next. */
export const getEnvironmentLayer = (host: string) => ({
  app: getEndpoints(host),
  recaptcha: getCaptchaSettings(host),
});

/** The API of the first QA environment, whichever environment the app is in. */
export const getQaApiUrl = () => getEndpoints(QA_HOSTS[0]).base_api_url;
