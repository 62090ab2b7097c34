import { getLeagueWeeklyReport } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { readReport } from '../report_record';
import { REPORT_CARDS } from './weekly_report_view';

interface LeagueWeeklyReportCardProps {
  leagueId: string;
  sport: string;
  week: number;
}

/** The way to a past week's report; nothing until it is here, or where there is none. */
export function LeagueWeeklyReportCard({ leagueId, sport, week }: LeagueWeeklyReportCardProps) {
  const { result } = useLoadWhenMissing(`report ${leagueId} ${week}`, (dispatch) =>
    dispatch(getLeagueWeeklyReport(leagueId, week)),
  );
  const report = readReport(result);
  const Card = REPORT_CARDS[sport];
  return report && Card ? <Card leagueId={leagueId} minMode report={report} /> : null;
}
