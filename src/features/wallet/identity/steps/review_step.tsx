import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { AnalyticsTracker } from '@/core/analytics';
import { GradientButton } from '@/ui/buttons';
import { useFormSending } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { QuestionPage } from '../../question_page';
import type { KycWizardData } from '../wizard';
import type { StepProps } from './step_props';

const capitalizeWords = (text = '') =>
  text.replace(/(^|\s)\p{Ll}/gu, (start) => start.toUpperCase());

/** All that will be sent; of the national id only its end. */
function summarize(data: KycWizardData): string[] {
  const [year, month, day] = (data.dateOfBirth ?? '').split('-');
  return [
    capitalizeWords(`${data.firstName} ${data.lastName}`),
    capitalizeWords(data.address1),
    capitalizeWords(data.address2),
    `${data.city}, ${data.region?.toUpperCase()} ${data.postalCode}`,
    `${month}-${day}-${year}`,
    data.nationalId ? `XXX-XX-${data.nationalId.slice(-4)}` : '',
    data.documentUuid ? 'Document Attached ✓' : '',
  ].filter(Boolean);
}

export function AttemptVerification({ inputData, attemptVerification }: StepProps) {
  const styles = themed.useThemedStyles();
  const { loading, errors, send } = useFormSending();
  const attempt = () => {
    AnalyticsTracker.trackKycStep('attempt_verif');
    send({ request: attemptVerification });
  };
  return (
    <QuestionPage
      footer={
        <>
          {errors[0] && (
            <AppText accessibilityRole="alert" style={styles.error}>
              {errors[0]}
            </AppText>
          )}
          <GradientButton loading={loading} onPress={attempt} text="VERIFY" />
        </>
      }
      picture={walletImages.kyc_verification_dark}
      text={
        inputData.requireDocumentVerification
          ? 'Before we proceed with manual verification, please allow us to attempt to verify your information one more time. Thank you for your patience.'
          : 'Review your information then tap on VERIFY to begin the verification process. It can take a few moments. Thank you for your patience.'
      }
      title="Almost Done!"
    >
      <View style={styles.summary}>
        {summarize(inputData).map((line) => (
          <AppText key={line} style={styles.line}>
            {line}
          </AppText>
        ))}
      </View>
    </QuestionPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  summary: {
    gap: 6,
    marginTop: 24,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  line: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 14, color: theme.primaryText },
  error: { ...Fonts.Styles.Body2, textAlign: 'center', color: theme.salmon },
}));
