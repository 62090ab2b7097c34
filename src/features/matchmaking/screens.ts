/*
 * Declares the matchmaking screens in two groups, full-screen modals and one sheet. Each entry
 * wraps its import in a function, so a screen's module loads only once that function is called.
 */
import { declareScreens, modal, screen } from '@/navigation';

/**
 * The sheet names the export to take from its module, while the screens pass the import alone.
 */
export const matchmakingScreens = declareScreens({
  GlobalFullscreenModals: {
    MatchmakingLobbyScreen: screen(() => import('./lobby/matchmaking_lobby_screen'), {
      identity: 'sport',
    }),
    MatchmakingPreferencesScreen: screen(
      () => import('./preferences/matchmaking_preferences_screen'),
    ),
    MatchmakingToggleScreen: screen(() => import('./preferences/matchmaking_toggle_screen')),
    MatchmakingLeaguePreferencesScreen: screen(
      () => import('./recruiting/matchmaking_league_preferences_screen'),
    ),
    MatchmakingLeagueRecruitScreen: screen(
      () => import('./recruiting/matchmaking_league_recruit_screen'),
    ),
  },
  sheets: {
    matchmaking_carousel: modal(
      () => import('./carousel/matchmaking_carousel_modal'),
      'MatchmakingCarouselModal',
      { label: 'Leagues that look for members', hideGrabHandle: true },
    ),
  },
});
