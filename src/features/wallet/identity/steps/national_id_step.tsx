import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { GradientButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { SSNTextInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { QuestionPage } from '../../question_page';
import { fieldStyles } from './field_styles';
import type { StepProps } from './step_props';

export function NationalIdentification({ inputData, assignDataAndStep }: StepProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, secondaryText } = useAppTheme();
  const [nationalId, setNationalId] = useState('');
  const goOn = () => {
    AnalyticsTracker.trackKycStep('complete_ssn');
    assignDataAndStep({ nationalId });
  };
  return (
    <QuestionPage
      footer={<GradientButton disable={!nationalId} onPress={goOn} text="NEXT" />}
      text={
        inputData.canSkipNationalIdentification
          ? 'Providing your SSN is the best way to confirm your identity and is a federal tax requirement when you wish to withdraw your winnings in the future'
          : 'Federal regulations require that we verify your SSN for anti-fraud and tax purposes'
      }
      title="Social Security Number"
    >
      <View style={fieldStyles.fields}>
        <SSNTextInput
          autoFocus
          backgroundColor={backgroundDark}
          onSubmit={() => nationalId && goOn()}
          onUpdate={setNationalId}
        />
      </View>
      <View style={styles.note}>
        <Icon color={secondaryText} name="lock-closed" size={12} />
        <AppText style={styles.text}>
          Your info is encrypted and securely transmitted using SSL
        </AppText>
      </View>
    </QuestionPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  text: { ...Fonts.Styles.Body3, flex: 1, color: theme.secondaryText },
}));
