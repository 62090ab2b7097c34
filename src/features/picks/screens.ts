import { createScreenWithChatModal, createSquadPanel } from '@/features/chat/screens';
import { declareScreens, modal, screen, stack } from '@/navigation';
import { useTutorialPanel } from './start/use_tutorial_panel';

const { first, screens, options } = createScreenWithChatModal(
  'PicksIndexScreen',
  screen(() => import('./picks_index_screen'), 'PicksIndexScreen'),
  createSquadPanel(),
);

export const picksScreens = declareScreens({
  SharedStackScreens: {
    // Its lists run on beneath the tab bar, which slides away as they scroll.
    PicksIndexScreen: stack(first, screens, {
      ...options,
      headerShown: false,
      cardStyle: { flex: 1 },
    }),
  },
  GlobalTopOverlayModals: {
    PicksTutorialModal: stack(
      'PicksTutorialScreen',
      {
        PicksTutorialScreen: screen(() => import('./start/picks_tutorial_screen')),
        PicksPromoEntryScreen: screen(
          () => import('@/features/contests/promotions/picks_promo_entry_screen'),
        ),
      },
      { useNavigator: useTutorialPanel },
    ),
  },
  sheets: {
    dfs_welcome: modal(() => import('./start/dfs_welcome_modal'), 'DfsWelcomeModal', {
      label: 'Welcome to VUZER!',
      hideGrabHandle: true,
    }),
    picks_explained: modal(() => import('./start/matchup_ftu_modal'), 'MatchupFtuModal', {
      label: 'How it works',
    }),
    clear_squad_entry: modal(
      () => import('./start/clear_squad_entry_modal'),
      'ClearSquadEntryModal',
      { label: 'Clear contest entry?' },
    ),
  },
});
