import { useRef, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker, setName } from '@/core/analytics';
import { validateName } from '@/rules/validation';
import { GradientButton } from '@/ui/buttons';
import { type Focusable, LabeledTextInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { QuestionPage, StrongText } from '../../question_page';
import { fieldStyles } from './field_styles';
import type { StepProps } from './step_props';
import { useKeptAnswers } from './use_kept_answers';

const LONGEST_NAME = 30;

export function NameEntry(step: StepProps) {
  const { inputData, assignDataAndStep } = step;
  const [firstName, setFirstName] = useState(inputData.firstName ?? '');
  const [lastName, setLastName] = useState(inputData.lastName ?? '');
  const [faults, setFaults] = useState<(string | undefined)[]>([]);
  useKeptAnswers(step, { firstName, lastName });
  const lastField = useRef<Focusable>(null);

  const goOn = () => {
    const found = [firstName, lastName].map((name) => validateName(name).errors[0]);
    setFaults(found);
    if (found.some(Boolean)) return;
    AnalyticsTracker.trackKycStep('complete_name');
    assignDataAndStep({ firstName, lastName });
    setName(firstName, lastName);
  };
  const shared = {
    autoCapitalize: 'words',
    maxLength: LONGEST_NAME,
    submitBehavior: 'submit',
    type: 'dark',
  } as const;

  return (
    <QuestionPage
      footer={<GradientButton disable={!firstName || !lastName} onPress={goOn} text="NEXT" />}
      hasInfoIcon
      text={
        <AppText inheritStyles>
          {'Enter your full name as it appears on your '}
          <StrongText>state-issued ID.</StrongText>
          {' Don’t use nicknames.'}
        </AppText>
      }
      title="What's your legal name?"
    >
      <View style={fieldStyles.fields}>
        <LabeledTextInput
          {...shared}
          autoComplete="given-name"
          autoFocus
          error={faults[0]}
          label="first name"
          nextInputRef={lastField}
          onChangeText={setFirstName}
          placeholder="Enter first name"
          returnKeyType="next"
          value={firstName}
        />
        <LabeledTextInput
          {...shared}
          autoComplete="family-name"
          error={faults[1]}
          label="last name"
          onChangeText={setLastName}
          onSubmitEditing={goOn}
          placeholder="Enter last name"
          ref={lastField}
          returnKeyType="go"
          value={lastName}
        />
      </View>
    </QuestionPage>
  );
}
