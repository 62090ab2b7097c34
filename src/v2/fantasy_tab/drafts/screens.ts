import { declareScreens, modal, screen, stack } from '@/navigation';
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
  sheets: {
    reassign_draft_pick: modal(
      () => import('./board/reassign_draft_pick_modal'),
      'ReassignDraftPickModal',
      { label: 'Re-assign Pick' },
    ),
    select_keeper: modal(() => import('./board/select_keeper_modal'), 'SelectKeeperModal', {
      label: 'Select Keeper',
    }),
  },
});
