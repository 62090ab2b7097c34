/*
 * Gathers what the rest of the app may use of the iap state, and registers its selectors with the
 * store as a side effect of being imported.
 */
import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export { type BoughtItem, buyOnce, type Purchase, RANDOM_MASCOT } from './buy_once';
export {
  claimGift,
  purchaseGiftForLeague,
  purchaseGiftForUser,
  purchaseItemWithCookies,
  useItem,
  // For views: the lint and the compiler take a function called `use…` for a hook.
  useItem as openItem,
} from './changes';
export { giveOnce } from './give_once';
export { getItemTypes, getMyItems } from './lists';
export * from './selectors';
export {
  getFeaturedMascots,
  getMascotRotationTimer,
  getRotationItems,
  rotateItems,
  setFeaturedMascotsTimer,
  setMascotRotationTimerOfLastVisit,
} from './shop';
export { iapSocketEvents, onItemOpenedReceived } from './socket_events';

export const MASCOT_RARITY_TYPES = {
  COMMON: 'common',
  UNCOMMON: 'uncommon',
  RARE: 'rare',
  EPIC: 'epic',
  LEGENDARY: 'legendary',
} as const;

// The whole module is handed over, so a selector added there is registered without a change here.
registerSelectors(selectors);
