/*
 * Supplies the props with which a tour opens the report screens, by loading a demo league and
 * fetching a real report for it.
 */
import type { Demo, TourSamples } from '@/navigation';
import { getLeagueWeeklyReport } from '@/state/league';
import { readReport } from './report_record';
import type { reportScreens } from './screens';

const lastReport =
  (leagueName?: string) =>
  async ({ dispatch, loadLeague }: Demo) => {
    const { league, leagueId } = await loadLeague(leagueName);
    // Falls back to week 1 when no leg has been scored; a failed fetch yields an empty report.
    const week = league.settings.last_scored_leg ?? 1;
    const report = readReport(await dispatch(getLeagueWeeklyReport(leagueId, week))) ?? {};
    return { leagueId, sport: league.sport, report };
  };

export const reportSamples = {
  weekly_report: { football: lastReport(), basketball: lastReport('Hardwood Social') },
  LeagueWeeklyReportScreen: lastReport(),
} satisfies TourSamples<typeof reportScreens>;
