/*
 * Asks for the birthdate and holds it as one year-month-day string, or as undefined while a part
 * is missing. The input reports its three parts to takeParts, which joins them; goOn checks the
 * result, passes it to the wizard and then tells analytics.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker, registerDob, setUserProperties } from '@/core/analytics';
import { GradientButton } from '@/ui/buttons';
import { BirthdateTextInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { QuestionPage, StrongText } from '../../question_page';
import { findBirthdateFault } from '../birthdate';
import { fieldStyles } from './field_styles';
import type { StepProps } from './step_props';
import { useKeptAnswers } from './use_kept_answers';

export function DateOfBirth(step: StepProps) {
  const { inputData, assignDataAndStep } = step;
  const [date, setDate] = useState(inputData.dateOfBirth);
  const [fault, setFault] = useState<string>();
  useKeptAnswers(step, { dateOfBirth: date });

  // Parts "3", "7" and "1990" become "1990-03-07". A year of "199" gives undefined, which disables
  // NEXT again, even if a whole date stood there before.
  const takeParts = (month: string, day: string, year: string) => {
    const isComplete = month && day && year.length === 4;
    setDate(
      isComplete ? [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-') : undefined,
    );
  };
  const goOn = () => {
    // The input's own submit calls this as well, so an incomplete date has to be stopped here too.
    if (!date) return;
    const found = findBirthdateFault(date);
    // Set even when nothing is found, which clears the message of an earlier attempt.
    setFault(found);
    if (found) return;
    const [year, month, day] = date.split('-').map(Number);
    AnalyticsTracker.trackKycStep('complete_dob');
    assignDataAndStep({ dateOfBirth: date });
    // Months are counted from 0 here, as in a JavaScript Date: "1990-03-07" is passed as 1990, 2,
    // 7.
    registerDob(year, month - 1, day);
    setUserProperties({ birth_year: year });
  };

  return (
    <QuestionPage
      footer={<GradientButton disable={!date} onPress={goOn} text="NEXT" />}
      hasInfoIcon
      text={
        <AppText inheritStyles>
          {'Birthdate should match your '}
          <StrongText>{'state-issued ID.\n'}</StrongText>
          You must be at least 18 years of age (or older in certain states) to play VUZER or Vadoz
          Urorid.
        </AppText>
      }
      title="When were you born?"
    >
      <View style={fieldStyles.fields}>
        <BirthdateTextInput
          autoFocus
          error={fault}
          label="birthdate"
          onSubmit={goOn}
          onUpdate={takeParts}
          prefilledDate={inputData.dateOfBirth}
        />
      </View>
    </QuestionPage>
  );
}
