import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { estimatePoints } from '@/features/scores/player_points/player_lines';
import { isCalledOff } from '@/rules/games';
import { getLegPoints, listStarters } from '@/rules/matchups';
import {
  getIsWeekComplete,
  getMatchupRosterData,
  getSortedBestballRoster,
  type League,
  type Matchup,
} from '@/state/league';
import type { StatCategory } from '@/state/player';
import { sumBy } from '@/utils/numbers';
import { calcScoreOnce, getPlayerWeek } from '../../rosters/player_week';

export type TeamInWeek = [
  state: RootState,
  leagueId: string,
  week: number,
  rosterId: number | undefined,
];

export interface Totals {
  score: number;
  /** What was expected before the games, and what is expected now. */
  projection: number;
  liveProjection: number;
  hasStats: boolean;
}

const addUp = (parts: readonly Totals[]): Totals => ({
  score: sumBy(parts, ({ score }) => score),
  projection: sumBy(parts, ({ projection }) => projection),
  liveProjection: sumBy(parts, ({ liveProjection }) => liveProjection),
  hasStats: parts.some(({ hasStats }) => hasStats),
});

const hasWeekLines = ({ player }: RootState, { sport, season }: League, week: number) =>
  (['stat', 'proj'] satisfies StatCategory[]).every(
    (category) => player.scoreAndProjectionDataFetchMap[`${sport}_${season}_${week}_${category}`],
  );

type LegOfLeague = [state: RootState, league: League, leg: Matchup];

function getStarterScoreAndProjection(
  ...[state, league, leg, playerId]: [...LegOfLeague, string]
): Totals {
  const { league_id: leagueId, sport, scoring_settings: scoring } = league;
  const { round: week, roster_id: rosterId } = leg;
  const player = leg.player_map?.[playerId] ?? { player_id: playerId };
  const { game, line, projection } = getPlayerWeek(state, { leagueId, week, player, rosterId });
  const score = calcScoreOnce(sport, line?.stats, scoring);
  const projected = calcScoreOnce(sport, projection?.stats, scoring, true, week);

  const estimate = () => {
    if (!projection || (game && (game.status === 'complete' || isCalledOff(game)))) return score;
    if (game?.status !== 'in_game') return projected || score;
    return estimatePoints({ sport, week, scoring, projection, points: score, game }).value;
  };
  return { score, projection: projected, liveProjection: estimate(), hasStats: !!line };
}

/** The lineup that a best-ball leg counts; nothing until the week's lines are here. */
export const getBestballLineup = weakMapMemoize((...[state, league, leg]: LegOfLeague) =>
  hasWeekLines(state, league, leg.round)
    ? getSortedBestballRoster(state, league.league_id, leg, leg.round)
    : undefined,
);

/** What the server says, until the players' own lines are here. */
function readLeg(leg: Matchup): Totals {
  const [score, projection] = [getLegPoints(leg), leg.proj_points ?? 0];
  return { score, projection, liveProjection: projection, hasStats: score !== 0 };
}

function sumPlayers(...[state, league, leg]: LegOfLeague): Totals {
  if (!league.settings.best_ball) {
    if (!hasWeekLines(state, league, leg.round)) return readLeg(leg);
    return addUp(
      listStarters(leg).map((id) => getStarterScoreAndProjection(state, league, leg, id)),
    );
  }
  const lineup = getBestballLineup(state, league, leg);
  if (!lineup) return readLeg(leg);
  return {
    ...readLeg(leg),
    score: leg.points ?? lineup.startersScoreTotal,
    liveProjection: lineup.startersProjectionTotal,
    hasStats: lineup.hasPlayerStats,
  };
}

/** A commissioner's score stands, and so does the server's once it has closed the week. */
function getLegTotals(...[state, league, leg]: LegOfLeague): Totals {
  const totals = sumPlayers(state, league, leg);
  const isClosed = leg.points != null && getIsWeekComplete(state, league.league_id, leg.round);
  if (leg.custom_points == null && !isClosed) return totals;
  const score = getLegPoints(leg);
  return { ...totals, score, liveProjection: score, hasStats: true };
}

/**
 * A team's points of a week; of a playoff round that lasts two, both together. All who ask about
 * one state of the store share one sum. Read it with `useAppSelectorShallowEqual`.
 */
export const getTeamTotals = weakMapMemoize(
  (...[state, leagueId, week, rosterId]: TeamInWeek): Totals => {
    const league = state.league.leaguesMap[leagueId];
    const legs = getMatchupRosterData(state, leagueId, week, rosterId);
    const { matchupRoster1: leg, secondWeekMatchupRoster1: otherLeg } = legs;
    if (!league || !leg) return addUp([]);
    return addUp(
      (otherLeg ? [leg, otherLeg] : [leg]).map((one) => getLegTotals(state, league, one)),
    );
  },
);
