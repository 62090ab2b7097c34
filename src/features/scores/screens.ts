/*
 * Declares where each score screen lives in the navigation: in the shared stack, over the full
 * screen, in the bottom overlay or as a sheet. Each one is given as a dynamic import, so its
 * module is loaded only when that function runs.
 */
import { declareScreens, modal, screen, stack } from '@/navigation';

// The games above an open one turn its page to them.
const loadGame = () => import('./game/score_detail_screen');

/**
 * The tour's samples are typed against these keys, so a renamed screen has to be renamed there
 * too. The game screen is listed twice, as a page and as a modal, over one import.
 */
export const scoreScreens = declareScreens({
  SharedStackScreens: {
    ScoreIndexScreen: screen(() => import('./tab/score_index_screen'), { headerShown: false }),
    ScoreDetailScreen: screen(loadGame, { headerShown: false, identity: false }),
  },
  GlobalFullscreenModals: {
    ScoreDetailModal: screen(loadGame, 'ScoreDetailScreen', { identity: false }),
    ScoreStandingsModal: screen(
      () => import('./standings/score_standings_modal_screen'),
      'ScoreStandingsModalScreen',
    ),
    ManageFavoritesModalStack: stack('ManageFavoriteSportsScreen', {
      ManageFavoriteSportsScreen: screen(() => import('./favorites/manage_favorite_sports_screen')),
      ManageFavoriteTeamsScreen: screen(() => import('./favorites/manage_favorite_teams_screen')),
    }),
  },
  GlobalBottomOverlayModals: {
    SportLeagueGroupFilterModal: screen(
      () => import('./lists/sport_league_group_filter'),
      'SportLeagueGroupFilter',
    ),
  },
  sheets: {
    score_breakdown: modal(
      () => import('./breakdown/score_breakdown_modal'),
      'ScoreBreakdownModalContent',
      { label: 'Score breakdown', hideGrabHandle: true },
    ),
  },
});
