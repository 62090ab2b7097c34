import { StyleSheet, View } from 'react-native';
import { AppTabView, AppTabViewCustom, type TabEntry } from '@/ui/tabs';
import { FixedTextSize } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { ScoreItemBannerUI } from '../items/score_item_banner_ui';

export interface GamePage {
  /** The page reads from it which games it shows. */
  key: string;
  title: string;
  label?: string;
  /** It is today's, or this week's. */
  isCurrent?: boolean;
}

interface GamePagesProps {
  pages: readonly GamePage[];
  Page: TabEntry['component'];
  sport?: string;
  /** Where it opens, and where a long press leads back to. */
  firstKey?: string;
  itemWidth: number;
  gutter: number;
}

const ITEM_HEIGHT = 40;
const PLACEHOLDERS = 10;

/** What a bar of days needs. */
export const DAY_ITEMS = { itemWidth: 56, gutter: 16 };

/** Days as they stand in the bar. */
export const toDayPages = (dates: readonly string[], today: string): GamePage[] =>
  dates.map((date) => ({
    key: date,
    title: dayjs(date).format('MMM D').toUpperCase(),
    label: date === today ? 'TODAY' : dayjs(date).format('ddd').toUpperCase(),
    isCurrent: date === today,
  }));

/** Days or weeks side by side, each a page of games. */
export function GamePages({ pages, Page, sport, firstKey, itemWidth, gutter }: GamePagesProps) {
  const { salmon, secondaryText } = useAppTheme();
  const defaultIndex = Math.max(
    pages.findIndex(({ key }) => key === firstKey),
    0,
  );
  return (
    <AppTabViewCustom
      animationEnabled={false}
      defaultIndex={defaultIndex}
      freezeWindowSize={3}
      renderLazyPlaceholder={() => <GamesPlaceholder />}
      renderTabBar={(bar) => (
        // The items are as wide as the longest day, and can't grow.
        <FixedTextSize>
          <AppTabView.CarouselTabBar
            {...bar}
            defaultIndex={defaultIndex}
            itemGutter={gutter}
            itemHeight={ITEM_HEIGHT}
            itemWidth={itemWidth}
          />
        </FixedTextSize>
      )}
      renderWindowSize={5}
      routes={pages.map(({ key, title, label, isCurrent }) => ({
        key,
        title,
        component: Page,
        meta: { sport, label, labelColor: isCurrent ? salmon : secondaryText },
      }))}
      swipeEnabled
    />
  );
}

/** Stands where games will be. */
export function GamesPlaceholder() {
  return (
    <View style={styles.placeholder}>
      {Array.from({ length: PLACEHOLDERS }, (_, index) => (
        <ScoreItemBannerUI.LoadingPlaceholder key={index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // As many as fit: the others are cut off.
  placeholder: { flex: 1, gap: 8, paddingTop: 40, paddingHorizontal: 8, overflow: 'hidden' },
});
