import { type BySport, SCORE_SPORTS } from '@/constants/sports';

type Calendars = BySport<{ season_type: string }>;

const WEIGHTS: Partial<Record<string, number>> = { off: 1, pre: 2, post: 4 };
const IN_SEASON = 3;
/** Football leads even while it rests. */
const FOOTBALL = 5;

/** What the user has chosen, as it is stored: "nba,nfl". */
export const readSportOrder = (stored: string | undefined): readonly string[] =>
  stored ? stored.split(',') : [];

/**
 * The sports of the scores that have a calendar. With an order of the user's, those that are being
 * played come first, and among them his own order holds.
 */
export function orderSports(calendars: Calendars, chosen: readonly string[] = []): string[] {
  const placeOf = (sport: string) => {
    const place = chosen.indexOf(sport);
    return place < 0 ? chosen.length : place;
  };
  const isResting = (sport: string) => Number(calendars[sport]?.season_type === 'off');
  const weigh = (sport: string) =>
    sport === 'nfl' ? FOOTBALL : (WEIGHTS[calendars[sport]?.season_type ?? ''] ?? IN_SEASON);
  return SCORE_SPORTS.filter((sport) => calendars[sport]).sort((first, second) =>
    chosen.length > 0
      ? isResting(first) - isResting(second) || placeOf(first) - placeOf(second)
      : weigh(second) - weigh(first),
  );
}
