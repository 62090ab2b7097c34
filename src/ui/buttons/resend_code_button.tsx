/*
 * Switches between two views: a pressable text, with dots while a request runs, and a plain
 * countdown that cannot be pressed. `request` takes a lock, awaits the caller's `requestCode`, and
 * then either reports errors or starts the wait. An effect ticks the wait down until the pressable
 * text returns.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { LoadingDots } from './loading_dots';
import { Touchable } from './touchable';

interface ResendCodeButtonProps {
  text?: string;
  textStyles?: StyleProp<TextStyle>;
  color?: string;
  requestCode?: () => Promise<{ errors?: string[] } | undefined>;
  onRequestCodeSuccess?: () => void;
  onRequestCodeError?: (errors: string[]) => void;
  /** How long no further code can be asked for. */
  waitDuration?: number;
}

const SECOND = 1000;
const USUAL_WAIT = 30 * SECOND;

/** Asks for a new verification code; after one was sent, it counts down to the next chance. */
export function ResendCodeButton({
  text,
  textStyles = styles.text,
  color = ColorsV2.APP_GREEN,
  requestCode,
  onRequestCodeSuccess,
  onRequestCodeError,
  waitDuration = USUAL_WAIT,
}: ResendCodeButtonProps) {
  const [sendingCode, setSendingCode] = useState(false);
  // Ahead of the state, for two presses within one frame.
  const isUnderWay = useRef(false);
  const [timeout, setTimeLeft] = useState(0);
  const isWaiting = timeout > 0;

  // Depends on `isWaiting` and not on the time left, so one interval lasts for the whole wait
  // instead of being rebuilt every second. The updater form is needed because the callback would
  // otherwise keep seeing the first value.
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => setTimeLeft((left) => left - SECOND), SECOND);
    return () => clearInterval(timer);
  }, [isWaiting]);

  async function request() {
    if (isUnderWay.current || !requestCode) return;
    isUnderWay.current = true;
    setSendingCode(true);
    const response = await requestCode().catch(() => ({
      errors: [localize(KEYS.feedback.failedMessage)],
    }));
    isUnderWay.current = false;
    setSendingCode(false);
    // Any `errors` list counts as a failure, even an empty one, while an undefined response counts
    // as success. A failure starts no wait.
    if (response?.errors) return onRequestCodeError?.(response.errors);
    setTimeLeft(waitDuration);
    onRequestCodeSuccess?.();
  }

  const { missing, resending, resendWait } = KEYS.verifyCodeScreen;
  // The caller's style comes second, so a colour in it beats `color`.
  const look = [{ color }, textStyles];
  if (isWaiting) {
    return <AppText style={look}>{localize(resendWait, { timeout: timeout / SECOND })}</AppText>;
  }
  return (
    <Touchable activeOpacity={0.95} hitSlop={12} onPress={request} style={styles.button}>
      <AppText style={look}>
        {sendingCode ? localize(resending) : (text ?? localize(missing))}
      </AppText>
      {sendingCode && <LoadingDots color={color} dotSize={5} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { fontFamily: Fonts.POPPINS_REGULAR, fontSize: 16, lineHeight: 20 },
});
