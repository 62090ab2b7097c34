import { calcScore, getScoringRowsOf } from '@/rules/scoring';
import { PlayerStatFields } from '@/rules/stats';
import type { League, StatCorrections } from '@/state/league';

export interface CorrectionLine {
  key: string;
  label: string;
  before: number;
  after: number;
  /** What the correction is worth in the league. */
  points: number;
}

export interface CorrectedPlayer {
  playerId: string;
  lines: CorrectionLine[];
}

interface Starters {
  /** Of all the league's teams in that week. */
  all: readonly string[];
  own: readonly string[];
}

/** A week's corrections that changed points in a league: those of its starters, the user's own first. */
export function listCorrections(
  league: League,
  corrections: StatCorrections = {},
  starters: Starters,
  isShort = false,
): CorrectedPlayer[] {
  const { sport, scoring_settings: scoring } = league;
  const rows = new Map(getScoringRowsOf(league).map((row) => [row.key, row]));
  const started = new Set(starters.all);
  const own = new Set(starters.own);

  const listLines = (playerId: string) =>
    Object.entries(corrections[playerId]).flatMap(([key, change]): CorrectionLine | [] => {
      const field = PlayerStatFields[sport]?.[key];
      const label = (isShort ? field?.abbr : field?.name) || rows.get(key)?.description;
      if (!label || !rows.has(key) || !scoring?.[key]) return [];
      const before = change[0] ?? 0;
      const after = change[1] ?? 0;
      return {
        key,
        label,
        before,
        after,
        points: calcScore(sport, { [key]: after - before }, scoring),
      };
    });

  const players = Object.keys(corrections)
    .filter((playerId) => started.has(playerId))
    .map((playerId) => ({ playerId, lines: listLines(playerId) }))
    .filter(({ lines }) => lines.length > 0);
  const isOwn = ({ playerId }: CorrectedPlayer) => own.has(playerId);
  return [...players.filter(isOwn), ...players.filter((player) => !isOwn(player))];
}

/** Rounded before the sign is chosen, so that a trace of a point has none. */
export function formatCorrection(points: number): string {
  if (points === 0) return '-';
  const text = points.toFixed(1);
  return Number(text) > 0 ? `+${text}` : text;
}
