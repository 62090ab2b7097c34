/*
 * Loads the teams of each given sport, pools them in one search index and lists what the query
 * finds, so the sports that have answered can be searched while others still load or have failed.
 */
import { TeamService } from '@/core/services';
import { indexTeamsForSearch, searchTeams } from '@/rules/teams';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { SectionHeaderRow } from '@/ui/rows';
import { TeamList } from './team_list';

const { useTeamsBySports } = TeamService.Hooks;

interface SearchResultsProps {
  sports: readonly string[];
  query: string;
}

/** The teams of several sports that a text finds. */
export function ManageFavoriteTeamsSearchResults({ sports, query }: SearchResultsProps) {
  const requests = useTeamsBySports(sports);
  const index = indexTeamsForSearch(requests.flatMap(({ data }) => data?.teams ?? []));
  const failed = requests.filter(({ isLoadingError }) => isLoadingError);

  const explainNothing = () => {
    // The order matters: an empty result proves nothing while a request is pending, so loading
    // comes before failure, and failure before "No teams found".
    if (requests.some(({ isPending }) => isPending)) return <LoadingView />;
    if (failed.length === 0) return <EmptyView icon="search" title="No teams found" />;
    return (
      <FailedView
        onRetry={() => {
          // Sports that have answered are not asked again.
          for (const { refetch } of failed) refetch();
        }}
      />
    );
  };
  return (
    <TeamList
      hasSeveralSports
      header={query ? <SectionHeaderRow title="Search Results" /> : undefined}
      ListEmptyComponent={query ? explainNothing() : undefined}
      teams={searchTeams(index, query)}
    />
  );
}
