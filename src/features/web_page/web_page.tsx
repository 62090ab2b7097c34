/*
 * Shows a web address under a loading mark, and a view with a retry in its place once it has
 * failed. The status goes from 'loading' to 'shown' on load or when the time is up, and to
 * 'failed' on an error; a retry sets it back to 'loading'. Navigation reports feed both the back
 * button and the address that a retry starts from.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { WebView } from '@/platform/web_view';
import { isWebAddress } from '@/platform/web_view_types';
import { FailedView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { PageFrame } from './page_frame';
import { useBackInPage } from './use_back_in_page';

/** Some pages never report that they have loaded. */
const LONGEST_LOADING = 3000;

/** A page with its loading and its failure. */
export function WebPage({ url, label }: { url: string; label: string }) {
  const styles = themed.useThemedStyles();
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Where redirects and links have led: trying again goes on from there.
  const [reached, setReached] = useState(url);
  // What the view is told to open. It stays apart from `reached`, so that following a link doesn't
  // change the source of a page that is already there; only a retry copies one into the other.
  const [uri, setUri] = useState(url);
  const { page, followPage, backHandler } = useBackInPage();
  // Ends the loading and nothing else: a load event that comes after an error must not turn
  // 'failed' into 'shown'.
  const show = () => setStatus((before) => (before === 'loading' ? 'shown' : before));
  useTimeout(show, status === 'loading' ? LONGEST_LOADING : null);

  if (status === 'failed') {
    const retry = () => {
      setUri(reached);
      setStatus('loading');
    };
    return <FailedView onRetry={retry} />;
  }
  return (
    <PageFrame style={styles.screen}>
      {backHandler}
      <WebView
        label={label}
        onError={() => {
          // Without a report `canGoBack` becomes false, so the back button isn't held for a page
          // that is no longer drawn.
          followPage();
          setStatus('failed');
        }}
        onLoad={show}
        onNavigationStateChange={(report) => {
          followPage(report);
          // Other kinds of address are not remembered, so a retry starts from the last web
          // address.
          if (isWebAddress(report.url)) setReached(report.url);
        }}
        ref={page}
        source={{ uri }}
      />
      {status === 'loading' && (
        <View style={styles.cover}>
          <ActivityIndicator
            accessibilityLabel={localize(KEYS.feedback.loading)}
            color="#ffffff"
            style={styles.mark}
          />
        </View>
      )}
    </PageFrame>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mark: { width: 60, height: 60, marginBottom: 60, borderRadius: 30, backgroundColor: '#666666' },
}));
