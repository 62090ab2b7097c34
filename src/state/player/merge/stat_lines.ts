import { withLayer, withSettled } from '@/utils/layered_map';
import { type ById, keepEqual, mergeRecord } from '@/utils/records';
import { getStatKey } from '../keys';
import type { PlayerState } from '../state';
import type { Player, PlayerStatLine, StatCategory } from '../types';
import { filePreviousTeams } from './previous_teams';

type Lines = readonly PlayerStatLine[];

/** By key, those of the lines that bring something new, and their players. */
function findChanges(
  state: PlayerState,
  lines: Lines,
  keyOf: (line: PlayerStatLine, index: number) => string,
  isOld = false,
) {
  const { scoreAndProjectionMap, scoreAndProjectionPlayersMap } = state;
  const changed: Record<string, PlayerStatLine> = {};
  const players: Record<string, Player> = {};
  for (const [index, line] of lines.entries()) {
    const key = keyOf(line, index);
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

const settle = (state: PlayerState, { changed, players }: ReturnType<typeof findChanges>) => ({
  scoreAndProjectionMap: withSettled(state.scoreAndProjectionMap, changed),
  scoreAndProjectionPlayersMap: withSettled(state.scoreAndProjectionPlayersMap, players),
});

/** Files the lines of an answer. An old one only fills gaps: what is held may be newer. */
export function fileLines(
  state: PlayerState,
  lines: Lines,
  category: StatCategory,
  isOld = false,
): Partial<PlayerState> {
  return {
    ...(category === 'stat' && filePreviousTeams(state, lines)),
    ...settle(
      state,
      findChanges(state, lines, (line) => getStatKey(line, category), isOld),
    ),
  };
}

/** Files the lines of one game, which come under their keys and may tell less than the held ones. */
export function fileGameLines(state: PlayerState, { stats }: { stats: ById<PlayerStatLine> }) {
  const keys = Object.keys(stats);
  const lines = keys.map((key) => mergeRecord(state.scoreAndProjectionMap[key], stats[key]));
  return settle(
    state,
    findChanges(state, lines, (_line, index) => keys[index]),
  );
}

/** Files the lines of running games, without going through those of everybody else. */
export function fileLiveLines(state: PlayerState, lines: Lines): Partial<PlayerState> {
  const { changed, players } = findChanges(state, lines, (line) => getStatKey(line, 'stat'));
  // Where a game's own lines have been loaded, they follow too.
  for (const line of Object.values(changed)) {
    const key = getStatKey(line, 'stat', true);
    if (line.game_id && state.scoreAndProjectionMap[key]) changed[key] = line;
  }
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
