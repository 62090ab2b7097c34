/*
 * Shows a heading and below it a spinner, a retry view, a no-news text or the recent items of one
 * player. usePlayerNews reports loading and failure just when it has no item to give, so held news
 * stay on screen during a refresh. The list arrives filtered by date; the local seeMore state
 * decides whether one or all of its items are drawn.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getNow } from '@/utils/dates';
import { NEWS_CARD, PlayerNewsListItem } from './player_news_list_item';
import { usePlayerNews } from './use_player_news';

/**
 * Counted back from the moment of rendering: with 4, an item from three days ago is shown and one
 * from five days ago is not.
 */
const RECENT_DAYS = 4;

/** What has been written about a player in the last days: the latest, and the rest on request. */
export function PlayerNewsResearch({ sport, playerId }: { sport: string; playerId: string }) {
  const styles = themed.useThemedStyles();
  const [seeMore, setSeeMore] = useState(false);
  const since = getNow().subtract(RECENT_DAYS, 'day').valueOf();
  // The hook caps the list before it applies the date, so See More reveals at most four further
  // items.
  const { news: recent, loading, hasFailed, retry } = usePlayerNews(sport, playerId, since);

  return (
    <View style={styles.section}>
      <AppText role="heading" style={styles.title}>
        RECENT NEWS
      </AppText>
      {loading && <LoadingView />}
      {hasFailed && <FailedView isCompact onRetry={retry} />}
      {!loading && !hasFailed && recent.length === 0 && (
        <AppText style={styles.none}>No recent news</AppText>
      )}
      {(seeMore ? recent : recent.slice(0, 1)).map((item) => (
        <PlayerNewsListItem item={item} key={`${item.source_key} ${item.published}`} showBorder />
      ))}
      {recent.length > 1 && (
        <Touchable hitSlop={12} onPress={() => setSeeMore(!seeMore)} style={styles.more}>
          <AppText style={styles.moreText}>{seeMore ? 'Less' : 'See More'}</AppText>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The none style spreads NEWS_CARD first, so the empty text sits in the same box as an item while
 * its own padding and colour are added on top.
 */
const themed = createThemedStyleSheet((theme) => ({
  section: { gap: 12 },
  title: { ...Fonts.Styles.Menu, marginHorizontal: 16, color: theme.secondaryText },
  none: {
    ...NEWS_CARD,
    ...Fonts.Styles.Body2,
    padding: 24,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  more: { alignSelf: 'flex-end', marginHorizontal: 16, paddingVertical: 4 },
  moreText: { ...Fonts.Styles.TextCtaSmall, color: theme.mint },
}));
