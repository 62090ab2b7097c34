/*
 * Files games by id, and under each team's key for the week the id of its game. Both maps are
 * replaced rather than changed in place, so the state passed in stays as it was.
 */
import { getSideTeam } from '@/rules/games';
import { keepEqual, withEntry } from '@/utils/records';
import { StringBuilder } from '@/utils/string_builder';
import type { ScoreState } from './state';
import type { Game, GameWeek } from './types';

/**
 * The sport is not part of the key, because `teamScoreMap` is already split by sport.
 */
export const getTeamScoreKey = ({ season, seasonType, week }: GameWeek, team: string): string =>
  StringBuilder.Store.Score.TeamScoreMapKey({ season, seasonType, round: week, team });

/** Files games, and their teams' way to them. An answer that was overtaken by live news is left. */
export function indexGames(state: ScoreState, games: readonly Game[]): ScoreState {
  let { scoresMap, teamScoreMap } = state;
  for (const game of games) {
    const held = scoresMap[game.game_id];
    // With equal times the new answer is taken. A skipped game leaves its teams' entries alone
    // too.
    if (held && held.last_updated > game.last_updated) continue;
    scoresMap = withEntry(scoresMap, game.game_id, keepEqual(held, game));

    const { sport, season, season_type: seasonType, week } = game;
    for (const side of ['home', 'away'] as const) {
      const team = getSideTeam(game, side);
      if (!team) continue;
      const key = getTeamScoreKey({ sport, season, seasonType, week }, team);
      const ofSport = withEntry(teamScoreMap[sport] ?? {}, key, game.game_id);
      teamScoreMap = withEntry(teamScoreMap, sport, ofSport);
    }
  }
  return { scoresMap, teamScoreMap };
}
