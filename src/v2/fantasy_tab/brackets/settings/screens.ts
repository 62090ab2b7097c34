/*
 * Declares the settings of a bracket as a stack of their own that starts at
 * `BracketSettingsScreen`, and the member list among the generic screens.
 */
import { declareScreens, screen, stack } from '@/navigation';
import { ownTeamScreens } from '../../league_settings/own_team/screens';

/**
 * Taken over rather than declared anew, so renaming a bracket uses the same screens as renaming a
 * team.
 */
const { AvatarSelectorScreen, EditLeagueTeamScreen } = ownTeamScreens.GenericStackScreens;

export const bracketSettingsScreens = declareScreens({
  GlobalFullscreenModals: {
    BracketSettingsModalStack: stack('BracketSettingsScreen', {
      BracketSettingsScreen: screen(() => import('./bracket_settings_screen')),
      EditLeagueTeamScreen,
      AvatarSelectorScreen,
    }),
  },
  /** In the league's menu. */
  GenericStackScreens: {
    BracketMemberScreen: screen(() => import('./bracket_member_screen')),
  },
});
