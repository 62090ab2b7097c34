/*
 * Derives the playoff bracket of a League of Legends competition from its held games: which match
 * stands in which slot, who meets whom, and how many games each side has won. `indexLolPlayoffs`
 * picks the season, reads its games through `readPlayoffs`, and files the results by sport, beside
 * the status of each changed game.
 */
import { getLolBracketSlot } from '@/rules/brackets';
import { getSideTeam, getTeamsOfGame } from '@/rules/games';
import { isGameOfMatch } from '@/rules/lol';
import { keepEqual, withEntriesAt, withEntry } from '@/utils/records';
import { findGamesOfSeason } from '../held_games';
import { getPlayoffsKey } from '../keys';
import type { ScoreState } from '../state';
import type { Game, Pairing } from '../types';

function readPlayoffs(games: readonly Game[]) {
  const slots: Record<string, string> = {};
  const teams: Record<string, Pairing> = {};
  const wins: Record<string, Record<string, number>> = {};
  for (const game of games) {
    const { game_id: id, metadata = {} } = game;
    if (metadata.type === 'match') {
      const slot = getLolBracketSlot(metadata);
      // One map serves both ways, from slot to match id and from match id to slot.
      if (slot) Object.assign(slots, { [slot]: id, [id]: String(slot) });
      teams[id] = { homeTeam: getSideTeam(game, 'home'), awayTeam: getSideTeam(game, 'away') };
    }
    const { match_id: matchId, winner_team: winner } = metadata;
    const [home, away] = getTeamsOfGame(game);
    if (!isGameOfMatch(game) || !matchId || !winner || !away) continue;
    // Both teams start at 0, so a side without a win still has a score. Games won by A, B and A
    // give 2 and 1.
    wins[matchId] ??= { [home]: 0, [away]: 0 };
    // A winner that is neither of the two teams is not counted.
    if (winner in wins[matchId]) wins[matchId][winner] += 1;
  }
  return { slots, teams, wins };
}

/** Works a competition's bracket out anew from all that is held, so that no win counts twice. */
export function indexLolPlayoffs(state: ScoreState, sport: string, changed: readonly Game[]) {
  const playoffGames = changed.filter(({ season_type }) => season_type === 'post');
  // The maps hold one season per sport: that of the last playoff game in the answer.
  const season = playoffGames.at(-1)?.season;
  if (!season) return {};
  const { slots, teams, wins } = readPlayoffs(findGamesOfSeason(state, sport, season, 'post'));
  const file = <Value>(map: Record<string, Value>, value: Value) =>
    withEntry(map, sport, keepEqual(map[sport], value));
  return {
    lolBracketGameMap: file(state.lolBracketGameMap, slots),
    lolBracketMatchTeamsMap: file(state.lolBracketMatchTeamsMap, teams),
    lolBracketMatchScoreMap: file(state.lolBracketMatchScoreMap, wins),
    scoreStatusMap: withEntriesAt(
      state.scoreStatusMap,
      playoffGames.map(
        (game) => [[sport, getPlayoffsKey(game.season), game.game_id], game.status] as const,
      ),
    ),
  };
}
