import { walletImages } from '@/assets/catalogues/wallet';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { isCachedUserLocationLimitedForDfs } from '@/state/location';
import { GradientButton } from '@/ui/buttons';
import { useAppTheme } from '@/ui/theme';
import { type AvailabilityParams, LocationPage } from './location_page';

export function LocationCheckAvailabilitySuccessScreen({ successCallback }: AvailabilityParams) {
  const { gradients } = useAppTheme();
  const navigation = useAppNavigation();
  const isLimited = useAppSelector(isCachedUserLocationLimitedForDfs);
  const finish = () => {
    navigation.goBack();
    successCallback?.();
  };
  return (
    <LocationPage
      foot={<GradientButton gradient={gradients.purple} onPress={finish} text="GOT IT" />}
      picture={walletImages.kyc_coverage_dark}
      text={
        isLimited
          ? 'VUZER is available in your area, but may have some restrictions. You may now create and submit contests depending on availability.'
          : 'VUZER is available in your area. You can now create and submit contests.'
      }
      title="Success!"
    />
  );
}
