import { walletImages } from '@/assets/catalogues/wallet';
import { navigateMain } from '@/navigation';
import { BannerUI } from '@/ui/cards';

/** Leads whoever has yet to show who he is to where he does that. */
export const KycVerificationBanner = () => (
  <BannerUI.Container onPress={() => navigateMain('KYCVerificationScreen')}>
    <BannerUI.BackgroundGradient>
      <BannerUI.BackgroundImage source={walletImages.kyc_verification_dark} />
    </BannerUI.BackgroundGradient>
    <BannerUI.LeftContainer>
      <BannerUI.HeaderText text="IT TAKES LESS THAN A MINUTE" />
      <BannerUI.ActionText text="Complete your identity verification" />
    </BannerUI.LeftContainer>
    <BannerUI.RightContainer>
      <BannerUI.Caret />
    </BannerUI.RightContainer>
  </BannerUI.Container>
);
