/*
 * Works out from the app info which games and which squad promotion a user is offered. Both
 * results depend on the clock as well as on the state, hence `createTimedSelector`: memoizing by
 * state alone would keep a game or promotion on offer after its end.
 */
import {
  type ChooseGameDataSet,
  type GameConditions,
  getClientChooseGameDataSet,
  type OfferedGame,
} from '@/constants/games_on_offer';
import type { RootState } from '@/core/store';
import { dayjs, getNow } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { createTimedSelector } from '@/utils/selectors';
import { getServerTime } from '@/utils/server_time';
import { isFeatureEnabled } from './feature_flags';
import { isDisableDfs } from './selectors';

function isClosed({ enableDate, disableDate, disabled }: OfferedGame): boolean {
  // The dates decide only when both are set, else the game's own flag does. Both limits still
  // count as open.
  if (!enableDate || !disableDate) return disabled;
  const now = getServerTime();
  return now < Duration.seconds(enableDate) || now > Duration.seconds(disableDate);
}

/** The games that this user can choose from; those out of season come last. */
export const getChooseGameData = createTimedSelector((state: RootState): ChooseGameDataSet => {
  // The client's own set is used only when the whole set is missing; a single missing list counts
  // as empty.
  const { featured = [], sortedGames = [] } =
    state.preference.appInfo?.tavolenGames ?? getClientChooseGameDataSet();
  const isOffered = (game?: GameConditions) =>
    !!game &&
    !(game.isDfs && isDisableDfs(state)) &&
    (!game.featureFlag || isFeatureEnabled(game.featureFlag, game.featureFlagFlipped, state));
  // `disabled` must be settled before the sort reads it. The sort is stable, so open, closed, open
  // becomes the two open games in their old order, then the closed one. `filter` has already made
  // a new array, so the list in the state isn't reordered.
  return {
    featured: featured.filter(isOffered),
    sortedGames: sortedGames
      .filter(isOffered)
      .map((game) => ({ ...game, disabled: isClosed(game) }))
      .sort((first, second) => Number(!!first.disabled) - Number(!!second.disabled)),
  };
});

interface SquadPromotion {
  key?: string;
  amount?: string;
  /** Its last day, as YYYYMMDD. */
  expireDate?: string;
}

/** Promotions stand among the features, as "create_squad_promo_", the amount, "_" and the last day. */
export const getCreateSquadPromoData = createTimedSelector(
  (state: Pick<RootState, 'preference' | 'nativePopup'>): SquadPromotion => {
    for (const [key, isOn] of Object.entries(state.preference.appInfo?.enable_feature ?? {})) {
      if (!key.startsWith('create_squad_promo') || !isOn) continue;
      // "create_squad_promo_10_20240229" leaves "10" and "20240229"; "create_squad_promo_15" has
      // no date and is passed over below.
      const [amount, expireDate] = key.split('_').slice(3);
      // The limit is the midnight after the last day, so that day counts in full.
      const isRunning = !!expireDate && getNow().isBefore(dayjs(expireDate).add(1, 'day'));
      if (isRunning && !state.nativePopup.claimedPromoMap[key]) return { key, amount, expireDate };
    }
    return {};
  },
);
