/*
 * Declares the full-screen photo and video viewers, whose modules load on demand.
 */
import { declareScreens, modal } from '@/navigation';

export const mediaCardScreens = declareScreens({
  fullModals: {
    photo: modal(() => import('./viewer/photo_modal'), 'PhotoModal'),
    video: modal(() => import('./viewer/video_modal'), 'VideoModal'),
  },
});
