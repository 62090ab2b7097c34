import { KitGalleryScreensInterface } from '@/features/kit_gallery';
import { createRouteRenderer, lazyScreen, type NavigationRouteRegistry } from '@/navigation';
import { FantasyTabScreensInterface } from '@/v2/fantasy_tab';

/**
 * Which feature's screens stand where. A feature publishes a `ScreenInterface` and is listed here:
 * under `General` for its global screens, under each tab that its shared screens belong to.
 */
export const AppNavigationRouteRegistry: NavigationRouteRegistry = {
  General: [FantasyTabScreensInterface, KitGalleryScreensInterface],
  Tabs: {
    Fantasy: [FantasyTabScreensInterface],
  },
};

export const AppNavigationRegistryRouteRenderer = createRouteRenderer(AppNavigationRouteRegistry);

export const LoginScreenStack = lazyScreen(() => import('@/features/sign_in'), 'LoginScreenStack');
