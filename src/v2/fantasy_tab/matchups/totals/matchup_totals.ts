import { weakMapMemoize } from 'reselect';
import { isLeagueOfLegends } from '@/constants/sports';
import type { RootState } from '@/core/store';
import { estimatePoints, REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { isCalledOff } from '@/rules/games';
import { convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import { getLegPoints, listStarters } from '@/rules/matchups';
import {
  getIsWeekComplete,
  getMatchupRosterData,
  getSortedBestballRoster,
  isHalfHeld,
  type League,
  type Matchup,
} from '@/state/league';
import { areWeekLinesHeld, type StatCategory } from '@/state/player';
import { areGamesHeld } from '@/state/score';
import { sumBy } from '@/utils/numbers';
import { calcScoreOnce, getPlayerWeek } from '../../rosters/player_week';

export type TeamInWeek = [
  state: RootState,
  leagueId: string,
  week: number,
  rosterId: number | undefined,
];

export interface Totals {
  currentScore: number;
  /** What was expected before the games, and what is expected now. */
  projection: number;
  currentProjectedScore: number;
  hasStats: boolean;
  /** False while neither the server nor the players' lines say what to expect. */
  hasProjection: boolean;
}

const addUp = (parts: readonly Totals[]): Totals => ({
  currentScore: sumBy(parts, ({ currentScore }) => currentScore),
  projection: sumBy(parts, ({ projection }) => projection),
  currentProjectedScore: sumBy(parts, ({ currentProjectedScore }) => currentProjectedScore),
  hasStats: parts.some(({ hasStats }) => hasStats),
  hasProjection: parts.length > 0 && parts.every(({ hasProjection }) => hasProjection),
});

const listPositions = weakMapMemoize(convertLeagueRosterPositionsToPositionList);

/** Nothing is foretold of a League of Legends matchup. */
const listCategories = (sport: string): readonly StatCategory[] =>
  isLeagueOfLegends(sport) ? ['stat'] : ['stat', 'proj'];

/** With a part of its games, or of its players' lines, a week's sums would all come out too low. */
const hasWholeWeek = (state: RootState, league: League, week: number) => {
  const place = { sport: league.sport, season: league.season, seasonType: REGULAR_SEASON, week };
  const positions = listPositions(league.roster_positions, place.sport);
  return (
    areGamesHeld(state, place) &&
    listCategories(place.sport).every((category) =>
      areWeekLinesHeld(state, place, category, positions),
    )
  );
};

/** Whether all is here that a league's figures of a week are added up from. */
export function canAddUpWeek(state: RootState, leagueId: string, week: number): boolean {
  const league = state.league.leaguesMap[leagueId];
  return !!league && hasWholeWeek(state, league, week);
}

type LegOfLeague = [state: RootState, league: League, leg: Matchup];

function getStarterScoreAndProjection(
  ...[state, league, leg, playerId]: [...LegOfLeague, string]
): Totals {
  const { league_id: leagueId, sport, scoring_settings: scoring } = league;
  const { round: week, roster_id: rosterId } = leg;
  const player = leg.player_map?.[playerId] ?? { player_id: playerId };
  const { game, line, projection } = getPlayerWeek(state, { leagueId, week, player, rosterId });
  const currentScore = calcScoreOnce(sport, line?.stats, scoring);
  const projected = calcScoreOnce(sport, projection?.stats, scoring, true, week);

  const estimate = () => {
    if (!projection || (game && (game.status === 'complete' || isCalledOff(game))))
      return currentScore;
    if (game?.status !== 'in_game') return projected || currentScore;
    return estimatePoints({ sport, week, scoring, projection, points: currentScore, game }).value;
  };
  return {
    currentScore,
    projection: projected,
    currentProjectedScore: estimate(),
    hasStats: !!line,
    hasProjection: true,
  };
}

/** The lineup that a best-ball leg counts; nothing until the week's lines are here. */
export const getBestballLineup = weakMapMemoize((...[state, league, leg]: LegOfLeague) =>
  hasWholeWeek(state, league, leg.round)
    ? getSortedBestballRoster(state, league.league_id, leg, leg.round)
    : undefined,
);

/** What the server says, until the players' own lines and games are here. */
function readLeg(leg: Matchup): Totals {
  const [currentScore, projection] = [getLegPoints(leg), leg.proj_points ?? 0];
  return {
    currentScore,
    projection,
    currentProjectedScore: projection,
    hasStats: currentScore !== 0,
    hasProjection: leg.proj_points != null,
  };
}

function sumPlayers(...[state, league, leg]: LegOfLeague): Totals {
  if (!league.settings.best_ball) {
    if (!hasWholeWeek(state, league, leg.round)) return readLeg(leg);
    return addUp(
      listStarters(leg).map((id) => getStarterScoreAndProjection(state, league, leg, id)),
    );
  }
  const lineup = getBestballLineup(state, league, leg);
  if (!lineup) return readLeg(leg);
  return {
    ...readLeg(leg),
    currentScore: leg.points ?? lineup.startersScoreTotal,
    currentProjectedScore: lineup.startersProjectionTotal,
    hasStats: lineup.hasPlayerStats,
    hasProjection: true,
  };
}

/** A commissioner's score stands, and so does the server's once it has closed the week. */
function getLegTotals(...[state, league, leg]: LegOfLeague): Totals {
  const totals = sumPlayers(state, league, leg);
  const isClosed = leg.points != null && getIsWeekComplete(state, league.league_id, leg.round);
  if (leg.custom_points == null && !isClosed) return totals;
  const currentScore = getLegPoints(leg);
  return { ...totals, currentScore, currentProjectedScore: currentScore, hasStats: true };
}

/**
 * A team's points of a week; of a playoff round that lasts two, both together, and nothing until
 * both are here. All who ask about one state of the store share one sum. Read it with `useAppSelectorShallowEqual`.
 */
export const getTeamTotals = weakMapMemoize(
  (...[state, leagueId, week, rosterId]: TeamInWeek): Totals => {
    const league = state.league.leaguesMap[leagueId];
    const legs = getMatchupRosterData(state, leagueId, week, rosterId);
    const { matchupRoster1: leg, secondWeekMatchupRoster1: otherLeg } = legs;
    if (!league || !leg || isHalfHeld(league, legs)) return addUp([]);
    return addUp(
      (otherLeg ? [leg, otherLeg] : [leg]).map((one) => getLegTotals(state, league, one)),
    );
  },
);
