import { showToast, type ToastRecord } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { forceUpdateMatchupLeg, getMatchupLegs, updateMatchupLeg } from '@/state/league';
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

const NO_LINEUP = 'This week’s lineup didn’t load, so nothing was saved. Please try again.';

/**
 * Saves the game that counts for a starter, and says how that went; resolves to whether it is saved.
 * Every view shows the choice at once, and the old one again if it is refused.
 */
export const saveGameChoice =
  (place: ChoicePlace, gameId: string, options: SaveOptions = {}): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, rosterId, week, playerId } = place;
    const { isForced, savedText = 'Pick Saved!', show = showToast } = options;
    const getStarters = () =>
      getState().league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId]?.starters;

    // The request sets the starters too: sent without them, it would empty the lineup.
    if (!getStarters()?.length) await dispatch(getMatchupLegs(leagueId, week));
    const starters = getStarters();
    const save = isForced ? forceUpdateMatchupLeg : updateMatchupLeg;
    const { errors } = starters?.length
      ? await dispatch(save(leagueId, rosterId, week, week, starters, { [playerId]: gameId }))
      : { errors: [NO_LINEUP] };

    if (errors) show({ icon: 'error', text: errors[0], time: Duration.seconds(6) });
    else show({ icon: 'success', text: savedText });
    return !errors;
  };
