import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewControls {
  reload: () => void;
  /** In browsers, only in a page given as `html`. */
  injectJavaScript: (script: string) => void;
}

export interface WebPageReport {
  url: string;
  title: string;
}

export interface WebViewProps {
  /** A page by its http or https address, or by its text. For any other address nothing is drawn. */
  source: { uri: string } | { html: string; baseUrl?: string };
  /** What a screen reader calls it. */
  label: string;
  style?: StyleProp<ViewStyle>;
  /** It works out of sight, and keys pass it by. */
  isUnseen?: boolean;
  /** A secure page loads nothing from insecure addresses. Browsers always see to that. */
  refusesMixedContent?: boolean;
  /** Runs when the page has loaded. In browsers, only in a page given as `html`. */
  injectedJavaScript?: string;
  onLoad?: () => void;
  /** Browsers don't tell when a page could not be fetched. */
  onError?: (description: string) => void;
  /** What the page handed to `ReactNativeWebView.postMessage`. It is outside input. */
  onMessage?: (text: string) => void;
  /** The page, its address or its title changed. Browsers don't tell. */
  onNavigationStateChange?: (page: WebPageReport) => void;
  /** False keeps the page where it is. Browsers ask only for links in a page given as `html`. */
  onShouldStartLoad?: (url: string) => boolean;
  ref?: Ref<WebViewControls>;
}

export const isWebAddress = (address: string): boolean => /^https?:\/\/\S/i.test(address);
