import { View } from 'react-native';
import { localize } from '@/core/localisation';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { CardTab } from './card_tabs';

interface CardTabBarProps {
  tabs: readonly CardTab[];
  selected: CardTab;
  onSelect: (tab: CardTab) => void;
}

export const TAB_BAR_HEIGHT = 44;

export function CardTabBar({ tabs, selected, onSelect }: CardTabBarProps) {
  const styles = themed.useThemedStyles();
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map((tab) => (
        <OptionPressable
          key={tab.key}
          kind="tab"
          onPress={() => onSelect(tab)}
          selected={tab === selected}
          style={[styles.tab, tab === selected && styles.selected]}
        >
          <AppText
            numberOfLines={1}
            style={[styles.title, tab === selected && styles.selectedTitle]}
          >
            {localize(tab.title)}
          </AppText>
        </OptionPressable>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: {
    height: TAB_BAR_HEIGHT,
    flexDirection: 'row',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundDark,
  },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  selected: { borderColor: theme.mint },
  title: { ...Fonts.Styles.Menu, textTransform: 'uppercase', color: theme.secondaryText },
  selectedTitle: { color: theme.primaryText },
}));
