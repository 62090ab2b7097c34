import { getPageHost } from '@/platform/page';
import { mergeInto } from '@/utils/merge_into';
import { buildSettings } from './build_settings';
import { getEnvironmentLayer, isProductionHost } from './endpoints';
import { PRODUCTION_SERVICES, SHARED_DEFAULTS, TEST_SERVICES } from './services';

export { getAppStoreUrl } from './app_store';
export { buildSettings } from './build_settings';
export { getQaApiUrl, SWITCHABLE_HOSTS, VALID_HOSTS } from './endpoints';
export * from './outside_links';

export const USE_REMOTE_DATA_ON_WEB_LOCAL_HOST_BUILDS = false;

type EnvironmentLayer = ReturnType<typeof getEnvironmentLayer>;

/** Where the platform's servers are and which keys the outside services get. */
export type EnvironmentConfig = typeof PRODUCTION_SERVICES &
  Omit<typeof SHARED_DEFAULTS, 'app'> &
  Omit<EnvironmentLayer, 'app'> & { app: EnvironmentLayer['app'] & typeof SHARED_DEFAULTS.app };

/** The bundler's own page, from which the phone build is served while it is developed. */
const BUNDLER_HOST = 'localhost:8081';

function getStartHost(): string {
  if (buildSettings.environment) return buildSettings.environment;
  const pageHost = getPageHost();
  if (!pageHost || pageHost === BUNDLER_HOST) return buildSettings.domains.app;
  return pageHost.replace(/:\d+$/, '');
}

function buildConfig(host: string): EnvironmentConfig {
  const record = {};
  mergeInto(record, getEnvironmentLayer(host), SHARED_DEFAULTS, PRODUCTION_SERVICES);
  return record as EnvironmentConfig;
}

/** Read it at every use and keep no copies: `overrideEnvironment` changes this very record. */
const config = buildConfig(getStartHost());

export const isProductionEnvironment = (host: string = config.app.environment) =>
  isProductionHost(host);

export function overrideEnvironment(host: string): void {
  console.log(`Overriding environment to: ${host}`);
  const environment = getEnvironmentLayer(host);
  const layers = isProductionHost(host)
    ? [environment]
    : [TEST_SERVICES, SHARED_DEFAULTS, environment];
  mergeInto(config, ...layers);
}

export default config;
