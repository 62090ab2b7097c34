/*
 * Checks what is on offer as the clock moves. `stateWith` builds just the slices that the
 * selectors read. The tests share one fake clock, so those that depend on the time set it first.
 */
import type { RootState } from '@/core/store';
import { getChooseGameData, getCreateSquadPromoData } from '.';
import type { AppInfo } from './types';

const stateWith = (appInfo: AppInfo, metadata = {}) =>
  ({
    auth: { user: { user_id: '1', metadata } },
    debug: { overrideFeatureFlag: {} },
    localData: { preferencesMap: {} },
    nativePopup: { claimedPromoMap: { create_squad_promo_50_20300101: true } },
    preference: { appInfo },
  }) as unknown as RootState;

/**
 * A closed game gets a "!", so one list of strings shows both the order and what is closed.
 */
const listGames = (state: RootState) =>
  getChooseGameData(state).sortedGames.map((game) => game.sportKey + (game.disabled ? '!' : ''));

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

it('moves a game to the end when its time is over, also while the state stays the same', () => {
  const state = stateWith({ disable_feature: { async_bundle_daily_drafts: true } });
  jest.setSystemTime(Date.UTC(2023, 2, 17, 4));
  expect(listGames(state)).toEqual(['cbb_pool', 'nfl', 'nba', 'lounge']);
  // A copied root with the same slices must give the very same object, not just an equal one.
  expect(getChooseGameData(state)).toBe(getChooseGameData({ ...state }));

  // One second is enough, since a game is still open at the exact moment of its end.
  jest.advanceTimersByTime(1000);
  expect(listGames(state)).toEqual(['nfl', 'nba', 'lounge', 'cbb_pool!']);
});

it('offers no paid game during a self-exclusion', () => {
  const state = stateWith({}, { self_exclusion: { created: 1 } });
  expect(listGames(state).join()).not.toMatch(/lounge|daily_drafts/);
  // `toMatchObject` also compares the length of arrays, so `nfl` must be the only featured game
  // left.
  expect(getChooseGameData(state).featured).toMatchObject([{ sportKey: 'nfl' }]);
});

it('offers the first promotion that is on and unclaimed, until midnight of its last day', () => {
  // The first three drop out as claimed, switched off and undated, which leaves the 10.
  const state = stateWith({
    enable_feature: {
      create_squad_promo_50_20300101: true,
      create_squad_promo_20_20300101: false,
      create_squad_promo_15: true,
      create_squad_promo_10_20240229: true,
    },
  });
  // Local time with months counted from 0, so this is the last second of 29 February.
  jest.setSystemTime(new Date(2024, 1, 29, 23, 59, 59));
  expect(getCreateSquadPromoData(state)).toMatchObject({ amount: '10', expireDate: '20240229' });
  jest.advanceTimersByTime(1000);
  expect(getCreateSquadPromoData(state)).toEqual({});
});
