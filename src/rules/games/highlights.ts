/*
 * Tells from a game's status, points and scoreboard which side has lost, is batting or is in the
 * red zone, and reads the runners and the batter for display. Everything is computed afresh from
 * the arguments. A scoreboard without the needed fields gives false, an empty list or an empty
 * text.
 */
import type { Score } from '@/core/services';
import type { Scoreboard } from './scoreboard';
import { getOtherSide, getSidePoints, getSideTeam, type Side } from './sides';

/* What makes one side of a game stand out where its score is shown. */

export const isLosingSide = (game: Score, side: Side): boolean =>
  game.status === 'complete' && getSidePoints(game, side) < getSidePoints(game, getOtherSide(side));

/**
 * Between the halves of an inning ("M") neither side matches.
 */
const BATS_IN: Record<Side, string> = { away: 'T', home: 'B' };

export const isBattingSide = ({ metadata }: Score, side: Side): boolean =>
  metadata?.current_inning_half === BATS_IN[side];

/**
 * Possession must be present before it is compared, or a missing one would equal a missing team
 * name.
 */
export const isRedZoneSide = (game: Score, side: Side): boolean =>
  game.status === 'in_game' &&
  Boolean(game.metadata?.red_zone && game.metadata.possession) &&
  game.metadata.possession === getSideTeam(game, side);

/** Where the runners ended; while none has moved, where they began. */
export function getOccupiedBases({ current_runners }: Scoreboard = {}): number[] {
  const runners = current_runners ?? [];
  // One finite end switches all runners to their ends: with one going from 1 to 2 and another on 3
  // without an end, the result is [2].
  const hasMoved = runners.some(({ ending_base }) => Number.isFinite(ending_base));
  return runners
    .map((runner) => (hasMoved ? runner.ending_base : runner.starting_base))
    .filter((base): base is number => Number.isInteger(base));
}

/** "C. Nolan". */
export function getShortBatterName({ current_inning_hitter: name }: Scoreboard = {}): string {
  const [first, ...others] = name?.trim().split(/\s+/) ?? [];
  return others.length > 0 ? `${first[0]}. ${others.join(' ')}` : (first ?? '');
}
