import { calcScore, type StatMap } from '@/rules/scoring';
import type { PlayerStatLine } from '@/state/player';
import { type ById, indexBy } from '@/utils/records';
import type { DraftPanelPlayer } from './draft_panel_player';

type Lines = readonly PlayerStatLine[];

export interface PoolLines {
  lines?: Lines;
  /** Where the pool also shows how its players did before. */
  lastSeason?: Lines;
  /** Only their players are offered; none for all. */
  teams?: readonly string[];
}

interface PoolRules {
  sport: string;
  isSortedByName: boolean;
  isHideAdp: boolean;
  /** Points are counted as in the draft's league. */
  scoring?: StatMap | null;
}

const byFirstName = (one: PlayerStatLine, other: PlayerStatLine) => {
  const [a, b] = [one, other].map(({ player }) => player?.first_name || 'ZZ');
  return a < b ? -1 : Number(a > b);
};

/** A past season's numbers hold over the projected ones, and say how many games were won. */
function withLastSeason(line: PlayerStatLine, last: PlayerStatLine | undefined): PlayerStatLine {
  if (!last) return line;
  const { win = 0, gp } = last.stats;
  const rate = gp ? { wr: Math.round((100 * win) / gp) } : undefined;
  return { ...line, stats: { ...line.stats, ...last.stats, ...rate } };
}

/** The players of a draft in their order, each once. */
export function buildPool({ lines = [], lastSeason = [], teams }: PoolLines, rules: PoolRules) {
  const { sport, isSortedByName, isHideAdp, scoring } = rules;
  const before = indexBy(lastSeason, ({ player_id }) => player_id);
  const sorted = isSortedByName ? [...lines].sort(byFirstName) : lines;
  const players: Record<string, DraftPanelPlayer> = {};
  sorted.forEach((held, place) => {
    if (players[held.player_id]) return;
    const line = withLastSeason(held, before[held.player_id]);
    const fpts = scoring && line.stats && { fpts: calcScore(sport, line.stats, scoring, true) };
    players[line.player_id] = {
      ...line,
      stats: { ...line.stats, ...fpts },
      rank: place + 1,
      isHideAdp,
      primaryPosition:
        (sport === 'nfl' ? line.player?.fantasy_positions?.[0] : line.player?.position) ?? '',
    };
  });
  const isOffered = ({ team }: PlayerStatLine) => !teams?.length || teams.includes(team ?? '');
  const ids = new Set(sorted.filter(isOffered).map(({ player_id }) => player_id));
  return { ids: [...ids], players: players as ById<DraftPanelPlayer> };
}
