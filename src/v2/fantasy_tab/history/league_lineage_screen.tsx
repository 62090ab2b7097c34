/*
 * Lists the other leagues in this one's lineage, latest first. The league itself is taken out by
 * its id, and if nothing is left the empty view says that this is its first season.
 */
import { CollapsingTitleScreen } from '@/navigation';
import { latestFirst } from '@/rules/history';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { PreviousLeaguesList } from '../leagues_index/previous/previous_leagues_list';
import { useHistoryReport } from './use_history';

/** A league's earlier seasons, each leading to the league that it was then. */
export function LeagueLineageScreen({ leagueId }: { leagueId: string }) {
  const { report, loading, hasFailed, retry } = useHistoryReport(leagueId);
  const lineage = latestFirst(report.lineage ?? []).filter((one) => one.league_id !== leagueId);

  // The order of the checks matters: a missing lineage counts as empty, so without the first two a
  // league would be said to be in its first season while its report is still loading or has
  // failed.
  function renderList() {
    if (loading) return <LoadingView />;
    if (hasFailed) return <FailedView onRetry={retry} />;
    if (lineage.length > 0) return <PreviousLeaguesList lineage={lineage} />;
    return (
      <EmptyView
        icon="time-outline"
        message="When you renew this league, its earlier seasons are kept here."
        title="This is its first season"
      />
    );
  }

  return <CollapsingTitleScreen title="Previous Leagues">{renderList()}</CollapsingTitleScreen>;
}
