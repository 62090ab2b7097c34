/*
 * Lets the user send a verification to an email or phone and then move on to enter the code. The
 * store seeds the form with an address that is already waiting for verification, if there is one.
 * Sending updates the address and the message here, while completion is read from the store: when
 * the account no longer needs an email or phone, the page says so and stops sending.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useCaptcha } from '@/features/captcha';
import { StepButton, useFormRequest } from '@/features/sign_in';
import { useAppNavigation } from '@/navigation';
import { toContact } from '@/rules/validation/phone';
import { requestVerification } from '@/state/auth';
import { useDidUpdateEffect } from '@/ui/hooks';
import { Field, FieldGroup } from '@/ui/inputs';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { StepPage } from '../step_page';

/** Sends a verification to an address, and says when the server has taken the account as verified. */
export function AccountConfirmationScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const captcha = useCaptcha('create_verification_code');
  const pending = useAppSelector(({ auth }) => auth.user?.verification ?? '');
  const isUnverified = useAppSelector(
    ({ auth }) => !!auth.user?.notifications?.account_needs_email_or_phone,
  );
  const [emailOrPhone, setEmailOrPhone] = useState(pending);
  // Kept apart from the text in the field, which may be edited after sending. The code screen and
  // the final message have to name the address that was really used.
  const [sentTo, setSentTo] = useState(pending);
  const [done, setDone] = useState(false);
  // With nothing pending this stays an empty string, and the confirmation block isn't drawn.
  const [confirmation, setConfirmation] = useState(
    pending && `Verification has already been sent to: ${pending}`,
  );

  // Reacts to the account's flag in the store, not to an answer of this form, so a verification
  // finished on another screen counts too.
  useDidUpdateEffect(() => {
    if (isUnverified) return;
    setConfirmation(`You da MPV. ${sentTo} has been verified!`);
    setDone(true);
  }, [isUnverified]);

  const form = useFormRequest(async () => {
    // Once verified, a further press or keyboard submit sends nothing.
    if (done) return;
    if (!emailOrPhone) return 'Please enter your email or phone';
    const contact = toContact(emailOrPhone);
    const { errors } = await captcha.send((token) =>
      dispatch(requestVerification(contact, { captcha: token })),
    );
    if (errors) return errors[0];
    setSentTo(contact);
    setConfirmation(`Verification has been sent to: ${contact}`);
  });

  // An address with an @ is passed as `email`, anything else as `phone`.
  const enterCode = () =>
    navigate(
      'AccountSettingsPhoneEmailVerifyScreen',
      sentTo.includes('@') ? { email: sentTo } : { phone: sentTo },
    );

  const { MessageType } = ValidationMessageBlockConstants;
  return (
    <StepPage
      action={{ text: 'Send', loading: form.loading, onPress: form.submit }}
      footer={!!sentTo && !done && <StepButton form={{ submit: enterCode }} text="Enter code" />}
      title="Send Verification"
    >
      {!!form.error && <ValidationMessageBlock messages={[form.error]} type={MessageType.Error} />}
      {!!confirmation && (
        <ValidationMessageBlock messages={[confirmation]} type={MessageType.Confirmation} />
      )}
      <FieldGroup title="Email Or Phone">
        <Field
          keyboardType="email-address"
          onChangeText={(text) => {
            // An error belongs to the text that was submitted, so it goes at the first edit.
            setEmailOrPhone(text);
            form.setError('');
          }}
          onSubmitEditing={() => form.submit()}
          placeholder="Enter email or phone number"
          value={emailOrPhone}
        />
      </FieldGroup>
      {captcha.view}
    </StepPage>
  );
}
