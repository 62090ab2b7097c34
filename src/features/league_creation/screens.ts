/*
 * Declares two stacks of fullscreen modals, one for making a league and one for continuing an old
 * one. Each screen sits behind a dynamic import, so its module is asked for only when that
 * function runs. The two renewal screens are spread into both stacks, which lets the list of last
 * season's leagues go on to them inside its own modal.
 */
import { declareScreens, screen, stack } from '@/navigation';

/** Also for whoever chooses among last season's leagues on the way to a new one. */
const renewal = {
  LeagueContinueTypeScreen: screen(() => import('./renewal/league_continue_type_screen')),
  LeagueContinueMemberScreen: screen(() => import('./renewal/league_continue_member_screen')),
};

/**
 * The keys are the route names that the steps pass to navigate, so a renamed key must change there
 * too.
 */
export const leagueCreationScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueContinueTypeScreenStack: stack('LeagueContinueTypeScreen', renewal),
    CreateFantasyModal: stack('ChooseGameScreen', {
      ChooseGameScreen: screen(() => import('./chooser/choose_game_screen')),
      CreateFootballLeagueScreen: screen(() => import('./intro/create_football_league_screen')),
      CreateNbaLeagueScreen: screen(() => import('./intro/create_nba_league_screen')),
      CreateCbbScreen: screen(() => import('./intro/create_cbb_screen')),
      CreateLolIntroScreen: screen(() => import('./intro/create_lol_intro_screen')),
      CreateLeagueModeScreen: screen(() => import('./steps/create_league_mode_screen')),
      CreateLeagueNameScreen: screen(() => import('./steps/create_league_name_screen')),
      DuplicateLeagueSettingsScreen: screen(
        () => import('./steps/duplicate_league_settings_screen'),
      ),
      CreateLeagueTypeScreen: screen(() => import('./steps/create_league_type_screen')),
      CreateLeagueTeamsScreen: screen(() => import('./steps/create_league_teams_screen')),
      CreateLeagueDraftTypeScreen: screen(() => import('./steps/create_league_draft_type_screen')),
      RenewLeaguesListScreen: screen(() => import('./renewal/renew_leagues_list_screen')),
      ...renewal,
    }),
  },
});
