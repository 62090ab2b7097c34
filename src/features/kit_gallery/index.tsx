import { lazyScreen, type ScreenInterface } from '@/navigation';

// The bundler drops the branch, and with it every sample, from a build without this setting.
const KitGallery =
  process.env.EXPO_PUBLIC_KIT_GALLERY === 'on'
    ? lazyScreen(() => import('./kit_gallery'), 'KitGallery')
    : undefined;

export const KitGalleryScreensInterface: ScreenInterface = {
  GlobalStackScreens: (Navigator) =>
    KitGallery && (
      <Navigator.Screen component={KitGallery} name="KitGallery" options={{ headerShown: false }} />
    ),
};
