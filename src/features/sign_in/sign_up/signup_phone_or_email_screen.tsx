import { useEffect, useState } from 'react';
import { checkIsSampledUser, logRocketEvent, logRocketInit } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { isCaptchaRefusal } from '@/features/captcha';
import { useAppNavigation } from '@/navigation';
import { isEmail } from '@/rules/validation';
import { toDialledNumber } from '@/rules/validation/phone';
import { loginContext } from '@/state/auth';
import { getErrorText, isOffline } from '../form/error_text';
import { findPhoneFault, PhoneField, usePhoneEntry } from '../form/phone_field';
import { SignInField } from '../form/sign_in_field';
import { type RoadLayout, Step, StepButton } from '../form/step';
import { TextLink } from '../form/text_link';
import { useFormRequest } from '../form/use_form_request';
import { useCodeLogin } from '../login/use_code_login';
import { useSignUpStep } from './use_sign_up_step';

interface Props extends RoadLayout {
  showCloseIcon?: boolean;
}

const TEXTS = KEYS.createAccount;
const MODES = {
  phone: { title: TEXTS.phoneTitle, other: 'email', link: TEXTS.orEmail },
  email: { title: TEXTS.emailTitle, other: 'phone', link: TEXTS.orPhone },
} as const;

async function recordSession() {
  if (!(await checkIsSampledUser())) return;
  logRocketInit();
  logRocketEvent('VIEW_SIGNUP_SCREEN');
}

/** The first step of a new account: where its codes go. */
export function SignupPhoneOrEmailScreen({ showCloseIcon, ...road }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { sendLoginCode, requestCode, captchaView } = useCodeLogin();
  const [display, setDisplay] = useState<keyof typeof MODES>('phone');
  const [entry, setEntry] = usePhoneEntry();
  const [email, setEmail] = useState('');
  const isPhone = display === 'phone';
  const mode = MODES[display];

  useSignUpStep('SIGNUP_PHONE');
  useEffect(() => {
    recordSession();
  }, []);

  async function goOnByPhone() {
    const fault = findPhoneFault(entry);
    if (fault) return fault;
    const phone = toDialledNumber(entry);
    const contact = phone.replace(' ', '');
    const { userId } = await dispatch(loginContext(contact));
    if (userId) return sendLoginCode({ phone: contact });

    const sent = await requestCode(contact);
    if (sent.errors) {
      const isAboutNumber = !sent.isRepeat && !isOffline(sent) && !isCaptchaRefusal(sent);
      return isAboutNumber ? localize(KEYS.validate.badMobile) : getErrorText(sent);
    }
    navigation.navigate('VerifyCodeScreen', { action: 'signup', phone, ...road });
  }

  async function goOnByEmail() {
    if (!email.trim()) return localize(KEYS.validate.emailHeader);
    if (!isEmail(email.trim())) return localize(KEYS.validate.badEmail);
    const { userId } = await dispatch(loginContext(email));
    if (userId) return localize(KEYS.validate.userExists);
    navigation.navigate('SignupPasswordScreen', { email, ...road });
  }

  const form = useFormRequest(isPhone ? goOnByPhone : goOnByEmail);
  const switchMode = () => {
    setDisplay(mode.other);
    form.setError('');
  };

  return (
    <Step
      footer={
        <StepButton
          disabled={!(isPhone ? entry.phone : email)}
          form={form}
          text={localize(KEYS.common.next)}
        />
      }
      supportSource="SignupPhoneOrEmailScreen"
      text={localize(TEXTS.codeText)}
      title={localize(mode.title)}
      wayOut={showCloseIcon ? 'close' : 'back'}
      {...road}
    >
      {isPhone ? (
        <PhoneField entry={entry} form={form} onChange={setEntry} />
      ) : (
        <SignInField
          autoComplete="email"
          form={form}
          keyboardType="email-address"
          label={localize(TEXTS.email)}
          onChangeText={setEmail}
          placeholder={localize(TEXTS.enterEmail)}
          value={email}
        />
      )}
      <TextLink onPress={switchMode} text={localize(mode.link)} />
      {captchaView}
    </Step>
  );
}
