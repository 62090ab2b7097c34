import type { WeekPlan } from './sport';
import type { Player } from './types';

/** Two players who exchange their clubs in the course of a season. */
export interface ClubTrade {
  time: number;
  /** By player id. */
  moves: Map<string, { from: string; to: string }>;
}

export function planTrade(
  { time, teams }: NonNullable<WeekPlan['trade']>,
  players: readonly Player[],
): ClubTrade {
  const moves = teams.map((from, index) => {
    const player = players.find((one) => one.team === from && !one.injury_status)!;
    return [player.player_id, { from, to: teams[1 - index] }] as const;
  });
  return { time, moves: new Map(moves) };
}

/** The club that a player belongs to at a time. */
export function teamAt(trade: ClubTrade | undefined, player: Player, time: number) {
  const move = trade?.moves.get(player.player_id);
  if (!trade || !move) return player.team;
  return time < trade.time ? move.from : move.to;
}
