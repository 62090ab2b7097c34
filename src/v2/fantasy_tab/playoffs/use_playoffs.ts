import { useAppSelector } from '@/core/store';
import { getSeasonWeeks } from '@/rules/playoffs';
import { getLeaguePlayoffBracket, getMultipleMatchupLegs, type League } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';

/** A league's brackets, asked for anew after every week, and the legs played in them so far. */
export function usePlayoffs({ league_id: leagueId, sport, season, settings }: League) {
  const { leg = 0, last_scored_leg: lastScored } = settings;
  const playoffs = useAppSelector(({ league }) => league.playoffsInLeague[leagueId]);
  const legsByWeek = useAppSelector(({ league }) => league.matchupsInLeagueMap[leagueId]);
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `playoffs/${leagueId}/${lastScored}`,
    (dispatch) => dispatch(getLeaguePlayoffBracket(leagueId, { staleTime: 0 })),
  );

  const missingWeeks = getSeasonWeeks(sport, settings, season)
    .filter(({ round, value }) => round > 0 && value <= leg && !legsByWeek?.[value])
    .map(({ value }) => value);
  useLoadWhenMissing(
    `playoff_legs/${leagueId}/${missingWeeks}`,
    (dispatch) => dispatch(getMultipleMatchupLegs(leagueId, missingWeeks, sport)),
    missingWeeks.length > 0,
  );
  return { playoffs, loading, hasFailed, retry };
}
