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

export function SeasonStrip({ seasons, selected, onSelect }: SeasonStripProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  return (
    <ScrollView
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
  seasons: { gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  season: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: theme.backgroundCard,
  },
  selected: { backgroundColor: theme.mint },
}));
