import { useEffect } from 'react';
import { walletImages } from '@/assets/catalogues/wallet';
import { AnalyticsTracker, logEvent, trackUser } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { openCSConversationMessenger } from '@/core/support';
import { SecondChoice } from '@/features/sign_in';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { QuestionPage } from '../../question_page';
import type { StepProps } from './step_props';

const useTrackedStep = (step: string) =>
  useEffect(() => {
    AnalyticsTracker.trackKycStep(step);
  }, [step]);

export function VerificationSuccessful({ exitScreen, onVerified }: StepProps) {
  const styles = themed.useThemedStyles();
  const { gray200 } = useAppTheme();
  const canWithdraw = useAppSelector(({ wallet }) => wallet.userIsKYCWithdrawalVerified);
  useTrackedStep('verif_success');
  useEffect(() => trackUser(() => logEvent('kyc_submit_success')), []);
  const finish = () => {
    exitScreen();
    onVerified();
  };
  return (
    <QuestionPage
      footer={
        <OutlineButton
          borderColor={gray200}
          height={48}
          onPress={finish}
          style={styles.done}
          text="DONE"
        />
      }
      picture={walletImages.transaction_success}
      text="You’re ready to deposit and enjoy VUZER and Vadoz Urorid!"
      title="Identity verified!"
    >
      {!canWithdraw && (
        <AppText style={styles.finePrint}>
          You will need to provide a verified Social Security number (SSN) in order to withdraw
          funds from your Tavolen Wallet
        </AppText>
      )}
    </QuestionPage>
  );
}

export function VerificationFailedNeedMoreInformation({ inputData, assignDataAndStep }: StepProps) {
  const styles = themed.useThemedStyles();
  useTrackedStep('verif_fail');
  return (
    <QuestionPage
      footer={<GradientButton onPress={() => assignDataAndStep()} text="NEXT" />}
      picture={walletImages.kyc_failed}
      text={
        'We couldn’t verify your identity with the info provided.\n\nProviding more information can help us to confirm your identity.'
      }
      title="Verification failed..."
    >
      {!!inputData.errorMessage && (
        <AppText accessibilityRole="alert" style={styles.error}>
          {inputData.errorMessage}
        </AppText>
      )}
    </QuestionPage>
  );
}

export function DocumentUpload({ inputData, assignDataAndStep, documentVerification }: StepProps) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  const { documentUuid, loading } = inputData;
  useTrackedStep('document_upload');
  return (
    <QuestionPage
      footer={
        <GradientButton
          disable={!documentUuid}
          loading={loading}
          onPress={() => assignDataAndStep()}
          text="NEXT"
        />
      }
      picture={walletImages.kyc_scan_id_dark}
      text="Scanning your drivers license or passport can help Tavolen confirm your identity"
      title="Upload documentation"
    >
      {documentUuid ? (
        <AppText style={styles.complete}>UPLOAD COMPLETE ✓</AppText>
      ) : (
        <OutlineButton
          borderColor={mint}
          height={48}
          loading={loading}
          onPress={documentVerification}
          style={styles.scan}
          text="Scan Document"
        />
      )}
    </QuestionPage>
  );
}

export function VerificationFailedFinal({ exitScreen, restart }: StepProps) {
  useTrackedStep('verif_fail');
  const askSupport = () => {
    exitScreen();
    openCSConversationMessenger('kyc_manual_verification_request');
  };
  return (
    <QuestionPage
      footer={
        <>
          <GradientButton onPress={askSupport} text="REQUEST MANUAL VERIFICATION" />
          <SecondChoice onPress={restart} text="Try again" />
        </>
      }
      picture={walletImages.kyc_failed}
      text={
        'We couldn’t verify your identity with the info provided.\n\nPlease try again or submit your request for manual verification from the Tavolen support team.'
      }
      title="Manual Verification"
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  done: { backgroundColor: `${theme.gray200}1a` },
  finePrint: { ...Fonts.Styles.Body3, lineHeight: 17, marginTop: 16, color: theme.secondaryText },
  error: { ...Fonts.Styles.Body2, marginTop: 16, color: theme.salmon },
  scan: { marginTop: 24 },
  complete: { ...Fonts.Styles.ButtonLarge, marginTop: 32, textAlign: 'center', color: theme.mint },
}));
