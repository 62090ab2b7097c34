import { withLayer, withSettled } from '@/utils/layered_map';
import { keepEqual } from '@/utils/records';
import { getStatKey } from '../keys';
import type { PlayerState } from '../state';
import type { Player, PlayerStatLine, StatCategory } from '../types';
import { filePreviousTeams } from './previous_teams';

type Lines = readonly PlayerStatLine[];

/** By key, those of the lines that bring something new, and their players. */
function findChanges(state: PlayerState, lines: Lines, category: StatCategory, isOld = false) {
  const { scoreAndProjectionMap, scoreAndProjectionPlayersMap } = state;
  const changed: Record<string, PlayerStatLine> = {};
  const players: Record<string, Player> = {};
  for (const line of lines) {
    const key = getStatKey(line, category);
    const held = scoreAndProjectionMap[key];
    if (held && isOld) continue;
    const next = held ? keepEqual(held, line) : line;
    // Of a player's several lines in one batch the last counts, even if it is the held one again.
    if (next === held && !changed[key]) continue;
    changed[key] = next;
    if (next.player && next.player !== scoreAndProjectionPlayersMap[key])
      players[key] = next.player;
  }
  return { changed, players };
}

/** Files the lines of an answer. An old one only fills gaps: what is held may be newer. */
export function fileLines(
  state: PlayerState,
  lines: Lines,
  category: StatCategory,
  isOld = false,
): Partial<PlayerState> {
  const { changed, players } = findChanges(state, lines, category, isOld);
  return {
    ...(category === 'stat' && filePreviousTeams(state, lines)),
    scoreAndProjectionMap: withSettled(state.scoreAndProjectionMap, changed),
    scoreAndProjectionPlayersMap: withSettled(state.scoreAndProjectionPlayersMap, players),
  };
}

/** Files the lines of running games, without going through those of everybody else. */
export function fileLiveLines(state: PlayerState, lines: Lines): Partial<PlayerState> {
  const { changed, players } = findChanges(state, lines, 'stat');
  const updated: Record<string, Record<string, true>> = {};
  for (const { sport, player_id: playerId } of Object.values(changed)) {
    updated[sport] ??= {};
    updated[sport][playerId] = true;
  }
  return {
    scoreAndProjectionMap: withLayer(state.scoreAndProjectionMap, changed),
    scoreAndProjectionPlayersMap: withLayer(state.scoreAndProjectionPlayersMap, players),
    playerStatUpdatesBySportMap:
      Object.keys(updated).length > 0 ? updated : state.playerStatUpdatesBySportMap,
  };
}
