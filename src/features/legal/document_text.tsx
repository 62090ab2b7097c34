import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildSettings } from '@/core/config';
import { openExternalLink } from '@/core/prompts';
import { WebView } from '@/platform/web_view';
import type { WebViewControls } from '@/platform/web_view_types';
import { LoadingView } from '@/ui/feedback';
import { useAppTheme } from '@/ui/theme';
import { BOTTOM_REACHED, LINK_PREFIX, toDocumentHtml } from './document_html';

/** The support site, which the documents' own links start from. */
const BASE_ADDRESS = `https://support.${buildSettings.domains.mainWeb}/`;

interface DocumentTextProps {
  title: string;
  /** HTML. */
  body: string;
  onReachBottom: () => void;
  ref?: Ref<WebViewControls>;
}

/** A document's text. It never leaves the screen: a link that is tapped opens outside the app. */
export function DocumentText({ title, body, onReachBottom, ref }: DocumentTextProps) {
  const theme = useAppTheme();
  const [html] = useState(() => toDocumentHtml(theme, body));
  const [isLoading, setIsLoading] = useState(true);

  const hear = (message: string) => {
    if (message === BOTTOM_REACHED) onReachBottom();
    else if (message.startsWith(LINK_PREFIX))
      openExternalLink(message.slice(LINK_PREFIX.length), { useClipboardOnFailure: true });
  };

  return (
    <View style={styles.fill}>
      <WebView
        label={title}
        onLoad={() => setIsLoading(false)}
        onMessage={hear}
        onShouldStartLoad={(address) => address === BASE_ADDRESS}
        ref={ref}
        refusesMixedContent
        source={{ html, baseUrl: BASE_ADDRESS }}
        style={{ backgroundColor: theme.backgroundDark }}
      />
      {isLoading && (
        <View style={styles.cover}>
          <LoadingView />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
