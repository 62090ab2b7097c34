import type { ComponentProps } from 'react';
import { type RootState, useAppSelector } from '@/core/store';
import { getOptimalLineup } from '@/rules/matchups';
import { formatPoints } from '@/rules/scoring';
import { getMatchupRosterData, isHalfHeld, type League, type Matchup } from '@/state/league';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { getPlayerWeek } from '../../rosters/player_week';
import { canAddUpWeek } from './matchup_totals';

function getBestScore(
  state: RootState,
  league: League,
  leg: Matchup | undefined,
): number | undefined {
  if (!leg) return undefined;
  const { league_id: leagueId, sport, settings, scoring_settings, roster_positions } = league;
  const { round: week, player_map: playersMap, players, starters } = leg;
  if (!canAddUpWeek(state, leagueId, week)) return leg.max_points ?? undefined;
  const lines = Object.fromEntries(
    (players ?? []).map((id) => {
      const player = playersMap?.[id] ?? { player_id: id };
      return [id, getPlayerWeek(state, { leagueId, week, player, rosterId: leg.roster_id }).line];
    }),
  );
  return getOptimalLineup(
    sport,
    settings,
    scoring_settings,
    roster_positions,
    lines,
    playersMap,
    players,
    starters,
  ).score;
}

interface MatchupOptimalScoreProps extends ComponentProps<typeof AppText> {
  leagueId: string;
  rosterId: number | undefined;
  week: number;
}

/** What a team's best lineup would have scored; in a playoff round that lasts two weeks, in both. */
export function MatchupOptimalScore({
  leagueId,
  rosterId,
  week,
  style,
  ...text
}: MatchupOptimalScoreProps) {
  const { secondaryText } = useAppTheme();
  const score = useAppSelector((state) => {
    const league = state.league.leaguesMap[leagueId];
    if (!league) return undefined;
    const legs = getMatchupRosterData(state, leagueId, week, rosterId);
    if (isHalfHeld(league, legs)) return undefined;
    const own = getBestScore(state, league, legs.matchupRoster1);
    const other = legs.secondWeekMatchupRoster1;
    return own === undefined || !other ? own : own + (getBestScore(state, league, other) ?? 0);
  });
  return (
    <AppText color={secondaryText} style={[{ fontSize: 11 }, style]} {...text}>
      {formatPoints(score)}
    </AppText>
  );
}
