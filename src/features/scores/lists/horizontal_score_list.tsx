/*
 * Draws a sport's games from a date on as a row of tiles under a header that leads to all of them.
 * The loaded games are sorted from that date and held still by useCalmOrder, and the same list
 * then feeds the tiles, the snapping and the header's button. Wherever the date changes between
 * two neighbours, a dashed line and a new day label mark it, so the games must come in order of
 * their days.
 */
import { FlashList } from '@shopify/flash-list';
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import { ScoreService } from '@/core/services';
import type { Game } from '@/state/score';
import { NavigationGestureView } from '@/ui/drag';
import { getSportIcon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { GameTeams } from '../items/game_teams';
import { ScoreItemSquare, TILE_HEIGHT, TILE_WIDTH } from '../items/score_item_square';
import { useSortedScoresFromDate } from '../score_lists';
import { DayLabel } from './day_label';
import { ScoreSectionHeader } from './score_section_header';
import { useCalmOrder } from './use_calm_order';

const { useScoresByDate } = ScoreService.Hooks;
const { getFullyQualifiedIdFromScore } = ScoreService.Identify;

interface HorizontalScoreListProps extends ViewProps {
  sport: string;
  /** YYYY-MM-DD: its games and those after it. */
  date: string;
  /**
   * Receives the games in the order in which they are shown at the press.
   */
  onPressSeeAll?: (games: readonly Game[]) => void;
  /** Whether the games are loaded. */
  enabled?: boolean;
  /**
   * Takes away the labels and the room above the tiles, but not the lines between days.
   */
  hideDateLabel?: boolean;
}

const GAP = 8;
const LINE = StyleSheet.hairlineWidth;
const LABEL_HEIGHT = 18;
const ESTIMATED_WIDTH = 100;

/**
 * Compares a tile with the one before it. The first has none and never counts as new, so the list
 * asks for index 0 separately where it draws labels.
 */
const isNewDay = (games: readonly Game[], index: number) =>
  index > 0 && games[index].date !== games[index - 1].date;

/** Where each tile begins; a line stands between two days. */
function getSnapOffsets(games: readonly Game[]): number[] {
  // Counts the changes of day up to the tile at hand, itself included: tiles on days 1, 1, 2 and 3
  // get 0, 0, 1 and 2.
  let daysBefore = 0;
  return games.map((_game, index) => {
    if (isNewDay(games, index)) daysBefore += 1;
    return (TILE_WIDTH + GAP) * index + (GAP + 3 * LINE) * daysBefore;
  });
}

/** A sport's next games as tiles, and the way to all of them. Without games there is nothing. */
export function HorizontalScoreList({
  sport,
  date,
  onPressSeeAll,
  enabled = true,
  hideDateLabel = false,
  style,
  ...frame
}: HorizontalScoreListProps) {
  const { data } = useScoresByDate(sport, date, { enabled });
  const [games, touches] = useCalmOrder(useSortedScoresFromDate(data?.data, date));
  if (games.length === 0) return null;

  // A label is placed absolutely and takes no room of its own. This height is kept free above each
  // tile, labelled or not, so that all tiles stand level, and it is added to the height around the
  // list.
  const top = hideDateLabel ? 0 : LABEL_HEIGHT;
  // What stands between two tiles is drawn inside the later tile's cell, as it depends on both
  // games. The first cell has nothing before it.
  return (
    <View {...frame} style={[styles.frame, style]}>
      <ScoreSectionHeader
        ctaEnabled
        ctaLabel={`GO TO ${sport.toUpperCase()}`}
        icon={getSportIcon(sport)}
        onPressCta={() => onPressSeeAll?.(games)}
        style={styles.header}
        text={sport.toUpperCase()}
      />
      <GameTeams sport={sport}>
        <NavigationGestureView allowed={[]} style={{ height: top + TILE_HEIGHT }}>
          <FlashList
            contentContainerStyle={styles.list}
            data={games}
            estimatedItemSize={ESTIMATED_WIDTH}
            horizontal
            keyboardShouldPersistTaps="handled"
            keyExtractor={getFullyQualifiedIdFromScore}
            renderItem={({ item, index }) => (
              <View style={styles.place}>
                {index > 0 && (isNewDay(games, index) ? <DayLine /> : <View style={styles.gap} />)}
                <View style={{ paddingTop: top }}>
                  {!hideDateLabel && (index === 0 || isNewDay(games, index)) && (
                    <View style={styles.label}>
                      <DayLabel date={item.date} />
                    </View>
                  )}
                  <ScoreItemSquare score={item} />
                </View>
              </View>
            )}
            showsHorizontalScrollIndicator={false}
            {...touches}
            snapToOffsets={Platform.OS === 'ios' ? getSnapOffsets(games) : undefined}
          />
        </NavigationGestureView>
      </GameTeams>
    </View>
  );
}

/** Some platforms dash a line only as a part of a whole frame. */
function DayLine() {
  const { secondaryText } = useAppTheme();
  // The inner box is 2 wide with a dashed border on all its sides. The outer one is a hairline
  // wide and cuts off the rest, so that just the left side is seen.
  return (
    <View style={styles.line}>
      <View style={[styles.dashes, { borderColor: secondaryText }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: 8 },
  header: { paddingHorizontal: 16, paddingVertical: 12 },
  list: { paddingHorizontal: 16 },
  place: { flexDirection: 'row' },
  gap: { width: GAP },
  line: { width: LINE, marginHorizontal: GAP, overflow: 'hidden' },
  dashes: { flex: 1, width: 2, borderWidth: LINE, borderStyle: 'dashed' },
  label: { position: 'absolute', top: 0, left: 0 },
});
