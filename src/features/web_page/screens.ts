/*
 * Declares the web page screen, whose code is imported on demand.
 */
import { declareScreens, screen } from '@/navigation';

export const webPageScreens = declareScreens({
  GlobalFullscreenModals: {
    WebviewScreen: screen(() => import('./webview_screen'), { fillsTablet: true }),
  },
});
