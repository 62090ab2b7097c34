import { CardStyleInterpolators } from '@react-navigation/stack';
import { declareScreens, screen } from '@/navigation';

export const NotificationsScreensInterface = declareScreens({
  GlobalFullscreenModals: {
    NotificationsModal: screen(
      () => import('./notifications_modal_screen'),
      'NotificationsModalScreen',
      {
        presentation: 'transparentModal',
        cardStyle: { flex: 1, backgroundColor: 'transparent' },
        cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter,
        // The panel is dragged, not its card; and it brings its own veil.
        cardOverlayEnabled: false,
        gestureEnabled: false,
      },
    ),
  },
});
