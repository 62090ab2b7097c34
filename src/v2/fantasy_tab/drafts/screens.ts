/*
 * Declares the draft screens as one modal stack, and three sheets beside it. Each entry passes a
 * function around a dynamic import, so a screen's module is not loaded by this declaration itself.
 * The draft settings screens are spread into the same stack, which lets them open within it.
 */
import { declareScreens, modal, screen, stack } from '@/navigation';
import { draftSettingsScreens } from '../league_settings/draft/screens';

/**
 * The samples in screens.tour.ts are checked against the type of this object, so a screen that is
 * added, renamed or removed here needs the same change there.
 */
export const draftScreens = declareScreens({
  GlobalFullscreenModals: {
    DraftModal: stack(
      'DraftboardListScreen',
      {
        // One a line, so that additions merge.
        DraftboardListScreen: screen(() => import('./lobby/draftboard_list_screen')),
        NewMockDraftScreen: screen(() => import('./lobby/new_mock_draft_screen')),
        LeagueMockDraftScreen: screen(() => import('./lobby/league_mock_draft_screen')),
        DraftboardInviteScreen: screen(() => import('./lobby/draftboard_invite_screen')),
        DraftboardNotificationScreen: screen(
          () => import('./lobby/draftboard_notification_screen'),
        ),
        DraftboardScreen: screen(() => import('./room/draftboard_screen'), { identity: false }),
        ...draftSettingsScreens.GenericStackScreens,
      },
      // Nobody is in two rooms at a time.
      { fillsTablet: true, identity: false },
    ),
  },
  sheets: {
    live_draft_info: modal(() => import('./lobby/live_draft_info_modal'), 'LiveDraftInfoModal', {
      label: 'Live Draft',
    }),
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
