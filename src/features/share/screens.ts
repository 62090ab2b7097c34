/*
 * Declares the two share screens as one stack and the three modals that open over the full page.
 * Each is imported inside a function, so its code loads only when that function is called. The
 * modals also name their export as text, so renaming a component means changing it here.
 */
import { declareScreens, modal, screen, stack } from '@/navigation';

export const ShareScreensInterface = declareScreens({
  GlobalFullscreenModals: {
    ShareToDmScreenStack: stack('ShareToDmScreen', {
      ShareToDmScreen: screen(() => import('./to_chats/share_to_dm_screen'), {
        identity: 'shareData',
      }),
      ShareContentScreen: screen(() => import('./to_chats/share_content_screen'), {
        identity: ['shareData', 'leagueIds', 'dmIds'],
      }),
    }),
  },
  fullModals: {
    share_draftboard: modal(() => import('./links/share_draftboard_modal'), 'ShareDraftboardModal'),
    share_roster: modal(() => import('./links/share_roster_modal'), 'ShareRosterModal'),
    screenshot: modal(() => import('./screenshot_modal'), 'ScreenshotModal', {
      yieldsToOthers: true,
    }),
  },
});
