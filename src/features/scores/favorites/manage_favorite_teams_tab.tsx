import { TeamService } from '@/core/services';
import { listFollowable, sortByCode } from '@/rules/teams';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import type { TabSceneProps } from '@/ui/tabs';
import { TeamList } from './team_list';

const { useFavoriteTeams, useTeamsBySport } = TeamService.Hooks;

/** The teams that the user follows. */
export function ManageFavoriteTeamsTab() {
  const { data: teams, isError, refetch } = useFavoriteTeams();
  // Data is checked before the error, so a list that is already there stays on screen when a later
  // fetch fails.
  if (!teams) return isError ? <FailedView onRetry={refetch} /> : <LoadingView />;
  // An empty list is truthy and passes the check above, so it needs its own.
  if (teams.length === 0) return <EmptyView icon="star-outline" title="No favorites yet" />;
  return <TeamList hasSeveralSports optimisticallyRemoveOnUnfavorite teams={sortByCode(teams)} />;
}

/** All teams of the sport that the tab's `meta` names. */
export function ManageFavoriteTeamBySportTab({ route }: Pick<TabSceneProps, 'route'>) {
  const { data, isError, refetch } = useTeamsBySport(route.meta?.sport ?? '');
  if (!data) return isError ? <FailedView onRetry={refetch} /> : <LoadingView />;
  return <TeamList teams={sortByCode(listFollowable(data.teams))} />;
}
