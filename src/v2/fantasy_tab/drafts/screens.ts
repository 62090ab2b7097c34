import { declareScreens, screen, stack } from '@/navigation';

export const draftScreens = declareScreens({
  GlobalFullscreenModals: {
    DraftModal: stack(
      'DraftboardScreen',
      {
        // One a line, so that additions merge.
        DraftboardScreen: screen(() => import('./room/draftboard_screen')),
      },
      { fillsTablet: true },
    ),
  },
});
