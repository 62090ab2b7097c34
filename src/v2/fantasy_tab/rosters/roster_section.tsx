import { View } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { RosterListItem, type RosterListItemProps } from './roster_list_item';
import type { RosterSlotItem } from './roster_sections';

interface RosterSectionProps extends Omit<RosterListItemProps, 'item' | 'index'> {
  title: string;
  sport: string;
  rows: readonly RosterSlotItem[];
}

const ROWS_BY_SPORT: Record<string, typeof RosterListItem | undefined> = { nfl: RosterListItem };

/** One part of a team under its title; nothing where the league has no such part. */
export function RosterSection({ title, sport, rows, ...rowProps }: RosterSectionProps) {
  const styles = themed.useThemedStyles();
  const Row = ROWS_BY_SPORT[sport] ?? RosterListItem;
  if (rows.length === 0) return null;
  return (
    <View>
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      {rows.map((item, index) => (
        <Row key={index} item={item} index={index} {...rowProps} />
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  title: {
    ...Fonts.Styles.Menu,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: theme.secondaryText,
    textTransform: 'uppercase',
    backgroundColor: theme.backgroundDark,
  },
}));
