/*
 * Turns the clock fields of a game's metadata into seconds left, and those into the share played.
 * Each sport with a clock has a reader that handles its own breaks and endings and leaves the rest
 * to one shared count. Baseball has no clock and goes by outs instead, while a sport without a
 * reader yields zero for both.
 */
import type { Score } from '@/core/services';

type Metadata = NonNullable<Score['metadata']>;

const STOPPED = ['complete', 'closed', 'postponed'];

/** The periods still to come and the clock of the running one; overtime counts as nothing. */
function countSeconds(periods: number, periodSeconds: number, period: unknown, clock: unknown) {
  // No period means not begun, so the full length remains; the share played relies on this to
  // learn a game's whole length.
  if (!period) return periods * periodSeconds;
  // Negated so that a period that is no number, such as "OT", also ends here: NaN fails every
  // comparison.
  if (!(Number(period) <= periods)) return 0;
  // A missing clock becomes the text "undefined", whose parts fall to 0 instead of spreading NaN.
  const [minutes = 0, seconds = 0] = `${clock}`.split(':').map((part) => Number(part) || 0);
  return periodSeconds * (periods - Number(period)) + 60 * minutes + seconds;
}

function readFootballClock({ quarter, is_over, time_remaining }: Metadata) {
  if (quarter && is_over) return 0;
  // Halftime is no number and must be caught before the count, which would return 0 for it; two
  // quarters of 900 seconds remain.
  return /^half/i.test(`${quarter}`) ? 1800 : countSeconds(4, 900, quarter, time_remaining);
}

const CLOCKS: Partial<Record<string, (game: Metadata) => number>> = {
  nfl: readFootballClock,
  cfb: readFootballClock,
  cbb: ({ status, half, clock }) => {
    if (STOPPED.includes(status)) return 0;
    return status === 'halftime' ? 1200 : countSeconds(2, 1200, half, clock);
  },
  nba: ({ status, quarter_num, clock }) => {
    if (STOPPED.includes(status)) return 0;
    return quarter_num && status === 'halftime' ? 1440 : countSeconds(4, 720, quarter_num, clock);
  },
  nhl: ({ status, period, clock }) =>
    STOPPED.includes(status) ? 0 : countSeconds(3, 1200, period, clock),
};

/** The seconds left on a game's own clock. */
export const gameTimeRemaining = (sport: string, metadata: Score['metadata']): number =>
  (metadata && CLOCKS[sport]?.(metadata)) || 0;

/**
 * Nine innings of two halves with three outs each.
 */
const OUTS_OF_GAME = 54;

function getShareOfOuts({ status, current_inning, current_inning_half, current_outs }: Metadata) {
  if (status === 'closed') return 1;
  if (!current_inning || !current_inning_half) return 0;
  // The bottom half starts with the three outs of the top half already made.
  const ofTopHalf = current_inning_half === 'B' ? 3 : 0;
  return (6 * (current_inning - 1) + ofTopHalf + Number(current_outs ?? 0)) / OUTS_OF_GAME;
}

/** The share of a game that has been played: 0 to 1, and more in extra innings. */
export function getGameTimeElapsedPercentage(sport: string, metadata: Score['metadata']): number {
  if (!metadata) return 0;
  if (sport === 'mlb') return getShareOfOuts(metadata);
  // Empty metadata reads as a game not begun, which gives 3600 for football. A sport without a
  // reader gives 0, and the next line then returns that 0 rather than dividing by it.
  const whole = gameTimeRemaining(sport, {});
  return whole && (whole - gameTimeRemaining(sport, metadata)) / whole;
}
