import { showToast, type ToastRecord } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { chooseGames, getMatchupLegs } from '@/state/league';
import { Duration } from '@/utils/duration';

/** Whose game of which week is chosen. */
export interface ChoicePlace {
  leagueId: string;
  rosterId: number;
  week: number;
  playerId: string;
}

interface SaveOptions {
  /** By a commissioner, who may choose any game at any time. */
  isForced?: boolean;
  savedText?: string;
  show?: (toast: ToastRecord) => void;
}

/**
 * Saves the game that counts for a starter, and says how that went; resolves to whether it is saved.
 * Every view shows the choice at once, and the old one again if it is refused.
 */
export const saveGameChoice =
  (place: ChoicePlace, gameId: string, options: SaveOptions = {}): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, rosterId, week, playerId } = place;
    const { isForced, savedText = 'Pick Saved!', show = showToast } = options;

    // The choice shows on the week's leg.
    const leg = getState().league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId];
    const loaded = leg ? undefined : await dispatch(getMatchupLegs(leagueId, week));
    const { errors } = loaded?.errors
      ? loaded
      : await dispatch(chooseGames(leagueId, rosterId, week, { [playerId]: gameId }, isForced));

    if (errors) show({ icon: 'error', text: errors[0], time: Duration.seconds(6) });
    else show({ icon: 'success', text: savedText });
    return !errors;
  };
