import { getStoreState } from '@/core/store';
import { isDisableDfs, isFeatureEnabled } from '@/state/preference';

/** The daily drafts go by two names. */
const BUNDLE_NAMES: Partial<Record<string, string>> = { dailyDrafts: 'daily_drafts' };

const PAID_BUNDLES = ['daily_drafts'];

/** Whether a mini, or a part of the app that comes on demand, may load: the server can switch each off. */
export function isBundleEnabled(name: string, state = getStoreState()): boolean {
  const bundle = BUNDLE_NAMES[name] ?? name;
  if ('hasError' in state || !isFeatureEnabled(`async_bundle_${bundle}`, false, state))
    return false;
  return !(PAID_BUNDLES.includes(bundle) && isDisableDfs(state));
}
