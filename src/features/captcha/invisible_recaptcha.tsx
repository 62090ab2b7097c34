import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import config from '@/core/config';
import type { WebViewControls } from '@/platform/web_view_types';
import { CaptchaView } from './captcha_view';
import { EXECUTE, scorePage } from './pages';

/** What a token is minted for, named after the request that will carry it. */
export type CaptchaAction =
  | 'create_verification_code'
  | 'create_reset_password_code'
  | 'login'
  | 'sign_up'
  | 'sign_up_phone'
  | 'kyc_add_email';

export interface InvisibleRecaptchaControls {
  refreshToken: () => void;
}

interface InvisibleRecaptchaProps {
  action: CaptchaAction;
  /** Gets the first token and every later one. */
  onReceiveToken: (token: string) => void;
  /** In milliseconds. Without it there is one token, until `refreshToken` is called. */
  refreshInterval?: number;
  /** Both are those of the running environment, unless given. */
  captchaDomain?: string;
  siteKey?: string;
  onRef?: Ref<InvisibleRecaptchaControls>;
}

function fetchToken(page: WebViewControls | null) {
  if (Platform.OS === 'ios') page?.injectJavaScript(EXECUTE);
  else page?.reload();
}

/** Fetches score-based tokens while it is drawn. Without a key of the service it has none. */
export function InvisibleRecaptcha(props: InvisibleRecaptchaProps) {
  const { action, onReceiveToken, refreshInterval = 0, onRef } = props;
  const captchaDomain = props.captchaDomain ?? config.recaptcha.domain;
  const siteKey = props.siteKey ?? config.recaptcha.getSiteKey(1);
  const page = useRef<WebViewControls>(null);

  useImperativeHandle(onRef, () => ({ refreshToken: () => fetchToken(page.current) }), []);

  useEffect(() => {
    if (refreshInterval <= 0) return;
    const timer = setInterval(() => fetchToken(page.current), refreshInterval);
    return () => clearInterval(timer);
  }, [refreshInterval]);

  if (!siteKey) return null;
  return (
    <View aria-hidden style={styles.unseen}>
      <CaptchaView
        captchaDomain={captchaDomain}
        html={scorePage(siteKey, action)}
        isUnseen
        onMessage={onReceiveToken}
        ref={page}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden' },
});
