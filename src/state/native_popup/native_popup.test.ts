/*
 * Runs real operations against the real reducer with a small hand-made store, then logs out to see
 * which records stay. A second test covers the lookup of claimed promotions.
 */
import type { RootState, StoreAction } from '@/core/store';
import {
  getHasClaimedPromoId,
  setDismissedPromoMap,
  setHasSeenFastFive,
  setIncreaseTabTooltipCounter,
  setPlayerNewsLastRead,
} from '.';
import { initialState, reducer } from './reducer';

it('remembers what was shown on the device, but no names from an account that left', () => {
  let nativePopup = initialState;
  const dispatch = (action: StoreAction) => {
    nativePopup = reducer(nativePopup, action);
    return action;
  };
  // The second news call lists only player 2, so player 1 stays at 5 although a time of 6 is
  // supplied. Player 3 has no time and gets no entry.
  const operations = [
    setHasSeenFastFive(),
    setIncreaseTabTooltipCounter('feed'),
    setDismissedPromoMap('promo'),
    setPlayerNewsLastRead('nfl', ['1', '2', '3'], { 1: 5, 2: 5 }),
    setPlayerNewsLastRead('nfl', ['2'], { 1: 6, 2: 6 }),
  ];
  // getState reads the variable anew on each call, so every operation builds on the result of the
  // one before.
  for (const operation of operations) {
    operation(dispatch as never, () => ({ nativePopup }) as RootState);
  }

  expect(nativePopup).toMatchObject({
    hasSeenLcsFastfivePopup: true,
    tabTooltipCounter: { feed: 1, picks: 0 },
    dismissedPromoMap: { promo: true },
    playerNewsLastRead: { nfl: { 1: 5, 2: 6 } },
  });

  dispatch({ type: 'auth/LOGOUT_COMPLETED' });
  expect(nativePopup).toMatchObject({
    hasSeenLcsFastfivePopup: true,
    tabTooltipCounter: { feed: 1 },
    dismissedPromoMap: {},
    playerNewsLastRead: {},
  });
});

it('knows a claimed promotion by a part of its key', () => {
  const withClaims = (claimedPromoMap: Record<string, boolean>) => ({
    nativePopup: { ...initialState, claimedPromoMap },
  });
  expect(getHasClaimedPromoId(withClaims({ bonus_2024: true }), 'bonus')).toBe(true);
  expect(getHasClaimedPromoId(withClaims({}), 'bonus')).toBe(false);
});
