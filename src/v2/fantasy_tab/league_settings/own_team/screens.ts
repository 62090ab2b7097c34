import { declareScreens, screen } from '@/navigation';

/** A member's own side of a league: in the league's menu, and in that of their team. */
export const ownTeamScreens = declareScreens({
  GenericStackScreens: {
    AvatarSelectorScreen: screen(() => import('@/features/profile/avatar_selector_screen')),
    EditLeagueTeamScreen: screen(() => import('./edit_league_team_screen')),
    LeagueAlertPrefScreen: screen(() => import('./league_alert_pref_screen')),
    EditLeagueKeepersScreen: screen(() => import('./edit_league_keepers_screen')),
  },
});
