/*
 * Checks how a feature's switches, the app version and a local override combine, and when the paid
 * picks are hidden. Each table row is one case, run against a state with only the slices that the
 * function reads.
 */
import type { RootState } from '@/core/store';
import { isDisableDfs, isFeatureEnabled } from '.';
import type { AppInfo } from './types';

// Jest lifts this above the imports, so the selectors already load the replaced module. The
// replacement has these two functions and no others.
jest.mock('@/platform/device_info', () => ({
  // The version that all the switches below are compared with.
  getAppVersion: () => '2.3.1',
  // With the lite build ruled out, the picks depend on the exclusion and the preference alone.
  isLiteBuild: () => false,
}));

const ask = (appInfo: AppInfo, { override = false, isFlipped = false } = {}) =>
  isFeatureEnabled('x', isFlipped, {
    debug: { overrideFeatureFlag: { x: override } },
    preference: { appInfo },
  } as unknown as RootState);

// A version in `enable_feature` must be exceeded, so "2.3.1" isn't enough for app 2.3.1. The parts
// compare as numbers: 2.10.0 is later than 2.3.1, although it sorts earlier as text.
it.each<[string, AppInfo, object, boolean]>([
  ['listed nowhere', {}, {}, true],
  ['listed nowhere, where that means off', {}, { isFlipped: true }, false],
  [
    'not disabled and not enabled',
    { disable_feature: { x: false }, enable_feature: { x: false } },
    {},
    true,
  ],
  ['enabled after an older version', { enable_feature: { x: '2.3.0' } }, {}, true],
  ['enabled after this version', { enable_feature: { x: '2.3.1' } }, {}, false],
  ['enabled after a version with more digits', { enable_feature: { x: '2.10.0' } }, {}, false],
  ['disabled up to an older version', { disable_feature: { x: '2.3.0' } }, {}, true],
  ['disabled, but overridden here', { disable_feature: { x: true } }, { override: true }, true],
])('a feature that is %s', (_, appInfo, options, isEnabled) => {
  expect(ask(appInfo, options)).toBe(isEnabled);
});

// An exclusion with no `expiration` is still running, while an `expiration` of 1 is long past.
it.each<[string, object, string | undefined, boolean]>([
  ['by default', {}, undefined, false],
  ['when switched off', {}, 'off', true],
  ['during an exclusion without end', { self_exclusion: { created: 1 } }, 'on', true],
  ['after an exclusion', { self_exclusion: { expiration: 1 } }, 'on', false],
])('hides the picks %s', (_, metadata, showPicksTab, isHidden) => {
  // The key joins the user id "1" and the preference's name, as the selector does. With no entry
  // the tab counts as "on".
  const preferencesMap = showPicksTab ? { '1_show_picks_tab': { value: showPicksTab } } : {};
  const state = { auth: { user: { user_id: '1', metadata } }, localData: { preferencesMap } };
  expect(isDisableDfs(state as unknown as RootState)).toBe(isHidden);
});
