import { DAILY_WAIVERS_DAYS_TYPE, type DailyWaiversDayType } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import {
  getWeeklyWaiverRun,
  loadCustomDailyWaivers,
  saveCustomDailyWaivers,
} from '@/rules/waivers';
import type { League } from '@/state/league';
import { getServerTime } from '@/utils/server_time';
import { getTimeInTimezone, US_EASTERN, US_PACIFIC } from '@/utils/time_zones';
import { nameWeekday } from '../weekdays';

type Settings = League['settings'];

const { FA, WAIVER, LOCKED, WAIVERFA } = DAILY_WAIVERS_DAYS_TYPE;

/** What a day can be, in the order in which it is offered. */
export const DAY_TYPES = [FA, WAIVER, LOCKED, WAIVERFA];

/** Monday first. */
export const readWeek = (settings: Settings) =>
  [...loadCustomDailyWaivers(settings).days] as DailyWaiversDayType[];

export function changeDay(settings: Settings, day: number, type: DailyWaiversDayType) {
  const { hour } = loadCustomDailyWaivers(settings);
  const days = readWeek(settings).with(day, type).join('');
  return { daily_waivers_days: saveCustomDailyWaivers(days, hour).days };
}

export function nameHour(hour: number): string {
  if (hour === 0) return localize(KEYS.common.Midnight);
  if (hour === 12) return localize(KEYS.leagueRules.dailyWaivers.noon);
  return hour < 12 ? `${hour} AM` : `${hour - 12} PM`;
}

/** The hour is Pacific time for every league. */
export const getZoneLabel = () => getTimeInTimezone(getServerTime(), US_PACIFIC).format('z');

/** A day with what it allows, in a member's words. */
export function describeDay(settings: Settings, day: number): string {
  const texts = KEYS.leagueSettings.continuousWaiversDays;
  const { title } = {
    [FA]: texts.FA,
    [WAIVER]: texts.waiver,
    [LOCKED]: texts.locked,
    [WAIVERFA]: texts.waiverfa,
  }[readWeek(settings)[day]];
  return localize(title, {
    day: nameWeekday(day + 1),
    time: nameHour(loadCustomDailyWaivers(settings).hour),
    timezone: getZoneLabel(),
  });
}

/** What to say about a day whose waivers clear before the weekly ones, which they then precede. */
export function findWarning(settings: Settings, day: number): string | undefined {
  const run = getWeeklyWaiverRun(settings.waiver_day_of_week);
  if (run === undefined || readWeek(settings)[day] === LOCKED) return undefined;
  const weekly = getTimeInTimezone(run, US_PACIFIC);
  const { hour } = loadCustomDailyWaivers(settings);
  if (day * 24 + hour >= (weekly.isoWeekday - 1) * 24 + weekly.hour) return undefined;
  const shown = getTimeInTimezone(run, US_EASTERN);
  const time = `${nameWeekday(shown.isoWeekday, true)} ${shown.format('ha')}`;
  return localize(KEYS.leagueSettings.continuousWaivers.warning, { time });
}
