/*
 * Chooses between skeleton rows, a retry view, an empty view and a column of cards for one
 * player's news. The order of the checks matters: the list is also empty while loading and after a
 * failure, so the empty view may come only once both are ruled out.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyView, FailedView } from '@/ui/feedback';
import { SkeletonRows, type SkeletonShape } from '@/ui/loading';
import { useAppTheme } from '@/ui/theme';
import { NEWS_CARD, PlayerNewsListItem } from './player_news_list_item';
import { usePlayerNews } from './use_player_news';

/**
 * One inner array per line: a shorter one in the title's place, then seven of full width.
 */
const PLACEHOLDER: SkeletonShape[][] = [
  [['60%', 16]],
  ...Array.from({ length: 7 }, (): SkeletonShape[] => [['100%', 12]]),
];

/** A player's five latest items, a card each. */
export function PlayerNewsSection({ sport, playerId }: { sport: string; playerId: string }) {
  const { gray500 } = useAppTheme();
  const { news, loading, hasFailed, retry } = usePlayerNews(sport, playerId);
  if (loading) {
    return (
      <SkeletonRows
        color={gray500}
        count={4}
        lines={PLACEHOLDER}
        rowStyle={styles.placeholder}
        style={styles.cards}
      />
    );
  }
  if (hasFailed) return <FailedView isCompact onRetry={retry} />;
  if (news.length === 0) return <EmptyView icon="newspaper-outline" title="No news yet..." />;
  return (
    <View style={styles.cards}>
      {news.map((item) => (
        <PlayerNewsListItem item={item} key={`${item.source_key} ${item.published}`} showBorder />
      ))}
    </View>
  );
}

/**
 * The placeholder shares NEWS_CARD with the real items, so margins and background stay the same
 * when the news replace it.
 */
const styles = StyleSheet.create({
  cards: { gap: 30 },
  placeholder: { ...NEWS_CARD, paddingVertical: 15 },
});
