/*
 * Draws one fixed mini as a card, provided the version map has it, and records the view under the
 * given source. The same lookup decides both, so nothing is drawn or recorded while the map is
 * still empty.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppTheme } from '@/ui/theme';
import { MiniCard } from './mini_card';
import { useVersionMap } from './version_map';

const FEATURED_MINI = 'lineup_check';

/** Leads from a team to the mini that looks after it, where the content host has that. */
export function MiniShortcut({ source }: { source: string }) {
  const { backgroundCard } = useAppTheme();
  const { versionMap, environment } = useVersionMap();
  const mini = versionMap[FEATURED_MINI];
  // As a boolean it stays equal when the map is rebuilt with a new object for the same mini, so
  // the effect doesn't record a second view.
  const isListed = !!mini;
  useEffect(() => {
    if (isListed) AnalyticsTracker.mini_trackViewShortcut(FEATURED_MINI, source);
  }, [isListed, source]);

  return (
    mini && (
      <View style={styles.card}>
        <MiniCard
          customBackgroundColor={backgroundCard}
          isTestCDN={!!environment.isMiniTestCDN}
          mini={mini}
          showBookmark={false}
          source={source}
        />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, marginBottom: 12, borderRadius: 16, overflow: 'hidden' },
});
