import type { BySport } from '@/constants/sports';
import type { Player, PlayerStatLine, Score } from '@/core/services';
import { calcScore } from '@/rules/scoring/calc_score';
import type { StatMap } from '@/rules/scoring/row';
import { sumBy } from '@/utils/numbers';
import { getSideTeam, type Side } from './sides';

/** A player of this game, as a fantasy league sees him. */
export interface InGameLineupEntry {
  playerId: string;
  player: Player;
  team?: string | null;
  stats?: StatMap;
  points: number;
  projection: number;
}

export interface InGameLineupGroup {
  key: 'mine' | 'starters' | 'bench';
  /** Of all in it. */
  points: number;
  away: readonly InGameLineupEntry[];
  home: readonly InGameLineupEntry[];
}

interface PointsInputs {
  game: Score;
  /** Keys end in "__stat" or "__proj", and are the same before that. */
  keys: readonly string[];
  lines: Readonly<Partial<Record<string, PlayerStatLine>>>;
  players: Readonly<Partial<Record<string, Player | null>>>;
  /** The league's; without one, the sport's usual. */
  scoring?: StatMap | null;
}

interface LineupInputs extends PointsInputs {
  starters: ReadonlySet<string>;
  isOwned(playerId: string): boolean;
  isMine(playerId: string): boolean;
}

/** Starters stand in this order; in other sports, and on the bench, whoever has more points comes first. */
const POSITIONS: BySport<readonly string[]> = { nba: ['PG', 'SG', 'SF', 'PF', 'C'] };

const byPoints = (first: InGameLineupEntry, second: InGameLineupEntry) =>
  Number(second.points !== 0) - Number(first.points !== 0) ||
  second.points - first.points ||
  second.projection - first.projection;

function readEntries({ game, keys, lines, players, scoring }: PointsInputs): InGameLineupEntry[] {
  const { sport, week } = game;
  const stems = new Set(keys.map((key) => key.replace(/__(stat|proj)$/, '')));
  return [...stems].flatMap((stem) => {
    const [line, expected] = [lines[`${stem}__stat`], lines[`${stem}__proj`]];
    const player = players[`${stem}__proj`] ?? players[`${stem}__stat`];
    const playerId = line?.player_id ?? expected?.player_id;
    if (!player || !playerId) return [];
    return {
      playerId,
      player,
      team: line?.team ?? expected?.team,
      stats: line?.stats,
      points: calcScore(sport, line?.stats, scoring),
      projection: calcScore(sport, expected?.stats, scoring, true, week),
    };
  });
}

/**
 * Both clubs' players who matter to a league: first the user's own, then the others who start, then
 * the rest. A group without anybody is missing.
 */
export function groupGameLineup(inputs: LineupInputs): InGameLineupGroup[] {
  const { game, starters, isOwned, isMine } = inputs;
  const entries = readEntries(inputs)
    .filter(({ playerId, points, projection }) => isOwned(playerId) || points || projection)
    .sort(byPoints);
  const groupOf = ({ playerId }: InGameLineupEntry): InGameLineupGroup['key'] => {
    if (isMine(playerId)) return 'mine';
    return starters.has(playerId) ? 'starters' : 'bench';
  };
  const order = POSITIONS[game.sport];
  const placeOf = ({ player }: InGameLineupEntry) => {
    const place = order?.indexOf(player.position ?? '') ?? 0;
    return place < 0 ? Number.MAX_SAFE_INTEGER : place;
  };

  return (['mine', 'starters', 'bench'] as const).flatMap((key) => {
    const listSide = (side: Side) => {
      const team = getSideTeam(game, side);
      const list = entries.filter((entry) => entry.team === team && groupOf(entry) === key);
      return key === 'starters' ? list.sort((one, other) => placeOf(one) - placeOf(other)) : list;
    };
    const [away, home] = [listSide('away'), listSide('home')];
    const all = [...away, ...home];
    return all.length > 0 ? { key, points: sumBy(all, ({ points }) => points), away, home } : [];
  });
}

/** How many of a position take part enough to be listed, in the order in which they are. */
const FOOTBALL_ROWS = { QB: 2, RB: 4, WR: 6, TE: 3, K: 1, DEF: 1 };

/** A football game's players by their first fantasy position, the best of both clubs first. */
export function groupByPosition(inputs: PointsInputs) {
  const entries = readEntries(inputs).sort(byPoints);
  return Object.entries(FOOTBALL_ROWS).map(([position, rows]) => {
    const listSide = (side: Side) =>
      entries
        .filter(
          ({ player, team }) =>
            team === getSideTeam(inputs.game, side) && player.fantasy_positions?.[0] === position,
        )
        .slice(0, rows);
    return { key: position, away: listSide('away'), home: listSide('home') };
  });
}
