/*
 * Builds its pictures once, on import: a white symbol for channels in general, and a toned tile
 * for each of three sports.
 */
import { tile } from '../art/marks';
import { square } from '../art/shapes';
import { symbol } from '../art/symbols';
import { WHITE } from '../art/tones';

export const channelImages = {
  generic: square(34, [symbol('chatbubbles', 50, 50, 72, WHITE)]),
} as const;

/** The sports whose channels wear a badge. */
export const channelSportImages = {
  mlb: tile('baseball', 'red'),
  nba: tile('basketball', 'orange'),
  nfl: tile('american-football', 'mint'),
} as const;
