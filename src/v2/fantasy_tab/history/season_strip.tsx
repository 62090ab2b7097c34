/*
 * Draws a row of tabs that scrolls sideways: all time first, then the seasons in the order given.
 * It holds no selection of its own; the parent passes `selected` and hears of presses through
 * `onSelect`. When the selected season's place changes, an effect scrolls the strip to it.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MOVING_ROW_ID } from '@/ui/drag/second_tap';
import { Chip } from '@/ui/options';

interface SeasonStripProps {
  seasons: readonly { season: string }[];
  /** Empty for all time. */
  selected: string;
  onSelect: (season: string) => void;
}

/**
 * The width and the gap feed both the styles and the scroll offset, so the two stay in step when
 * changed here.
 */
const YEAR_WIDTH = 68;
const GAP = 8;

export function SeasonStrip({ seasons, selected, onSelect }: SeasonStripProps) {
  const strip = useRef<ScrollView>(null);
  // This is -1 for all time, which the clamp below turns into an offset of 0.
  const index = seasons.findIndex(({ season }) => season === selected);

  // A season may be chosen from elsewhere, far down the strip.
  useEffect(() => {
    // The "ALL TIME" chip shifts each season one place to the right, so this leaves two chips in
    // view before the chosen one. For index 4 the offset is 3 * 76 = 228, while its chip starts at
    // 16 + 5 * 76 = 396.
    strip.current?.scrollTo({ x: Math.max(0, index - 1) * (YEAR_WIDTH + GAP) });
  }, [index]);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      ref={strip}
      contentContainerStyle={styles.seasons}
      horizontal
      id={`${MOVING_ROW_ID}seasons`}
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {[{ season: '' }, ...seasons].map(({ season }) => (
        <Chip
          key={season}
          kind="tab"
          onPress={() => onSelect(season)}
          selected={season === selected}
          style={styles.season}
          text={season || 'ALL TIME'}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  seasons: { gap: GAP, paddingHorizontal: 16, paddingBottom: 12 },
  season: { minWidth: YEAR_WIDTH },
});
