import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { MAIN_TABS } from '../main_stack/main_tabs';

const TAB_ICON_SIZE = 24;
const ACTIVE_ICON_SIZE = 28;
const PRESS_SIZE = 44;

interface TabBarIconProps extends Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  route: BottomTabBarProps['state']['routes'][number];
  index: number;
}

/** One tab's icon. Pressing it announces the press first: screens may start building then. */
export function TabBarIcon({ route, index, state, descriptors, navigation }: TabBarIconProps) {
  const theme = useAppTheme();
  const isActive = state.index === index;
  const icon = MAIN_TABS.find(({ name }) => name === route.name)?.icon;

  const select = () => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (isActive || event.defaultPrevented) return;
    navigation.dispatch({ ...CommonActions.navigate(route.name), target: state.key });
  };

  return (
    <Pressable
      accessibilityLabel={String(descriptors[route.key]?.options.tabBarLabel ?? route.name)}
      accessibilityRole="tab"
      aria-selected={isActive}
      hitSlop={4}
      onPress={select}
      style={styles.cell}
    >
      {icon && (
        <Icon
          color={isActive ? theme.primaryText : theme.secondaryText}
          name={icon}
          size={isActive ? ACTIVE_ICON_SIZE : TAB_ICON_SIZE}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // A thumb needs more room than the icon takes up.
  cell: {
    width: PRESS_SIZE,
    height: PRESS_SIZE,
    margin: (ACTIVE_ICON_SIZE - PRESS_SIZE) / 2,
    borderRadius: PRESS_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
