import { CommonActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { isDisableDfs } from '@/state/preference';
import { Touchable } from '@/ui/buttons';
import { useSyncedRef } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { MAIN_TABS } from '../main_stack/main_tabs';
import type { TabBarProps } from '../main_stack/tab_scenes';
import type { TabName } from '../routes/route_names';

const TAB_ICON_SIZE = 24;
const ACTIVE_ICON_SIZE = 28;

export interface OfferedTab {
  name: TabName;
  label: string;
  isActive: boolean;
  select(): void;
}

/** The tabs that a bar shows: the picks not to those who may not or don't want to play. */
export function useOfferedTabs({ state, descriptors, navigation }: TabBarProps): OfferedTab[] {
  const arePicksHidden = useAppSelector(isDisableDfs);
  const tabs = state.routes.map(({ key, name }, index) => ({
    name: name as TabName,
    label: String(descriptors[key].options.tabBarLabel ?? name),
    isActive: state.index === index,
    select() {
      // Announced first: screens may start building then, or lead back to their start.
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      if (state.index === index || event.defaultPrevented) return;
      navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    },
  }));
  return tabs.filter(({ name }) => !(arePicksHidden && name === 'PicksTab'));
}

interface TabBarIconProps {
  tab: OfferedTab;
  scale?: number;
  /** Of the whole area that takes the press. */
  style: StyleProp<ViewStyle>;
  /** Stands below the icon. */
  children?: ReactNode;
}

export function TabBarIcon({ tab, scale = 1, style, children }: TabBarIconProps) {
  const theme = useAppTheme();
  const { icon, activeIcon } = MAIN_TABS[tab.name];
  // Each opening of a screen, anywhere in the tabs, gives a new function, but no new look.
  const selectRef = useSyncedRef(tab.select);
  const look = tab.isActive
    ? { name: activeIcon, color: theme.primaryText, size: ACTIVE_ICON_SIZE * scale }
    : { name: icon, color: theme.secondaryText, size: TAB_ICON_SIZE * scale };

  return (
    <Touchable
      accessibilityLabel={tab.label}
      accessibilityRole="tab"
      aria-selected={tab.isActive}
      onPress={() => selectRef.current()}
      style={style}
    >
      <View style={[styles.icon, { height: ACTIVE_ICON_SIZE * scale }]}>
        <Icon {...look} />
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } });
