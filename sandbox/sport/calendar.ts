import { seasonsAYear, shiftSeason, shiftYear } from '@/rules/league';
import { DAY } from '../clock';
import { Refusal } from '../domain';
import { dateOf } from './dates';
import type { Season } from './season';
import type { Sport } from './sport';

/** Where a sport stands when the world begins: a week, or one of these. */
export type Phase = number | 'before' | 'playoffs' | 'over';

declare module '../domain' {
  interface Setup {
    /** By sport, e.g. `{ nfl: 'playoffs', nba: 3 }`. */
    phases?: Record<string, Phase>;
  }
}

/** The week of a phase; 0 lies before the season, and one more than it has lies after it. */
export function weekOfPhase(sport: Sport, phase: Phase = sport.usualWeek): number {
  const named = { before: 0, playoffs: sport.playoffWeek, over: sport.weeks + 1 };
  const week = typeof phase === 'number' ? phase : named[phase];
  if (Number.isInteger(week) && week >= 0 && week <= named.over) return week;
  throw new Refusal(`"${phase}" is no phase of ${sport.key}.`, 'invalid_request');
}

/** The calendar of a sport. Once a season is over, the next one is named, and has not begun. */
export function sportInfo(season: Season) {
  const { sport, week, name } = season;
  const isOver = week > sport.weeks;
  const present = isOver ? shiftSeason(name, 1) : name;
  const start = season.games[0].fixture.startTime;
  const startDate = dateOf(start);
  const nextStart =
    seasonsAYear(name) > 1
      ? dateOf(start + (365 / seasonsAYear(name)) * DAY)
      : shiftYear(startDate, 1);
  const presentStart = isOver ? nextStart : startDate;
  return {
    season: present,
    season_type: isOver ? 'off' : week === 0 && !sport.hasPlayInWeek ? 'pre' : sport.seasonType,
    week: isOver ? 0 : week,
    leg: isOver ? 0 : week,
    display_week: isOver ? 0 : season.leg,
    // Leagues go on to it with everybody else: whoever shows the season that is over counts back.
    league_season: present,
    league_create_season: present,
    league_create_season_start_date: presentStart,
    previous_season: shiftSeason(present, -1),
    season_start_date: presentStart,
    ...(isOver && {
      promo_types: ['slider'],
      promo_start_date: startDate,
      promo_end_date: presentStart,
    }),
  };
}
