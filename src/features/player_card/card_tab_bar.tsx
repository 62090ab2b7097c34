import { ScrollView, View } from 'react-native';
import { localize } from '@/core/localisation';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAccent } from '@/ui/theme';
import type { CardTab } from './card_tabs';

interface CardTabBarProps {
  tabs: readonly CardTab[];
  selected: CardTab;
  onSelect: (tab: CardTab) => void;
  /** Underlines the chosen one, in place of the sport's. */
  color?: string;
}

export const TAB_BAR_HEIGHT = 46;

export function CardTabBar({ tabs, selected, onSelect, color }: CardTabBarProps) {
  const styles = themed.useThemedStyles();
  const accent = useAccent();
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      <ScrollView
        contentContainerStyle={styles.tabs}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        {tabs.map((tab) => (
          <OptionPressable
            key={tab.key}
            kind="tab"
            onPress={() => onSelect(tab)}
            selected={tab === selected}
            style={[styles.tab, tab === selected && { borderColor: color ?? accent }]}
          >
            <AppText
              numberOfLines={1}
              style={[styles.title, tab === selected && styles.selectedTitle]}
            >
              {localize(tab.title)}
            </AppText>
          </OptionPressable>
        ))}
      </ScrollView>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: {
    height: TAB_BAR_HEIGHT,
    borderBottomWidth: 1,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundDark,
  },
  tabs: { flexGrow: 1, paddingHorizontal: 12 },
  tab: {
    flexGrow: 1,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  title: { ...Fonts.Styles.Menu, textTransform: 'uppercase', color: theme.secondaryText },
  selectedTitle: { color: theme.primaryText },
}));
