/*
 * Assembles the settings of the outside services in a production and a test kind, plus the
 * defaults common to both. `index.ts` starts from the production layer and merges the test layer
 * over it on a move to a host that is not a production one.
 */
import { buildSettings } from './build_settings';

const { domains, serviceKeys, singular, stripeImage } = buildSettings;

/**
 * Both kinds have the same members, because a layer merged over another can replace only what it
 * names itself.
 */
function getServiceLayer(kind: 'production' | 'test') {
  const keys = serviceKeys[kind];
  const isProduction = kind === 'production';
  return {
    stripe: { key: keys.stripe, image: stripeImage },
    branch: { key: keys.branch },
    amplitude: { key: keys.amplitude },
    logRocket: { key: keys.logRocket },
    socure: { key: keys.socure },
    singular,
    devSettings: {
      defaultUseMiniTestCDN: false,
      defaultUseCodePushStagingEnvironment: false,
      defaultEnableCodepush: isProduction,
      defaultEnableForceUpdate: isProduction,
      overrideFeatureFlag: {} as Record<string, boolean>,
    },
  };
}

export const PRODUCTION_SERVICES = getServiceLayer('production');
export const TEST_SERVICES = getServiceLayer('test');

/**
 * `app` holds just the part that does not depend on the host; the environment's addresses are
 * merged into the same member.
 */
export const SHARED_DEFAULTS = {
  app: { cookie_domain: '.localhost', asset_url: buildSettings.assetUrl },
  api: { members: '/api/space/<space_id>/space_users' },
  userSetting: { idleTime: 300 },
  merch: { url: `https://merch.${domains.app}` },
  googlePlaces: buildSettings.googlePlaces,
  intercom: { appId: buildSettings.intercomAppId },
};
