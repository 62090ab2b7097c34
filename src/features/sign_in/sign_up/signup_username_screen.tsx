import { useRef, useState } from 'react';
import { getDefaultAvatarList } from '@/assets/catalogues/built_in_avatars';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isCaptchaRefusal, useCaptcha } from '@/features/captcha';
import { usePhotoUpload } from '@/features/photo_upload';
import { useAppNavigation } from '@/navigation';
import { loginContext, signUp } from '@/state/auth';
import { resetOnboarding } from '@/state/onboarding';
import { Duration } from '@/utils/duration';
import { getErrorText, isCodeRefusal, isOffline } from '../form/error_text';
import { SignInField } from '../form/sign_in_field';
import { type RoadLayout, Step, StepButton } from '../form/step';
import { TextLink } from '../form/text_link';
import { useFormRequest } from '../form/use_form_request';
import { _handleSignUpSuccess } from '../handle_login_success';
import type { OnCodeError } from '../verify_code_screen';
import { AvatarChoice } from './avatar_choice';
import { useSignUpStep } from './use_sign_up_step';

interface Props extends RoadLayout {
  /** Either the number, or the address and a password. */
  phone?: string;
  email?: string;
  password?: string;
  /** Not checked yet: the server does so as it makes the account. */
  code: string;
  onCodeError: OnCodeError;
  /** What was entered here before a code was refused. */
  username?: string;
  avatar?: string;
}

function findUsernameFault(username: string): string | undefined {
  const faults = KEYS.createAccount.validate;
  if (!username) return localize(faults.badUsername);
  if (username.length < 3 || username.length > 20) return localize(faults.badLength);
  if (!/^[a-z0-9]+$/i.test(username)) return localize(faults.alphanumeric);
}

function drawAvatar(): string {
  const avatars = getDefaultAvatarList(true);
  return avatars[Math.floor(Math.random() * avatars.length)];
}

/** The last step, which makes the account. */
export function SignupUsernameScreen({
  phone,
  email,
  password,
  code,
  onCodeError,
  username: firstUsername = '',
  avatar: firstAvatar = '',
  ...road
}: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const captcha = useCaptcha(email ? 'sign_up' : 'sign_up_phone', Duration.seconds(90));
  const [username, setUsername] = useState(firstUsername);
  const [avatar, setAvatar] = useState(firstAvatar);
  const upload = usePhotoUpload();
  const [codeRefusal, setCodeRefusal] = useState('');
  /** The name of a try that got no answer, and so may have made the account. */
  const unanswered = useRef('');
  const texts = KEYS.createAccount;
  useSignUpStep('SIGNUP_USERNAME');

  const backToCode = (message: string) => {
    onCodeError({ message, enteredUsername: username, enteredAvatar: avatar });
    navigation.goBack();
  };

  const form = useFormRequest(async () => {
    // The keyboard sends too.
    if (upload.isUploading) return;
    const fault = findUsernameFault(username);
    if (fault) return fault;
    if ((await dispatch(loginContext(username))).userId)
      return localize(username === unanswered.current ? texts.alreadyMade : texts.alreadyTaken);

    // Before the account exists: making it is what starts the new person's onboarding.
    dispatch(resetOnboarding());
    const account = {
      username,
      email_or_phone: phone ?? email,
      password,
      code,
      avatar_url: avatar || drawAvatar(),
    };
    const made = await captcha.send((token) => dispatch(signUp({ ...account, captcha: token })));
    if (made.errors) {
      if (isOffline(made)) unanswered.current = username;
      const message = getErrorText(made, texts.invalid);
      if (made.isRepeat && !isCaptchaRefusal(made) && !isOffline(made)) {
        backToCode(message);
        return;
      }
      if (isCodeRefusal(made)) setCodeRefusal(message);
      return message;
    }
    await dispatch(_handleSignUpSuccess());
    AnalyticsTracker.trackRegistrationCompleteByType(phone ? 'phone' : 'email');
  });

  return (
    <Step
      footer={
        <StepButton
          disabled={!username || upload.isUploading}
          form={form}
          text={localize(KEYS.common.next)}
        />
      }
      supportSource="SignupUsernameScreen"
      title={localize(texts.header)}
      wayOut="none"
      {...road}
    >
      <AvatarChoice
        avatar={avatar}
        onChange={setAvatar}
        size={isSmallScreen ? 60 : 76}
        upload={upload}
      />
      <SignInField
        autoComplete="username"
        form={form}
        label={localize(texts.username)}
        onChangeText={(text) => setUsername(text.trim())}
        placeholder={localize(texts.username)}
        subText={isSmallScreen && form.error ? '' : localize(texts.description)}
        value={username}
      />
      {!!codeRefusal && (
        <TextLink onPress={() => backToCode(codeRefusal)} text={localize(texts.codeAgain)} />
      )}
      {form.error === localize(texts.alreadyMade) && (
        <TextLink
          onPress={() => navigation.navigate('LoginScreen')}
          text={localize(KEYS.loginScreen.login)}
        />
      )}
      {captcha.view}
    </Step>
  );
}
