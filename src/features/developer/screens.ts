/*
 * Declares the developer screen as a fullscreen modal loaded by dynamic import.
 */
import { declareScreens, screen } from '@/navigation';

export const developerScreens = declareScreens({
  GlobalFullscreenModals: { DeveloperScreen: screen(() => import('./developer_screen')) },
});
