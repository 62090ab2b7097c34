import type { ScheduledGame } from '@/state/player';

/** "week_3" → "@BOS" away, "BOS" at home, or "BYE"; in a regular season also the week of the bye. */
export type TeamSchedule = { [week: `week_${number}`]: string | undefined; bye?: number };

/** Team → its schedule. A postponed game leaves its week free; a canceled one does not count. */
export function buildSchedules(games: readonly ScheduledGame[], seasonType: string) {
  const schedules: Record<string, TeamSchedule> = {};
  let lastWeek = 0;
  for (const game of games) {
    if (!game || game.status === 'canceled') continue;
    const { week, home, away } = game;
    schedules[home.team] ??= {};
    schedules[away.team] ??= {};
    lastWeek = Math.max(lastWeek, week);
    if (game.status === 'postponed') continue;
    schedules[home.team][`week_${week}`] = away.team;
    schedules[away.team][`week_${week}`] = `@${home.team}`;
  }
  for (const schedule of seasonType === 'regular' ? Object.values(schedules) : []) {
    for (let week = 1; week <= lastWeek; week += 1) {
      if (schedule[`week_${week}`]) continue;
      schedule[`week_${week}`] = 'BYE';
      schedule.bye = week;
    }
  }
  return schedules;
}
