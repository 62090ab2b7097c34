/*
 * Shows the checkbox captcha and turns the page's messages into callbacks. The page sends JSON
 * text, which is parsed leniently, and the message's type then picks the callback. Messages of
 * other types are ignored.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import config from '@/core/config';
import { CaptchaView } from './captcha_view';
import { type CheckboxMessage, checkboxPage } from './pages';

export interface CheckboxRecaptchaProps {
  onReceiveToken?: (token: string) => void;
  onError?: (error: unknown) => void;
  /** The service's script could not be fetched. */
  onLoadFailed?: () => void;
  /** Both are those of the running environment, unless given. */
  captchaDomain?: string;
  siteKey?: string;
  style?: StyleProp<ViewStyle>;
}

function readMessage(text: string): Partial<CheckboxMessage> {
  try {
    // The text 'null' is valid JSON, and taking fields from null would throw, hence the fallback
    // to an empty object.
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** The service's checkbox, with room beneath it for a picture puzzle. */
export function CheckboxRecaptcha(props: CheckboxRecaptchaProps) {
  // A token is passed on only if it is a string, while an error's response goes out as it came.
  const hear = (text: string) => {
    const { type, response } = readMessage(text);
    if (type === 'verifyCallback' && typeof response === 'string') props.onReceiveToken?.(response);
    if (type === 'errorCallback') props.onError?.(response);
    if (type === 'captchaLoadFail') props.onLoadFailed?.();
  };

  return (
    <View style={styles.room}>
      <CaptchaView
        captchaDomain={props.captchaDomain ?? config.recaptcha.domain}
        html={checkboxPage(props.siteKey ?? config.recaptcha.getSiteKey(2))}
        onMessage={hear}
        style={props.style}
      />
    </View>
  );
}

/**
 * The height of 500 is a wish: in a shorter parent the box may shrink.
 */
const styles = StyleSheet.create({ room: { width: '100%', height: 500, flexShrink: 1 } });
