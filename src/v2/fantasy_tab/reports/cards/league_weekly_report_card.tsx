import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import { getLeagueWeeklyReport, getMatchupsInLeague } from '@/state/league';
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
  // A corrected score changes the report, which stands right above the week's matchups.
  const scores = useAppSelector((state) =>
    getMatchupsInLeague(state, leagueId, week).map(getLegPoints).join(),
  );
  const { result, loading } = useLoadWhenMissing(
    `report ${leagueId} ${week} ${scores}`,
    (dispatch) => dispatch(getLeagueWeeklyReport(leagueId, week)),
  );
  // The last card stays until the next week's answer: the week strip below it must not jump.
  const [answer, setAnswer] = useState(result);
  if (!loading && answer !== result) setAnswer(result);
  const report = readReport(answer);
  const Card = REPORT_CARDS[sport];
  return report && Card ? <Card leagueId={leagueId} minMode report={report} /> : null;
}
