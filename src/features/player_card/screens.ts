import { declareScreens, modal } from '@/navigation';

export const playerCardScreens = declareScreens({
  sheets: {
    player: modal(() => import('./player_modal'), 'PlayerModal', {
      label: 'Player card',
      hideGrabHandle: true,
    }),
  },
});
