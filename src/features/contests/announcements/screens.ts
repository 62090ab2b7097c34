/*
 * Registers the announcement sheets and one full-screen modal, pairing each route name with a
 * dynamic import, the export to show and a label.
 */
import { declareScreens, modal } from '@/navigation';

/**
 * Three sheets share this loader because their components live in one module, which is imported
 * only when the function is called.
 */
const commissionerSheets = () => import('./commish_promo_modals');

export const announcementScreens = declareScreens({
  sheets: {
    changelog: modal(() => import('./changelog_modal'), 'ChangelogModal', {
      label: 'What’s new',
      hideGrabHandle: true,
      refusesClose: true,
    }),
    commish_promo: modal(commissionerSheets, 'CommishPromoModal', {
      label: '$100 for commissioners',
    }),
    commish_promo_winner_100: modal(commissionerSheets, 'CommishPromoWinner100Modal', {
      label: '$100 for champions',
    }),
    commish_promo_member_10: modal(commissionerSheets, 'CommishPromoMember10Modal', {
      label: '$10 for your league',
    }),
  },
  fullModals: {
    nfl_playoff_promo: modal(() => import('./nfl_playoff_promo_modal'), 'NflPlayoffPromoModal', {
      label: 'How it works',
    }),
  },
});
