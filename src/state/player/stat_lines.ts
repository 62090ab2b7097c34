/*
 * Files stat lines, and the player records that come with them, in two maps under a shared key.
 * `fileLines` takes each key from `getStatKey`, gathers the additions first and then lays them
 * over the maps in one step, leaving the maps it was given unchanged.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import { keepEqual } from '@/utils/records';
import { StringBuilder } from '@/utils/string_builder';
import type { PlayerState } from './state';
import type { Player, PlayerStatLine, StatCategory } from './types';

/** Sports in which a player has several games a week are filed by game, the others by week. */
const isFiledByGame = (sport: string) => sport === 'nba' || isLeagueOfLegends(sport);

/**
 * With the week in its key, a basketball player's second game of a week would overwrite his first.
 * The category keeps a projection apart from the result of the same game.
 */
export const getStatKey = (line: PlayerStatLine, category: StatCategory): string =>
  StringBuilder.Store.Player.StatKey({
    playerId: line.player_id,
    sport: line.sport,
    seasonType: line.season_type,
    season: line.season,
    roundOrWeekOrGameId: isFiledByGame(line.sport) ? line.game_id : line.week,
    statType: category,
  });

type FiledLines = Pick<PlayerState, 'scoreAndProjectionMap' | 'scoreAndProjectionPlayersMap'>;

/** Files lines under their keys. Remembered ones only fill gaps: what is held may be newer. */
export function fileLines(
  { scoreAndProjectionMap, scoreAndProjectionPlayersMap }: FiledLines,
  lines: readonly PlayerStatLine[],
  category: StatCategory,
  isRemembered = false,
): FiledLines {
  const filed: Record<string, PlayerStatLine> = {};
  const players: Record<string, Player> = {};
  for (const line of lines) {
    const key = getStatKey(line, category);
    const held = scoreAndProjectionMap[key];
    if (held && isRemembered) continue;
    // Where this gives back the held object, nothing is filed for the line.
    const next = keepEqual(held, line);
    if (next !== held) filed[key] = next;
    // The first record under a key stays; later lines do not replace it.
    if (line.player && !scoreAndProjectionPlayersMap[key]) players[key] = line.player;
  }
  // Without additions the same map is returned, so readers that compare by identity see no change.
  const lay = <Value>(map: Readonly<Record<string, Value>>, added: Record<string, Value>) =>
    Object.keys(added).length ? { ...map, ...added } : map;
  return {
    scoreAndProjectionMap: lay(scoreAndProjectionMap, filed),
    scoreAndProjectionPlayersMap: lay(scoreAndProjectionPlayersMap, players),
  };
}
