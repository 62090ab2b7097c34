/*
 * The opening pages of the identity check, one for the usual case and one for a withdrawal. Both
 * only inform: their button moves the wizard on without an answer. The screen chooses between them
 * and draws one or the other at the landing step.
 */
import { walletImages } from '@/assets/catalogues/wallet';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { GradientButton } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { QuestionPage } from '../../question_page';
import type { StepProps } from './step_props';

export function LandingSquad({ isUserSignup, assignDataAndStep }: StepProps) {
  const styles = themed.useThemedStyles();
  // A profile without a user id counts as none, for example while it hasn't been loaded yet.
  const hasProfile = useAppSelector(({ wallet }) => !!wallet.userProfile.user_id);
  // Greets as a first time only those whose account is older than a day and who have no wallet
  // profile. Somebody who has just signed up gets the shorter title, with or without a profile.
  const isFirstTime = !isUserSignup && !hasProfile;
  return (
    <QuestionPage
      footer={<GradientButton onPress={() => assignDataAndStep()} text="NEXT" />}
      picture={walletImages.kyc_verification_dark}
      text="U.S. legislation requires us to verify your identity and age before playing the Tavolen Wallet."
      title={isFirstTime ? "1st time? Let's get verified" : "Let's get verified"}
    >
      <AppText style={styles.finePrint}>
        {
          '* You must be at least 18 years of age (or older in certain states)\n\n* Deposited funds currently can only be used for VUZER contest entries and cannot be used for season-long fantasy or be transferred to other individuals or wallets'
        }
      </AppText>
    </QuestionPage>
  );
}

/**
 * Unlike the usual landing page, this one reports the press to analytics before it moves on.
 */
export function LandingFirstWithdrawal({ assignDataAndStep }: StepProps) {
  const goOn = () => {
    AnalyticsTracker.trackKycStep('withdrawal');
    assignDataAndStep();
  };
  return (
    <QuestionPage
      footer={<GradientButton onPress={goOn} text="NEXT" />}
      picture={walletImages.kyc_verification_dark}
      text={
        'Winnings in the U.S. are subject to taxation.\n\nLets make sure your information is up to date so we can send you the correct forms during tax season'
      }
      title="Confirm your information"
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  finePrint: { ...Fonts.Styles.Body3, lineHeight: 17, marginTop: 16, color: theme.secondaryText },
}));
