import { declareScreens, screen } from '@/navigation';

// The bundler drops the branch, and with it every sample, from a build without this setting. So
// no code may count on the route, and the type tells of none.
export const kitGalleryScreens: Record<never, never> =
  process.env.EXPO_PUBLIC_KIT_GALLERY === 'on'
    ? declareScreens({
        GlobalStackScreens: {
          KitGallery: screen(() => import('./kit_gallery'), { fillsTablet: true }),
        },
      })
    : {};
