import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './changes';
export { getItemTypes, getMyItems } from './lists';
export type { IapState } from './reducer';
export * from './selectors';
export * from './shop';
export * from './socket_events';

export const MASCOT_RARITY_TYPES = {
  COMMON: 'common',
  UNCOMMON: 'uncommon',
  RARE: 'rare',
  EPIC: 'epic',
  LEGENDARY: 'legendary',
} as const;

registerSelectors(selectors);
