import { declareScreens, screen, stack } from '@/navigation';

export const locationScreens = declareScreens({
  GlobalFullscreenModals: {
    CheckLocationScreen: screen(() => import('./check_location_screen')),
    PicksLocationAvailabilityModal: stack('LocationAvailabilityCheckScreen', {
      LocationAvailabilityCheckScreen: screen(
        () => import('./location_check_availability_screen'),
        'LocationCheckAvailabilityScreen',
      ),
      LocationAvailabilityCheckSuccessScreen: screen(
        () => import('./location_check_availability_success_screen'),
        'LocationCheckAvailabilitySuccessScreen',
      ),
    }),
  },
});
