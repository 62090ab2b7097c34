import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewControls {
  reload: () => void;
  /** Browsers keep the page's history to themselves. */
  goBack: () => void;
  /** In browsers, only in a page given as `html`. */
  injectJavaScript: (script: string) => void;
}

export interface WebPageReport {
  url: string;
  title: string;
  canGoBack: boolean;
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
  /**
   * What the page learns of its visitor, such as who he is at a payment service, isn't there for the
   * device's next user. Browsers keep it.
   */
  isPrivate?: boolean;
  /** Runs when the page has loaded. In browsers, only in a page given as `html`. */
  injectedJavaScript?: string;
  onLoad?: () => void;
  /** How much has loaded, from 0 to 1. Browsers don't tell. */
  onProgress?: (progress: number) => void;
  /** The page may offer the phone's own way to pay. It then runs no script of ours. */
  allowsPhonePayments?: boolean;
  /**
   * The page could not be fetched, or the system has ended it to save memory: only a view that is
   * mounted anew shows it again. Without a handler that happens by itself. Browsers don't tell.
   */
  onError?: (description: string) => void;
  /**
   * What the page handed to `ReactNativeWebView.postMessage`. It is outside input. Of a page given
   * by its address, browsers hand on only what comes from that site itself.
   */
  onMessage?: (text: string) => void;
  /** The page, its address or its title changed. Browsers don't tell. */
  onNavigationStateChange?: (page: WebPageReport) => void;
  /**
   * False keeps the page where it is. `pageUrl` differs from `url` for a frame inside the page.
   * Browsers ask only for links in a page given as `html`, and when a page given by its address
   * tells by itself where it goes (`PageStep`), which they can't keep it from.
   */
  onShouldStartLoad?: (url: string, pageUrl: string) => boolean;
  ref?: Ref<WebViewControls>;
}

/** What a page in a browser's frame may post as JSON: where it goes next, and all that it says. */
export interface PageStep {
  address: string;
  text: string;
}

export const isWebAddress = (address: string): boolean => /^https?:\/\/\S/i.test(address);
