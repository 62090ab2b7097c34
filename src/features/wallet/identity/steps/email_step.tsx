/*
 * Lets the user confirm, change or add the account's email. EmailStep holds the address and
 * switches between two pages: one takes the address and requests a code behind a captcha, the
 * other takes the code and links the address. Both call the same goNext, which opens the code page
 * for a changed address and otherwise leaves the step.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch } from '@/core/store';
import { useContactCode } from '@/features/account/editors/use_contact_code';
import { useCaptcha } from '@/features/captcha';
import { getErrorText, useFormRequest } from '@/features/sign_in';
import { isEmail } from '@/rules/validation';
import { requestVerification } from '@/state/auth';
import { GradientButton } from '@/ui/buttons';
import { AppCodeInput, LabeledTextInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { QuestionPage } from '../../question_page';
import { fieldStyles } from './field_styles';
import type { StepProps } from './step_props';
import { useKeptAnswers } from './use_kept_answers';

const TEXTS = {
  known: {
    title: 'Confirm your email',
    text: 'Please confirm or update your email address. After your identity is verified your contact information cannot be altered without the assistance of Tavolen support',
  },
  missing: {
    title: 'Add your email',
    text: 'Please add an email address to your account for security and recovery purposes. We may also need to send you pertinent tax documentation',
  },
};

interface PageProps {
  /**
   * The address the account had when the step opened, or an empty string if it had none.
   */
  currentEmail: string;
  email: string;
  setEmail: (email: string) => void;
  goNext: () => void;
}

/** An address that isn't the account's yet becomes it with the code that is sent there. */
export function EmailStep(step: StepProps) {
  const { inputData, currentUserEmail, assignDataAndStep, holdBack } = step;
  // The account's address changes as soon as the code is accepted.
  const [currentEmail] = useState(currentUserEmail);
  // An address kept from an earlier visit to this step comes before the account's own.
  const [email, setEmail] = useState(inputData.email ?? currentUserEmail);
  useKeptAnswers(step, { email });
  const [page, setPage] = useState<'entry' | 'verify'>('entry');
  // While the code page is open, back returns to the address instead of leaving the step. The
  // cleanup gives the back button up again, also when the step unmounts after the code; otherwise
  // the next step would inherit this way back.
  useEffect(() => {
    if (page === 'entry') return;
    holdBack(() => setPage('entry'));
    return () => holdBack();
  }, [holdBack, page]);

  // From the entry page a new address leads to the code, an unchanged one out of the step. From
  // the code page it leads out in either case. No email is passed along.
  const goNext = () => {
    if (page === 'entry' && email !== currentEmail) setPage('verify');
    else assignDataAndStep();
  };
  const Page = page === 'entry' ? EmailAddressEntry : EmailCodeEntry;
  return <Page currentEmail={currentEmail} email={email} goNext={goNext} setEmail={setEmail} />;
}

function EmailAddressEntry({ currentEmail, email, setEmail, goNext }: PageProps) {
  const dispatch = useAppDispatch();
  const captcha = useCaptcha('kyc_add_email');
  const isSame = email === currentEmail;
  // The empty case comes first: with no address on the account and nothing typed, both are empty
  // strings and isSame would make it CONFIRM.
  const label = !currentEmail ? 'ADD' : isSame ? 'CONFIRM' : 'UPDATE';
  // The code page opens only after the request came back without errors; until then the user stays
  // here and can try again.
  const form = useFormRequest(async () => {
    // The keyboard's go key submits without passing the button's disabled state, so the address is
    // tested again.
    if (!isEmail(email)) return undefined;
    const result = await captcha.send((token) =>
      dispatch(requestVerification(email, { captcha: token })),
    );
    if (result.errors) return getErrorText(result);
    goNext();
  });
  const press = () => {
    AnalyticsTracker.trackKycStep('complete_email');
    // The address the account already has goes on at once; a new or different one has to be
    // requested through the form first.
    if (currentEmail && isSame) goNext();
    else form.submit();
  };

  return (
    <QuestionPage
      footer={
        <GradientButton
          disable={!isEmail(email)}
          loading={form.loading}
          onPress={press}
          text={label}
        />
      }
      {...TEXTS[currentEmail ? 'known' : 'missing']}
    >
      <View style={fieldStyles.fields}>
        <LabeledTextInput
          autoCapitalize="none"
          autoComplete="email"
          autoFocus
          error={form.error}
          keyboardType="email-address"
          label="email"
          onChangeText={(text) => {
            // A space left by autofill or pasting would make the account's own address look like a
            // different one.
            setEmail(text.trim());
            // The message belonged to the text before this edit.
            form.setError('');
          }}
          onSubmitEditing={() => form.submit()}
          placeholder="Enter email"
          returnKeyType="go"
          submitBehavior="submit"
          type="dark"
          value={email}
        />
      </View>
      {captcha.view}
    </QuestionPage>
  );
}

/**
 * Has no button: the code input submits by itself when it is filled, hence the empty footer.
 */
function EmailCodeEntry({ email, goNext }: PageProps) {
  const { mint } = useAppTheme();
  const link = useContactCode();
  const form = useFormRequest(async (code: string) => {
    // Gives a fault to show, or nothing once the code is accepted. With a fault the page stays
    // open for another code.
    const fault = await link(code);
    if (fault) return fault;
    goNext();
    AnalyticsTracker.trackKycStep('complete_email_verif');
  });
  return (
    <QuestionPage
      footer={null}
      text={
        <AppText inheritStyles>
          {'For your security, please enter the code that we’ve sent to '}
          <AppText color={mint} inheritStyles>
            {email}
          </AppText>
        </AppText>
      }
      title="Verifying it’s you"
    >
      <View style={fieldStyles.fields}>
        <AppCodeInput error={form.error} label="verification code" onFulfill={form.submit} />
      </View>
    </QuestionPage>
  );
}
