/*
 * Takes a verification code, links the address it was sent to and returns to where the user came
 * from. The code input submits by itself once it is filled, `useContactCode` does the linking, and
 * a returned reason appears at the input. Asking for another code is a separate path with its own
 * captcha, whose errors are handed to `showReasonIfFailed`.
 */
import { KEYS, localize } from '@/core/localisation';
import { showReasonIfFailed, showToastAfterLeaving } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { useCaptcha } from '@/features/captcha';
import { StepButton, useFormRequest } from '@/features/sign_in';
import { useAppNavigation } from '@/navigation';
import { requestVerification } from '@/state/auth';
import { ResendCodeButton } from '@/ui/buttons';
import { AppCodeInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { StepPage } from '../step_page';
import type { Contact } from './contact_screen';
import { useContactCode } from './use_contact_code';

/** This screen, and the one that asked for the address. */
const STEPS = 2;

/** Takes the code that was sent to a new address, which then becomes the account's. */
export function AccountSettingsPhoneEmailVerifyScreen({ email, phone }: Contact) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { mint } = useAppTheme();
  const captcha = useCaptcha('create_verification_code');
  // The caller is expected to pass one of the two. If both came, the phone number would be used.
  const address = phone || email || '';

  const link = useContactCode();

  const form = useFormRequest(async (code: string) => {
    const fault = await link(code);
    if (fault) return fault;
    // Pops just while this screen is in front. If the user has left during the request, popping
    // two steps would remove screens that have nothing to do with the code. The success message is
    // shown in either case.
    if (navigation.isFocused()) navigation.pop(STEPS);
    const text = `Your account has been linked to ${address}!`;
    showToastAfterLeaving({ icon: 'success', text });
  });

  // The footer button is permanently disabled and serves to show the loading state; `onFulfill` is
  // what submits.
  return (
    <StepPage
      footer={
        <StepButton
          disabled
          form={{ loading: form.loading }}
          text={localize(KEYS.verifyCodeScreen.verify)}
        />
      }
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
      <AppCodeInput error={form.error} label="verification code" onFulfill={form.submit} />
      <ResendCodeButton
        color={mint}
        onRequestCodeError={(errors) => showReasonIfFailed({ errors })}
        requestCode={() =>
          captcha.send((token) => dispatch(requestVerification(address, { captcha: token })))
        }
      />
      {captcha.view}
    </StepPage>
  );
}
