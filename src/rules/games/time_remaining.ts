import type { Score } from '@/core/services';

type Metadata = NonNullable<Score['metadata']>;

const STOPPED = ['complete', 'closed', 'postponed'];

/** The periods still to come and the clock of the running one; overtime counts as nothing. */
function countSeconds(periods: number, periodSeconds: number, period: unknown, clock: unknown) {
  if (!period) return periods * periodSeconds;
  if (!(Number(period) <= periods)) return 0;
  const [minutes = 0, seconds = 0] = `${clock}`.split(':').map((part) => Number(part) || 0);
  return periodSeconds * (periods - Number(period)) + 60 * minutes + seconds;
}

const CLOCKS: Partial<Record<string, (game: Metadata) => number>> = {
  nfl: ({ quarter, is_over, time_remaining }) => {
    if (quarter && is_over) return 0;
    return /^half/i.test(`${quarter}`) ? 1800 : countSeconds(4, 900, quarter, time_remaining);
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
