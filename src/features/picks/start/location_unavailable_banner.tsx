import { walletImages } from '@/assets/catalogues/wallet';
import { navigateMain } from '@/navigation';
import { BannerUI } from '@/ui/cards';

/** Says that picks aren't offered where the user is, and leads to where they are. */
export const LocationUnavailableBanner = () => (
  <BannerUI.Container onPress={() => navigateMain('LocationAvailabilityCheckScreen')}>
    <BannerUI.BackgroundGradient>
      <BannerUI.BackgroundImage source={walletImages.kyc_coverage_failed_dark} />
    </BannerUI.BackgroundGradient>
    <BannerUI.LeftContainer>
      <BannerUI.HeaderText text="Not available in your area" />
      <BannerUI.ActionText text="VUZER is unavailable in your current state" />
    </BannerUI.LeftContainer>
    <BannerUI.RightContainer>
      <BannerUI.Caret />
    </BannerUI.RightContainer>
  </BannerUI.Container>
);
