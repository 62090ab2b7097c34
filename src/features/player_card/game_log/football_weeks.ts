import type { StatMap } from '@/rules/scoring';
import type { LinesByWeek } from '@/state/player';
import type { TeamSchedule } from '@/state/team';
import type { ById } from '@/utils/records';
import { lineOfWeek } from '../projections/use_weekly_lines';

export interface LoggedWeek {
  label: string;
  /** "BOS", "@BOS" or "BYE"; empty where the schedule doesn't say. */
  opponent: string;
  stats?: StatMap;
}

export const BYE = 'BYE';

interface RegularSeason {
  count: number;
  lines?: LinesByWeek;
  projections?: LinesByWeek;
  schedules?: ById<TeamSchedule>;
  /** His present team, for the weeks before any line names one. */
  team?: string;
}

/** Every week, with the opponent of the team that he was with at that time. */
export function listRegularWeeks({ count, lines, projections, schedules, team }: RegularSeason) {
  const weeks: LoggedWeek[] = [];
  let teamOfWeek = team ?? '';
  for (let week = 1; week <= count; week += 1) {
    const line = lineOfWeek(lines, week);
    teamOfWeek = line?.team ?? lineOfWeek(projections, week)?.team ?? teamOfWeek;
    const opponent = schedules?.[teamOfWeek]?.[`week_${week}`] ?? line?.opponent ?? '';
    weeks.push({ label: String(week), opponent, stats: line?.stats });
  }
  // Not every team plays to the season's last week.
  const last = schedules ? weeks.findLastIndex(({ opponent, stats }) => opponent || stats) : -1;
  return last < 0 ? weeks : weeks.slice(0, last + 1);
}

const ROUNDS = ['WC', 'DIV', 'CON', 'SB'];

/** The rounds that he played, after the one that his team may have been spared. */
export function listPlayoffWeeks(lines: LinesByWeek): LoggedWeek[] {
  const rounds = ROUNDS.map((label, index) => {
    const line = lineOfWeek(lines, index + 1);
    return { label, opponent: line?.opponent ?? (index === 0 ? BYE : ''), stats: line?.stats };
  });
  const hasPlayed = rounds.slice(0, 2).some(({ stats }) => stats);
  return hasPlayed ? rounds.filter(({ opponent }) => opponent) : [];
}
