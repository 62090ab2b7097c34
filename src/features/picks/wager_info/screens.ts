/*
 * Declares the sheet that explains a wager type, loading its component through a dynamic import.
 */
import { declareScreens, modal } from '@/navigation';

export const wagerInfoScreens = declareScreens({
  sheets: {
    wager_type_info_modal: modal(() => import('./wager_type_info_modal'), 'WagerTypeInfoModal', {
      label: 'What counts',
      hideGrabHandle: true,
    }),
  },
});
