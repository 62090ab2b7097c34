/*
 * Turns the legs held for one roster into a list of its matchups by week, and requests the legs
 * from week 1 to the season's last. The selector reads the store and the hook adds the state of
 * the request, so a caller can show held data and offer a retry.
 */
import { createSelector } from 'reselect';
import { type RootState, useAppSelector } from '@/core/store';
import { getSeasonWeeks } from '@/rules/playoffs';
import { getMatchupLegsRelatedToRoster, type Matchup } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useLeagueValue } from '../../hooks';

export interface ScheduledMatchup {
  leg: Matchup;
  opponentLeg?: Matchup;
}

type Team = [state: RootState, leagueId: string, rosterId: number];

/**
 * The filter makes a new array, so the sort leaves the store's own untouched. For roster 3, round
 * 1 legs of rosters 3 and 7 become one entry, with 7 as the opponent. Unchanged legs and roster
 * give back the same list.
 */
const getSchedule = createSelector(
  [
    (...[{ league }, leagueId, rosterId]: Team) =>
      league.rosterMatchupsInLeague[leagueId]?.[rosterId],
    (...[, , rosterId]: Team) => rosterId,
  ],
  (legs, rosterId) =>
    legs
      ?.filter((leg) => leg.roster_id === rosterId)
      .sort((first, second) => first.round - second.round)
      .map(
        (leg): ScheduledMatchup => ({
          leg,
          opponentLeg: legs.find((other) => other.round === leg.round && other !== leg),
        }),
      ),
);

/** A team's matchups, week by week. What is held shows while the newest is on its way. */
export function useRosterSchedule(leagueId: string, rosterId = 0) {
  const schedule = useAppSelector((state) => getSchedule(state, leagueId, rosterId));
  // Zero until the league is held, which also holds back the request below.
  const lastWeek = useLeagueValue(leagueId, (league) =>
    league ? getSeasonWeeks(league.sport, league.settings, league.season).length : 0,
  );
  const request = useLoadWhenMissing(
    `schedule ${leagueId} ${rosterId} ${lastWeek}`,
    (dispatch) => dispatch(getMatchupLegsRelatedToRoster(rosterId, leagueId, 1, lastWeek)),
    rosterId > 0 && lastWeek > 0,
  );
  return { schedule, ...request };
}
