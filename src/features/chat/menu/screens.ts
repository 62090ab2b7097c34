import { declareScreens, modal } from '@/navigation';

export const messageMenuScreens = declareScreens({
  sheets: {
    edit_comment: modal(() => import('./edit_comment_modal'), 'EditCommentModal', {
      hideGrabHandle: true,
    }),
  },
  fullModals: {
    reaction_menu: modal(() => import('./reaction_menu_modal'), 'ReactionMenuModal', {
      label: 'Message menu',
    }),
  },
});
