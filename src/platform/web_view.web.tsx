import { type CSSProperties, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openOutside } from './external_links';
import { isWebAddress, type PageStep, type WebViewProps } from './web_view_types';

/** Gives a page that we hand over as text what the phone's web view would give it. */
const BRIDGE = `<script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };
addEventListener('message', ({ source, data }) => source === parent && (0, eval)(data));
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link) return;
  event.preventDefault();
  if (link.getAttribute('href').startsWith('#')) document.getElementById(link.hash.slice(1))?.scrollIntoView();
  else parent.postMessage({ link: link.href }, '*');
});
</script>`;

const RIGHTS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

function toFrame(source: WebViewProps['source']) {
  if ('html' in source) {
    const base = source.baseUrl ? `<base href="${encodeURI(source.baseUrl)}">` : '';
    return { sandbox: RIGHTS, srcDoc: `<!doctype html>${base}${BRIDGE}${source.html}` };
  }
  if (!isWebAddress(source.uri) || !URL.canParse(source.uri)) return undefined;
  // Other sites need their own cookies; a page of the app's origin must not get at its storage.
  const isForeign = new URL(source.uri).origin !== location.origin;
  return { sandbox: isForeign ? `${RIGHTS} allow-same-origin` : RIGHTS, src: source.uri };
}

function readStep(data: unknown): PageStep | undefined {
  if (typeof data !== 'string' || !data.startsWith('{')) return undefined;
  try {
    const { address, text } = JSON.parse(data);
    if (typeof address === 'string' && typeof text === 'string') return { address, text };
  } catch {
    // A message like any other.
  }
  return undefined;
}

/** In browsers a frame, which can neither read the app nor lead it elsewhere. */
export function WebView({ source, onMessage, onShouldStartLoad, ref, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loads, setLoads] = useState(0);
  const isOurs = 'html' in source;
  const site = !isOurs && URL.canParse(source.uri) ? new URL(source.uri).origin : undefined;

  const injectJavaScript = (script: string) => {
    if (isOurs) frame.current?.contentWindow?.postMessage(script, '*');
  };
  useImperativeHandle(ref, () => ({
    reload: () => setLoads(loads + 1),
    goBack: () => {},
    injectJavaScript,
  }));

  // On a busy device the page may speak before later effects run.
  useLayoutEffect(() => {
    const hear = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || (site && origin !== site)) return;
      const report = site && readStep(data);
      if (report) {
        onMessage?.(report.text);
        onShouldStartLoad?.(report.address, report.address);
      } else if (typeof data === 'string') onMessage?.(data);
      else if (
        isOurs &&
        typeof data?.link === 'string' &&
        onShouldStartLoad?.(data.link, data.link) !== false
      )
        openOutside(data.link);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [isOurs, site, onMessage, onShouldStartLoad]);

  const page = toFrame(source);
  if (!page) return null;
  return (
    <View style={[styles.fill, props.style]}>
      <iframe
        allow="autoplay; fullscreen"
        key={loads}
        onLoad={() => {
          if (props.injectedJavaScript) injectJavaScript(props.injectedJavaScript);
          props.onLoad?.();
        }}
        ref={frame}
        referrerPolicy="no-referrer"
        style={FRAME}
        tabIndex={props.isUnseen ? -1 : undefined}
        title={props.label}
        {...page}
      />
    </View>
  );
}

/** A frame whose colour scheme differs from its page's cannot be seen through. */
const FRAME: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  border: 0,
  colorScheme: 'normal',
};

// Pages that set no background expect a white one, as on the phone.
const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: '#ffffff' } });
