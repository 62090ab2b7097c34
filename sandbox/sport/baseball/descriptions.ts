/*
 * Turns a simulated game into the fields that are sent for its score, its current situation and
 * its pitches, and puts a player's stats into words. The latest pitch decides most of it, since it
 * carries the score and the state of the diamond after it.
 */
import { hasStarted } from '@/rules/games/game_data';
import { counted } from '@/utils/text';
import { fullName } from '../players';
import type { GameView } from '../sport';
import type { Player, Stats } from '../types';
import type { Pitch } from './simulate_game';

const listInnings = (runs: number[]) => runs.map((ofInning) => ({ runs: ofInning }));

export function describeGame({ fixture, status, scoring }: GameView, latest: Pitch | undefined) {
  // The home side has no runs, not even none, in an inning in which it hasn't batted.
  const batted = scoring.home.length - (latest?.half === 'T' ? 1 : 0);
  // Spreading `false` or `undefined` adds nothing: before the start there is no inning, and
  // outside a running game no diamond. Without a pitch both scores are 0.
  return {
    home_team: {
      team: fixture.home,
      score: latest?.homePoints ?? 0,
      scoring: listInnings(scoring.home.slice(0, batted)),
    },
    away_team: {
      team: fixture.away,
      score: latest?.awayPoints ?? 0,
      scoring: listInnings(scoring.away),
    },
    ...(hasStarted({ status }) && latest && { current_inning: latest.inning }),
    ...(status === 'in_game' && latest && describeDiamond(latest)),
  };
}

/**
 * After the third out of a top half the half becomes "M", while a bottom half stays "B". The pitch
 * still lists those left on base, so the third out has to clear the runners.
 */
const describeDiamond = ({ half, outs, balls, strikes, bases, batter, pitcher, team }: Pitch) => ({
  current_inning_half: half === 'T' && outs === 3 ? 'M' : half,
  current_outs: outs,
  current_balls: balls,
  current_strikes: strikes,
  current_runners: outs === 3 ? [] : bases.map((base) => ({ ending_base: base })),
  current_inning_hitter: fullName(batter),
  current_inning_pitcher: fullName(pitcher),
  possession: team,
});

/** A pitch that leaves the batter at the plate has no description. */
export const describePlay = (pitch: Pitch) => ({
  type: pitch.type,
  description: pitch.description,
  inning_number: pitch.inning,
  half: pitch.half,
  team: pitch.team,
  outs: pitch.outs,
  balls: pitch.balls,
  strikes: pitch.strikes,
  play_stats: pitch.credits.map(([playerId, stats]) => ({ player_id: playerId, stats })),
});

/**
 * Whoever has got outs as a pitcher is described by them, others by their batting.
 */
export const summarise = (_player: Player, stats: Stats) => {
  const { p_outs: outs, p_strike_outs: strikeOuts = 0, hits = 0, at_bats = 0, rbis = 0 } = stats;
  return outs
    ? `got ${counted(outs, 'out')}, ${strikeOuts} of them on strikes`
    : `had ${counted(hits, 'hit')} in ${counted(at_bats, 'at-bat')}, with ${rbis} runs batted in`;
};
