import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { toDialledNumber } from '@/rules/validation/phone';
import { loginContext } from '@/state/auth';
import { getErrorText } from '../form/error_text';
import { findPhoneFault, PhoneField, usePhoneEntry } from '../form/phone_field';
import { Step, StepButton } from '../form/step';
import { TextLink } from '../form/text_link';
import { useFormRequest } from '../form/use_form_request';
import { useCodeLogin } from './use_code_login';

export function LoginPhoneScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { sendLoginCode, captchaView } = useCodeLogin();
  const [entry, setEntry] = usePhoneEntry();

  const form = useFormRequest(async () => {
    const fault = findPhoneFault(entry);
    if (fault) return fault;
    const phone = toDialledNumber(entry).replace(' ', '');
    // A stranger would be sent a code too, and then be told that it is wrong.
    const context = await dispatch(loginContext(phone));
    if (context.errors) return getErrorText(context, KEYS.loginScreen.unknownNumber);
    return sendLoginCode({ phone });
  });

  return (
    <Step
      footer={<StepButton disabled={!entry.phone} form={form} text={localize(KEYS.common.next)} />}
      text={localize(KEYS.loginScreen.mobileText)}
      title={localize(KEYS.loginScreen.mobileTitle)}
    >
      <PhoneField entry={entry} form={form} onChange={setEntry} />
      <TextLink
        onPress={() => navigation.replace('LoginEmailOrUsernameScreen')}
        text={localize(KEYS.loginScreen.orEmail)}
      />
      {captchaView}
    </Step>
  );
}
