import { useState } from 'react';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { useCaptcha } from '@/features/captcha';
import { useAppNavigation } from '@/navigation';
import { requestVerification, verifyContactInfoUpdate } from '@/state/auth';
import { ResendCodeButton, RoundIconButton } from '@/ui/buttons';
import { AppCodeInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { StepPage } from '../step_page';
import type { Contact } from './contact_screen';

/** This screen, and the one that asked for the address. */
const STEPS = 2;

/** Takes the code that was sent to a new address, which then becomes the account's. */
export function AccountSettingsPhoneEmailVerifyScreen({ email, phone }: Contact) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { mint } = useAppTheme();
  const captcha = useCaptcha('create_verification_code');
  const [codeError, setCodeError] = useState('');
  const [isChecking, setIsChecking] = useState(false);
  const address = phone || email || '';

  async function verify(code: string) {
    setCodeError('');
    setIsChecking(true);
    const { errors } = await dispatch(verifyContactInfoUpdate(code));
    setIsChecking(false);
    if (errors) return setCodeError(errors[0] ?? 'Error validating your code');
    if (navigation.isFocused()) navigation.pop(STEPS);
    const text = `Your account has been linked to ${address}!`;
    setTimeout(() => showToast({ icon: 'success', text }));
  }

  return (
    <StepPage
      footer={<RoundIconButton disable loading={isChecking} />}
      text={
        <AppText inheritStyles>
          {'For your security, please enter the code that we’ve sent to '}
          <AppText color={mint} inheritStyles style={{ fontFamily: Fonts.INTER_BLACK }}>
            {address}
          </AppText>
        </AppText>
      }
      title="Verifying it’s you"
    >
      <AppCodeInput error={codeError} label="verification code" onFulfill={verify} />
      <ResendCodeButton
        color={mint}
        requestCode={() =>
          captcha.send((token) => dispatch(requestVerification(address, { captcha: token })))
        }
      />
      {captcha.view}
    </StepPage>
  );
}
