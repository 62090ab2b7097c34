import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { getSportsWithLeagueGroups } from '@/constants/league_groups';
import type { BySport } from '@/constants/sports';
import { TeamService } from '@/core/services';
import { useAppNavigation } from '@/navigation';
import { getDefaultLeagueGroupsForScores } from '@/rules/games';

const { useTeamsBySportsMap } = TeamService.Hooks;

/** Sport → the conference, or the best of the poll, to which its games are narrowed. */
export type LeagueGroups = BySport<string | undefined>;

/** They live in the screen's params, so that each tab's stack has its own. */
export function useLeagueGroups(): LeagueGroups {
  const params: { filters?: LeagueGroups } | undefined = use(NavigationRouteContext)?.params;
  const sports = getSportsWithLeagueGroups();
  const teamsBySport = useTeamsBySportsMap(sports);
  return params?.filters ?? getDefaultLeagueGroupsForScores(teamsBySport, sports);
}

/** Leads back to the screen beneath whatever panel asked for the choice. */
export function useChooseLeagueGroup() {
  const navigation = useAppNavigation();
  const groups = useLeagueGroups();
  return (sport: string, group: string | undefined) =>
    navigation.navigate('ScoreIndexScreen', { filters: { ...groups, [sport]: group } });
}
