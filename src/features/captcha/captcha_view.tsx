/*
 * Shows a captcha page from an HTML string, with the captcha domain as its base address.
 * Navigation is limited to the origins of that domain and of the service's script.
 */
import { StyleSheet } from 'react-native';
import config from '@/core/config';
import { WebView } from '@/platform/web_view';
import type { WebViewProps } from '@/platform/web_view_types';

interface CaptchaViewProps extends Pick<WebViewProps, 'isUnseen' | 'onMessage' | 'ref' | 'style'> {
  html: string;
  captchaDomain: string;
}

const originOf = (address: string) => /^\w+:\/\/[^/?#]+/.exec(address)?.[0];

/** One of our captcha pages. Only the platform and the service get into it, so only they answer. */
export function CaptchaView({ html, captchaDomain, style, ...view }: CaptchaViewProps) {
  const origins = [captchaDomain, config.recaptcha.scriptUrl].map(originOf);
  return (
    <WebView
      label="Captcha"
      onShouldStartLoad={(url) => origins.includes(originOf(url))}
      refusesMixedContent
      source={{ html, baseUrl: captchaDomain }}
      style={[styles.page, style]}
      {...view}
    />
  );
}

const styles = StyleSheet.create({ page: { width: '100%', backgroundColor: 'transparent' } });
