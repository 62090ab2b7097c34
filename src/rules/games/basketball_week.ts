import { dayjs } from '@/utils/dates';
import { getServerTime } from '@/utils/server_time';

/** One day of a basketball week; `game_id` is empty on a day without a game. */
export interface WeekDayGame {
  day: string;
  game_id: string;
}

export const WEEKDAYS = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'] as const;

export const NBA_DEFAULT_WEEK_GAMES: readonly WeekDayGame[] = WEEKDAYS.map((day) => ({
  day,
  game_id: '',
}));

/** A basketball game's id begins with its date, as YYYYMMDD. */
export const getDateOfGameId = (gameId: string) => gameId.slice(0, 8);

/** The place of a date (YYYY-MM-DD or YYYYMMDD) in its week: Monday is 0. */
export const getWeekdayIndex = (date: string) => (dayjs(date).day() + 6) % 7;

/**
 * Today's place in the week of a game: below 0 before its Monday, above 6 after its Sunday. A week
 * ends at the league's midnight, when the device's weekday may be a Monday already or a Sunday still.
 */
export function getTodayIndex(gameId: string | undefined, now = getServerTime()): number {
  const today = dayjs(now).startOf('day');
  const date = gameId ? getDateOfGameId(gameId) : today.format('YYYYMMDD');
  return getWeekdayIndex(date) + today.diff(date, 'day');
}

/** The seven days, with each game on its own; of two on one day, the later in the list. */
export function layGamesOnWeek(gameIds: readonly string[]): WeekDayGame[] {
  const weekdays = gameIds.map((gameId) => getWeekdayIndex(getDateOfGameId(gameId)));
  return WEEKDAYS.map((day, index) => ({
    day,
    game_id: gameIds[weekdays.lastIndexOf(index)] ?? '',
  }));
}
