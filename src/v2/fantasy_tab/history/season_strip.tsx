import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface SeasonStripProps {
  seasons: readonly { season: string }[];
  /** Empty for all time. */
  selected: string;
  onSelect: (season: string) => void;
}

const YEAR_WIDTH = 68;
const GAP = 8;

export function SeasonStrip({ seasons, selected, onSelect }: SeasonStripProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const strip = useRef<ScrollView>(null);
  const index = seasons.findIndex(({ season }) => season === selected);

  // A season may be chosen from elsewhere, far down the strip.
  useEffect(() => {
    strip.current?.scrollTo({ x: Math.max(0, index - 1) * (YEAR_WIDTH + GAP) });
  }, [index]);

  return (
    <ScrollView
      ref={strip}
      contentContainerStyle={styles.seasons}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {[{ season: '' }, ...seasons].map(({ season }) => (
        <OptionPressable
          hitSlop={4}
          key={season}
          kind="tab"
          onPress={() => onSelect(season)}
          selected={season === selected}
          style={[styles.season, season === selected && styles.selected]}
        >
          <AppText
            color={season === selected ? theme.dark : theme.gray200}
            style={Fonts.Styles.Menu}
          >
            {season || 'ALL TIME'}
          </AppText>
        </OptionPressable>
      ))}
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  strip: { flexGrow: 0, flexShrink: 0 },
  seasons: { gap: GAP, paddingHorizontal: 12, paddingBottom: 12 },
  season: {
    minWidth: YEAR_WIDTH,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: theme.backgroundCard,
  },
  selected: { backgroundColor: theme.mint },
}));
