import { useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openExternalLink } from '@/core/prompts';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { WebView } from '@/platform/web_view';
import { isWebAddress } from '@/platform/web_view_types';
import { IconButton } from '@/ui/buttons';
import { EmptyView, FailedView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** Some pages never report that they have loaded. */
const LONGEST_LOADING = 3000;

/** A page from outside, such as a link in a chat or a help page. */
export function WebviewScreen({ url, title }: { url: string; title?: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const { backgroundDark } = useAppTheme();
  const heading = title || 'External Page';
  const address = url?.trim() ?? '';
  const canOpen = isWebAddress(address);

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={
          // Many sites refuse to be shown in a browser's frame, and the app is not told.
          Platform.OS === 'web' && canOpen ? (
            <IconButton
              label="Open in a new tab"
              name="open-outline"
              onPress={() => openExternalLink(address)}
              size={20}
            />
          ) : (
            <DefaultHeader.ContentPlaceholder />
          )
        }
        title={heading}
        titleLines={2}
        titleTextStyle={styles.title}
      />
      {canOpen ? (
        <Page key={address} label={heading} url={address} />
      ) : (
        <EmptyView
          icon="link"
          message="It doesn’t lead to a web page."
          title="Can’t open this link"
        />
      )}
    </View>
  );
}

function Page({ url, label }: { url: string; label: string }) {
  const styles = themed.useThemedStyles();
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Where redirects and links have led: trying again goes on from there.
  const [reached, setReached] = useState(url);
  const [uri, setUri] = useState(url);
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
    <View style={styles.screen}>
      <WebView
        label={label}
        onError={() => setStatus('failed')}
        onLoad={show}
        onNavigationStateChange={(page) => isWebAddress(page.url) && setReached(page.url)}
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
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  title: { ...Fonts.Styles.Subhead, textAlign: 'center' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mark: { width: 60, height: 60, marginBottom: 60, borderRadius: 30, backgroundColor: '#666666' },
}));
