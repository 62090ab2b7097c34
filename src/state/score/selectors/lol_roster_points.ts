import type { RootState } from '@/core/store';
import { byStartTime, getTeamsOfGame } from '@/rules/games';
import { getPresentWeek } from '@/rules/league';
import {
  applyBonusToScore,
  type GamePoints,
  getLolPlayerScoresFromStats,
  getLolStatKey,
  isGameOfMatch,
  sumPoints,
} from '@/rules/lol';
import { getPickAndBanForUserMatchup } from '@/state/league/selectors/matchups';
import type { League, Matchup } from '@/state/league/types';
import { createTimedSelector, sameList } from '@/utils/selectors';
import type { Game } from '../types';
import { findPlayingId } from './lol_player_points';
import { getScoresForRound } from './weeks';

/** The league list shows both sides of each of the user's matchups. */
const REMEMBERED_SIDES = 60;

type Squad = Pick<Matchup, 'league_id' | 'player_map'> & { round?: number };

/** The games that a leg's players have in its week; for a roster, in the league's present week. */
export function getWeeklyGamesForRoster(state: RootState, squad: Squad | undefined) {
  const league = state.league.leaguesMap[squad?.league_id ?? ''];
  if (!squad || !league) return sameList<Game>([]);
  const { sport, season } = league;
  const teams = new Set(Object.values(squad.player_map ?? {}).map((player) => player?.team));
  return sameList(
    getScoresForRound(state, { sport, season, week: squad.round ?? getPresentWeek(league) })
      .filter((game) => isGameOfMatch(game) && getTeamsOfGame(game).some((team) => teams.has(team)))
      .sort(byStartTime),
  );
}

export interface RosterSide {
  starters: readonly string[] | null | undefined;
  games: readonly Game[] | undefined;
  leagueItem: League | undefined;
  week: number;
  season: string;
  /** The starters are not those of `matchupRosterId`, but of its opponent. */
  flipped?: boolean;
  matchupRosterId: number | undefined;
}

/** What a starter, or whoever stood in for him, made in a game; nothing while there is no line. */
function scoreStarter(state: RootState, side: RosterSide, starter: string, game: Game) {
  const { leagueItem, week, season, flipped, matchupRosterId } = side;
  if (!leagueItem) return undefined;
  const { league_id: leagueId, sport, settings, scoring_settings: scoring } = leagueItem;
  // Until his team's depth chart has come, at least his own games count.
  const group = state.player.depthCharts[sport]?.subMap?.[starter] ?? [starter];
  const playingId = findPlayingId(game, group) ?? '';
  const played = game.metadata?.hero_map?.[playingId];
  const line =
    state.player.scoreAndProjectionMap[getLolStatKey({ sport, season }, game.game_id, playingId)];
  if (!played || !line) return undefined;

  const position = line.player?.position;
  const role = played.role ?? position ?? '';
  const chosen = getPickAndBanForUserMatchup(
    state,
    leagueId,
    week,
    undefined,
    !flipped,
    role,
    matchupRosterId,
  );
  const defaults = settings.disable_auto_picks === 1 ? undefined : chosen;
  const [pick, ban] = [chosen.pick || defaults?.defaultPick, chosen.ban || defaults?.defaultBan];
  const basePoints = getLolPlayerScoresFromStats(line.stats, sport, scoring, week).score;
  const adjustedPoints = applyBonusToScore(basePoints, played.hero_id, pick, ban, scoring);
  return { points: { basePoints, adjustedPoints }, position, heroId: played.hero_id };
}

/** The points of a roster's starters over a week's games, running ones included. */
export const getDataForLolScores = createTimedSelector((state: RootState, side: RosterSide) => {
  const { starters, games, leagueItem } = side;
  /** Starter → match → game → points. */
  const playerGamesMap: Record<string, Record<string, Record<string, GamePoints>>> = {};
  const positionChampionUsedMap: Record<string, string[]> = {};
  const counted: GamePoints[] = [];

  for (const starter of (leagueItem && games?.length && starters) || []) {
    const matches: Record<string, Record<string, GamePoints>> = {};
    playerGamesMap[starter] = matches;
    for (const game of games ?? []) {
      const scored = scoreStarter(state, side, starter, game);
      if (!scored) continue;
      const { points, position, heroId } = scored;
      const matchId = game.metadata?.match_id ?? game.game_id;
      matches[matchId] = { ...matches[matchId], [game.game_id]: points };
      counted.push(points);
      if (!position) continue;
      positionChampionUsedMap[position] = [...(positionChampionUsedMap[position] ?? []), heroId];
    }
  }
  return { ...sumPoints(counted), playerGamesMap, positionChampionUsedMap };
}, REMEMBERED_SIDES);
