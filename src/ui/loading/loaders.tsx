import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { AppText } from '../text';
import { ColorsV2, Fonts, useGetTheme } from '../theme';
import { ChannelLoadingView } from './channel_loading_view';

/** A small spinner in the middle of the room that it is given. */
export function CenteredLoader() {
  return (
    <ActivityIndicator
      accessibilityLabel={localize(KEYS.feedback.loading)}
      color={ColorsV2.APP_MINT}
      style={styles.fill}
    />
  );
}

interface LoadingContainerProps {
  loading?: boolean;
  /** A channel waits with the shapes of its topics, all else with a spinner. */
  type?: 'channel' | 'plain';
  backgroundColor?: string;
  children?: ReactNode;
}

export function LoadingContainer({ loading, type, children, ...props }: LoadingContainerProps) {
  const { primaryBackgroundColor } = useGetTheme();
  const { backgroundColor = primaryBackgroundColor } = props;
  return (
    <View style={[styles.fill, styles.clipped, { backgroundColor }]}>
      {!loading && children}
      {type === 'channel' ? (
        <ChannelLoadingView triggerFadeOut={!loading} />
      ) : (
        loading && <CenteredLoader />
      )}
    </View>
  );
}

/** A thin strip above a list that is being fetched anew. */
export function RefreshLoader() {
  const theme = useGetTheme();
  return (
    <View style={[styles.strip, { backgroundColor: theme.secondaryBackgroundColor }]}>
      <AppText color={theme.secondaryTextColor} style={styles.text}>
        Loading...
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  clipped: { overflow: 'hidden' },
  strip: {
    width: '100%',
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontFamily: Fonts.INTER_BOLD, fontSize: 12 },
});
