/*
 * Declares where the screens and sheets of minis live: in the shared stack, as fullscreen modals
 * or as sheets. Each is given as a function that imports its module, so declaring it here doesn't
 * load it.
 */
import { declareScreens, modal, screen } from '@/navigation';

/**
 * One declaration serves eight routes, four in the stack and four among the fullscreen modals, so
 * an option changed here changes for all of them.
 */
const dailyDrafts = screen(() => import('./async_sport/daily_drafts_screen'), 'DailyDraftsScreen', {
  headerShown: false,
});

export const miniScreens = declareScreens({
  SharedStackScreens: {
    MinisIndexScreen: screen(() => import('./list/minis_index_screen'), { headerShown: false }),
    ViewMini: screen(() => import('./view/mini_view_screen'), 'MiniViewScreen', {
      headerShown: false,
      // It keeps clear of the tab bar by itself, also while that moves.
      cardStyle: { flex: 1, paddingBottom: 0 },
    }),
    DailyDraftsOnboardingScreen: dailyDrafts,
    DailyDraftsLobbyScreen: dailyDrafts,
    DailyDraftsEntryDetailScreen: dailyDrafts,
    DailyDraftsTutorialScreen: dailyDrafts,
    DailyDraftsCheckLocationScreen: screen(
      () => import('@/features/wallet/location/check_location_screen'),
      'CheckLocationScreen',
      { headerShown: false },
    ),
  },
  GlobalFullscreenModals: {
    DailyDraftsSettingsScreen: dailyDrafts,
    DailyDraftsInfoBonusScreen: dailyDrafts,
    DailyDraftsBonusScreenStack: dailyDrafts,
    DailyDraftsDraftStartCtaFullscreenModal: dailyDrafts,
  },
  sheets: {
    mini_entitlements: modal(
      () => import('./rights/mini_entitlements_modal'),
      'MiniEntitlementsModal',
      { label: 'Manage Permissions', hideGrabHandle: true },
    ),
  },
});
