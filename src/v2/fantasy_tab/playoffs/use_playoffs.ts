/*
 * Reads a league's brackets and weekly legs from the store and requests what is needed to show
 * them. The legs held for the playoff weeks so far also shape the key of the bracket request, so a
 * correction that reaches the store leads to new brackets.
 */
import { useAppSelector } from '@/core/store';
import { getSeasonWeeks } from '@/rules/playoffs';
import { getLeaguePlayoffBracket, getMultipleMatchupLegs, type League } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';

/** A league's brackets, asked for anew after every week and every corrected score, and the legs played in them so far. */
export function usePlayoffs({ league_id: leagueId, sport, season, settings }: League) {
  const { leg = 0, last_scored_leg: lastScored } = settings;
  const playoffs = useAppSelector(({ league }) => league.playoffsInLeague[leagueId]);
  const legsByWeek = useAppSelector(({ league }) => league.matchupsInLeagueMap[leagueId]);
  const weeks = getSeasonWeeks(sport, settings, season)
    .filter(({ round, value }) => round > 0 && value <= leg)
    .map(({ value }) => value);
  // Team 3 corrected to 120.5 adds "3:120.5". A correction to 0 counts too, while null or a
  // missing value adds nothing.
  const corrections = weeks
    .flatMap((week) => Object.values(legsByWeek?.[week] ?? {}))
    .flatMap(({ roster_id, custom_points }) =>
      typeof custom_points === 'number' ? `${roster_id}:${custom_points}` : [],
    );
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `playoffs/${leagueId}/${lastScored}/${corrections}`,
    (dispatch) => dispatch(getLeaguePlayoffBracket(leagueId, { staleTime: 0 })),
  );

  // A week already in the store is left out, and with none missing the request is switched off.
  const missingWeeks = weeks.filter((week) => !legsByWeek?.[week]);
  useLoadWhenMissing(
    `playoff_legs/${leagueId}/${missingWeeks}`,
    (dispatch) => dispatch(getMultipleMatchupLegs(leagueId, missingWeeks, sport)),
    missingWeeks.length > 0,
  );
  return { playoffs, loading, hasFailed, retry };
}
