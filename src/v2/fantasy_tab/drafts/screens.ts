import { declareScreens, screen, stack } from '@/navigation';
import { draftSettingsScreens } from '../league_settings/draft/screens';

export const draftScreens = declareScreens({
  GlobalFullscreenModals: {
    DraftModal: stack(
      'DraftboardScreen',
      {
        // One a line, so that additions merge.
        DraftboardScreen: screen(() => import('./room/draftboard_screen')),
        ...draftSettingsScreens.GenericStackScreens,
      },
      { fillsTablet: true },
    ),
  },
});
