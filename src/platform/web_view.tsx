import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { openOutside } from './external_links';
import { isWebAddress, type WebViewProps } from './web_view_types';

/** Phones refuse an unencrypted page from elsewhere. Nearly all are there encrypted, too. */
const toEncrypted = (address: string) =>
  address.replace(/^http:(?=\/\/(?!localhost\b))/i, 'https:');

/** A page of the web inside a screen. */
export function WebView({
  source,
  label,
  isPrivate,
  isUnseen,
  refusesMixedContent,
  allowsPhonePayments,
  onError,
  onMessage,
  onProgress,
  onShouldStartLoad,
  ref,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  const [endedPages, setEndedPages] = useState(0);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  if ('uri' in source && !isWebAddress(source.uri)) return null;

  const shouldLoad = ({ url, mainDocumentURL }: { url: string; mainDocumentURL?: string }) => {
    if (url.startsWith('about:')) return true;
    // What a page has written by itself, for a frame within it.
    if (/^(blob|data):/i.test(url) && url !== mainDocumentURL) return true;
    if (onShouldStartLoad?.(url, mainDocumentURL || url) === false) return false;
    if (isWebAddress(url)) return true;
    openOutside(url);
    return false;
  };

  // Its process is gone, and the view stays white whatever it is told.
  const onProcessEnd = () =>
    onError ? onError('The page was closed') : setEndedPages((count) => count + 1);

  return (
    <NativeWebView
      key={endedPages}
      accessibilityLabel={label}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      mixedContentMode={refusesMixedContent ? 'never' : 'always'}
      enableApplePay={allowsPhonePayments}
      focusable={!isUnseen}
      incognito={isPrivate}
      onError={({ nativeEvent }) => onError?.(`${nativeEvent.code}: ${nativeEvent.description}`)}
      onContentProcessDidTerminate={onProcessEnd}
      onRenderProcessGone={onProcessEnd}
      onLoadProgress={onProgress && (({ nativeEvent }) => onProgress(nativeEvent.progress))}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onShouldStartLoadWithRequest={shouldLoad}
      // What is not listed here the library would hand to any app that claims it, unasked.
      originWhitelist={['*']}
      ref={view}
      // Android would load what asks for a window of its own into one that nobody sees.
      setSupportMultipleWindows={false}
      source={'uri' in source ? { uri: toEncrypted(source.uri) } : source}
      {...props}
    />
  );
}
