import { createSelector } from 'reselect';
import { type RootState, registerSelectors, storeAction } from '@/core/store';
import type { Sticker } from './reducer';

export type { Sticker };

export const addRecentSticker = (data: Sticker) =>
  storeAction({ type: 'sticker/ADD_RECENT_STICKER', data });

export const getRecentStickers = createSelector(
  (state: RootState) => state.sticker.recent,
  (state: RootState) => state.sticker.recentMap,
  (recent, recentMap) => recent.flatMap((key) => recentMap[key] ?? []),
);

registerSelectors({ getRecentStickers });
