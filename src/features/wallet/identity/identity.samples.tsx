import type { ComponentType } from 'react';
import { View } from 'react-native';
import { noAction, type Samples } from '@/ui/samples';
import { createThemedStyleSheet } from '@/ui/theme';
import { Address } from './steps/address_step';
import { DateOfBirth } from './steps/birthdate_step';
import { EmailStep } from './steps/email_step';
import { NameEntry } from './steps/name_step';
import { NationalIdentification } from './steps/national_id_step';
import {
  DocumentUpload,
  VerificationFailedFinal,
  VerificationFailedNeedMoreInformation,
  VerificationSuccessful,
} from './steps/outcome_steps';
import { AttemptVerification } from './steps/review_step';
import type { StepProps } from './steps/step_props';
import type { KycWizardData } from './wizard';

const DATA: KycWizardData = {
  firstName: 'ada',
  lastName: 'marlow',
  dateOfBirth: '1991-04-17',
  address1: '12 Maple Street',
  city: 'Denver',
  region: 'CO',
  postalCode: '80202',
  nationalId: '123456789',
};

const props: StepProps = {
  keepAnswers: () => {},
  inputData: DATA,
  assignDataAndStep: noAction,
  isUserSignup: false,
  currentUserEmail: 'ada@example.com',
  onLoading: noAction,
  holdBack: noAction,
  attemptVerification: async () => undefined,
  documentVerification: async () => undefined,
  exitScreen: noAction,
  restart: noAction,
  onVerified: noAction,
};

function Page({ Step, data }: { Step: ComponentType<StepProps>; data?: KycWizardData }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.page}>
      <Step {...props} inputData={{ ...DATA, ...data }} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  page: { height: 576, marginHorizontal: -16, backgroundColor: theme.backgroundDark },
}));

export const samples: Samples = {
  'Legal name': () => <Page Step={NameEntry} />,
  Birthdate: () => <Page Step={DateOfBirth} />,
  'Too young': () => <Page data={{ dateOfBirth: '2031-04-17' }} Step={DateOfBirth} />,
  Address: () => <Page Step={Address} />,
  'National id': () => <Page Step={NationalIdentification} />,
  Email: () => <Page Step={EmailStep} />,
  Review: () => <Page data={{ documentUuid: '1' }} Step={AttemptVerification} />,
  Verified: () => <Page Step={VerificationSuccessful} />,
  'More is needed': () => (
    <Page
      data={{ errorMessage: 'Your information could not be matched.' }}
      Step={VerificationFailedNeedMoreInformation}
    />
  ),
  Document: () => <Page Step={DocumentUpload} />,
  Refused: () => <Page Step={VerificationFailedFinal} />,
};
