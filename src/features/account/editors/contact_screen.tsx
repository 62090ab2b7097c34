/*
 * Collects a new email or phone and a captcha token, requests a code for the address and opens the
 * screen that takes it. One component serves both kinds, with `type` choosing the wording, the
 * keyboard and the prop to read. The button stays disabled until there is a changed address and a
 * token, and each request that gets an answer uses the token up.
 */
import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { CheckboxRecaptcha } from '@/features/captcha';
import { StepButton, useFormRequest } from '@/features/sign_in';
import { useAppNavigation } from '@/navigation';
import { toContact } from '@/rules/validation/phone';
import { requestVerification } from '@/state/auth';
import { Field, FieldGroup } from '@/ui/inputs';
import { StepPage } from '../step_page';

/**
 * Apart from `noun`, the entries are spread into the field as props, so a key added here reaches
 * the input as well.
 */
const KINDS = {
  email: { noun: 'Email', keyboardType: 'email-address', autoComplete: 'email' },
  phone: { noun: 'Phone', keyboardType: 'phone-pad', autoComplete: 'tel' },
} as const;

const CAPTCHA_FAILED = 'The captcha could not be loaded. Please try again later.';

export interface Contact {
  email?: string;
  phone?: string;
}

/** Asks for a new e-mail address or phone number in place of the given one, and sends a code there. */
export function AccountSettingsPhoneEmailScreen({
  type,
  ...given
}: Contact & { type: keyof typeof KINDS }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { noun, ...keyboard } = KINDS[type];
  const current = given[type] ?? '';
  const verb = current ? 'Update' : 'Add';
  const [value, setValue] = useState(current);
  // Holds a token or an error, not both: each update replaces the whole object. A new token
  // therefore removes an old captcha error, and a captcha error discards the token.
  const [captcha, setCaptcha] = useState<{ token?: string; error?: string }>({});
  const [attempt, setAttempt] = useState(0);
  const contact = toContact(value);
  // Compares the address after `toContact`, so a different spelling that normalises to the current
  // address doesn't count as a change.
  const isReady = !!value && contact !== current && !!captcha.token;

  const form = useFormRequest(async () => {
    // The keyboard's submit key comes here without passing the disabled button, so the check is
    // repeated.
    if (!isReady) return;
    const { errors } = await dispatch(requestVerification(contact, { captcha: captcha.token }));
    // A token is good for one request: the next one needs a fresh checkbox.
    setCaptcha({});
    // The number is the checkbox's `key`: going from 0 to 1 makes React drop the old widget and
    // mount a new one. This comes before the error check, so it happens after a refusal too.
    setAttempt(attempt + 1);
    if (errors) return errors[0];
    navigate('AccountSettingsPhoneEmailVerifyScreen', { [type]: contact });
  });

  return (
    <StepPage
      footer={<StepButton disabled={!isReady} form={form} text={localize(KEYS.common.next)} />}
      text={`Enter the ${type} you'd like to ${verb.toLowerCase()}`}
      title={`${verb} ${noun}`}
    >
      <FieldGroup title={type}>
        <Field
          {...keyboard}
          accessibilityLabel={type}
          error={captcha.error ?? form.error}
          onChangeText={(text) => {
            // Trimming on entry keeps stray spaces, such as those of a pasted address, out of the
            // comparison and the request.
            setValue(text.trim());
            form.setError('');
          }}
          onSubmitEditing={() => form.submit()}
          placeholder={`Enter ${type}`}
          value={value}
        />
      </FieldGroup>
      <CheckboxRecaptcha
        key={attempt}
        onError={() => setCaptcha({ error: CAPTCHA_FAILED })}
        onLoadFailed={() => setCaptcha({ error: CAPTCHA_FAILED })}
        onReceiveToken={(token) => setCaptcha({ token })}
      />
    </StepPage>
  );
}
