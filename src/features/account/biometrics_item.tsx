import { useState } from 'react';
import { showToast, showToastAfterLeaving } from '@/core/message_bus';
import {
  BIOMETRICS_SUPPORT_TYPE,
  getBiometricsSupportType,
  openBiometricsAuthPromptWithCallbacks,
} from '@/core/prompts';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useCodeRequest, useFormRequest } from '@/features/sign_in';
import { useAppNavigation } from '@/navigation';
import { setBiometricsEnabled } from '@/state/wallet';
import { SwitchItem } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';

const complain = (text: string) => showToast({ icon: 'error', text });

/** The switch moves only after a passed check. Without a sensor that works, a code switches it off. */
export function BiometricsItem() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { red } = useAppTheme();
  const isEnabled = useAppSelector(({ wallet }) => wallet.biometricsEnabled);
  const emailOrPhone = useAppSelector(({ auth }) => auth.user?.email || auth.user?.phone || '');
  const [hasRemovalFailed, setHasRemovalFailed] = useState(false);
  const { requestCode, captchaView } = useCodeRequest();

  async function flip(enabled: boolean) {
    if ((await getBiometricsSupportType()) === BIOMETRICS_SUPPORT_TYPE.NOT_SUPPORTED) {
      // The wallet would stay locked for good once its owner has removed his fingerprints.
      setHasRemovalFailed(isEnabled);
      return complain('Biometrics not supported on this device');
    }
    openBiometricsAuthPromptWithCallbacks(
      async () => {
        // An iPhone's first prompt asks whether the app may use the sensor. After a no the passcode
        // passes the check, but nothing would open the wallet again.
        const hasSensor =
          (await getBiometricsSupportType()) !== BIOMETRICS_SUPPORT_TYPE.NOT_SUPPORTED;
        if (enabled && !hasSensor) complain('Biometrics not supported on this device');
        else dispatch(setBiometricsEnabled(enabled));
      },
      undefined,
      () => setHasRemovalFailed(true),
    );
  }

  function onVerifyCode(isVerified?: boolean) {
    if (!isVerified) return showToastAfterLeaving({ icon: 'error', text: 'Unable to verify code' });
    setHasRemovalFailed(false);
    dispatch(setBiometricsEnabled(false));
  }

  const removal = useFormRequest(async () => {
    const sent = await requestCode(emailOrPhone);
    if (sent.errors) return void complain('Unable to request verification code');
    const maskedValue = sent.success?.value || emailOrPhone;
    navigate('WalletVerifyCodeScreen', {
      emailOrPhone,
      maskedValue,
      fulfillmentCallback: onVerifyCode,
    });
  });

  return (
    <>
      <SwitchItem
        description="Secure wallet transactions"
        icon="finger-print"
        title="Enable Biometric Security"
        onValueChange={flip}
        value={isEnabled}
        {...(hasRemovalFailed && {
          description: 'Email code to remove biometrics?',
          descriptionColor: red,
          onPress: removal.submit,
        })}
      />
      {captchaView}
    </>
  );
}
