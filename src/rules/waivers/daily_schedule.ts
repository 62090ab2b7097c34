import {
  DAILY_WAIVERS_DAYS_DEFAULT,
  DAILY_WAIVERS_DAYS_TYPE,
  type DailyWaiversDayType,
} from '@/constants/league';
import type { BySport } from '@/constants/sports';
import { getServerTime } from '@/utils/server_time';
import { getTimeInTimezone, getTimeOfWallClock, US_PACIFIC } from '@/utils/time_zones';
import type { LeagueSettings } from '../league';

const { FA, WAIVER, LOCKED, WAIVERFA } = DAILY_WAIVERS_DAYS_TYPE;
const TYPES_BY_DIGIT = [FA, WAIVER, LOCKED, WAIVERFA];
const DAYS = 7;

/** Waivers run so many minutes past their hour. */
export const RUN_MINUTE = 5;

const ZONES: BySport<string> = {
  lck: 'Asia/Seoul',
  lec: 'UTC',
  vcs: 'Asia/Ho_Chi_Minh',
  cblol: 'America/Sao_Paulo',
};

/** The zone whose calendar says which day of the waiver week it is. */
const getWaiverTimeZone = (sport = '') => ZONES[sport] ?? US_PACIFIC;

/** Monday first. The stored number has two bits for each day, Monday's the lowest. */
export const decodeDailyWaiversDays = (stored: number): DailyWaiversDayType[] =>
  Array.from({ length: DAYS }, (_, day) => TYPES_BY_DIGIT[(stored >> (2 * day)) & 3]);

const readDays = ({ daily_waivers_days: stored }: LeagueSettings) =>
  typeof stored === 'number' ? decodeDailyWaiversDays(stored) : DAILY_WAIVERS_DAYS_DEFAULT;

/** The schedule as forms hold it: one character a day. */
export const loadCustomDailyWaivers = (settings: LeagueSettings = {}) => ({
  days: readDays(settings).join(''),
  hour: settings.daily_waivers_hour ?? 0,
});

/** The way back, to `daily_waivers_days` and `daily_waivers_hour`. */
export const saveCustomDailyWaivers = (days: string, hour: number) => ({
  days: [...days.padEnd(DAYS, WAIVER)].reduceRight((stored, type) => stored * 4 + Number(type), 0),
  hour,
});

/** Today and the days that follow it; none where the league has no daily waivers. */
function readWeekAhead(settings: LeagueSettings, sport: string | undefined, now: number) {
  if (!settings.daily_waivers) return [];
  const days = readDays(settings);
  const today = getTimeInTimezone(now, getWaiverTimeZone(sport)).isoWeekday - 1;
  return [...days.slice(today), ...days.slice(0, today)];
}

export const getDailyWaiversDayType = (
  settings: LeagueSettings = {},
  sport?: string,
  now = getServerTime(),
): DailyWaiversDayType | false => readWeekAhead(settings, sport, now)[0] ?? false;

/** Until when the daily schedule holds every player: 0 when it doesn't, "locked" when for ever. */
export function getDailyClearTime(
  settings: LeagueSettings,
  sport: string | undefined,
  now: number,
): number | 'locked' {
  const week = readWeekAhead(settings, sport, now);
  const [today = FA] = week;
  if (today === FA) return 0;
  const { year, month, day } = getTimeInTimezone(now, getWaiverTimeZone(sport));
  // The league's own zone gives the date, but the hour is Pacific time for every league.
  const runAfter = (days: number, hour = settings.daily_waivers_hour ?? 0) =>
    getTimeOfWallClock({ year, month, day: day + days, hour, minute: RUN_MINUTE }, US_PACIFIC);

  if (today === LOCKED) {
    const ahead = week.findIndex((type) => type !== LOCKED);
    if (ahead < 0) return 'locked';
    return week[ahead] === FA ? runAfter(ahead, 0) : runAfter(ahead);
  }
  const run = runAfter(0);
  if (now <= run) return run;
  return today === WAIVER ? runAfter(1) : 0;
}
