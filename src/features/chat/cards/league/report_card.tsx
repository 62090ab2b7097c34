import type { WeeklyReport } from '@/rules/reports';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import { LeagueWeeklyReportSummaryCard } from '@/v2/fantasy_tab/reports/cards/league_weekly_report_summary_card';
import { REPORT_CARDS } from '@/v2/fantasy_tab/reports/cards/weekly_report_view';
import { CardFrame } from '../card_frame';
import type { CardProps } from '../types';

/** A week's report, on the card of its league's sport. */
export function CommentEmbedLeagueReport({
  data: report,
  leagueId = '',
  showReactionsOnLongPress,
}: CardProps<WeeklyReport>) {
  const Card = REPORT_CARDS[useLeagueSport(leagueId) ?? ''];
  if (Card)
    return (
      <Card
        report={report}
        leagueId={leagueId}
        showReactionsOnLongPress={showReactionsOnLongPress}
      />
    );
  return (
    <CardFrame>
      <LeagueWeeklyReportSummaryCard
        report={report}
        showReactionsOnLongPress={showReactionsOnLongPress}
        smallMode
      />
    </CardFrame>
  );
}
