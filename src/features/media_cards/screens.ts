import { declareScreens, modal } from '@/navigation';

export const mediaCardScreens = declareScreens({
  fullModals: { photo: modal(() => import('./photo_modal'), 'PhotoModal') },
});
