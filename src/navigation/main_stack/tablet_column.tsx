import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { mayLeadAway } from '@/core/prompts';
import { useAppSelector } from '@/core/store';
import { BarePressable } from '@/ui/buttons';
import { useEscapeKey } from '@/ui/hooks';
import { leaveScreen } from '@/utils/leave_screen';
import type { GlobalSlotName, RouteTable } from '../routes/screen_interface';
import { TabletModalCompat } from '../tablet_modal_compat';
import { CustomModalCardStyleInterpolator, SLIDING } from './card_options';

interface PageNavigation {
  isFocused(): boolean;
  goBack(): void;
}

const SLOTS_OF_PAGES: GlobalSlotName[] = ['GlobalStackScreens', 'GlobalFullscreenModals'];

/** Pages are drawn for phones. One with a presentation of its own lays itself over the window. */
export function splitByWidth(slot: GlobalSlotName, table: RouteTable) {
  const columns: RouteTable = {};
  const wide: RouteTable = {};
  for (const [name, entry] of Object.entries(table)) {
    const { fillsTablet, presentation } = entry.options ?? {};
    const isColumn = SLOTS_OF_PAGES.includes(slot) && !fillsTablet && !presentation;
    (isColumn ? columns : wide)[name] = entry;
  }
  return { columns, wide };
}

/** The card itself is narrow, not only its content: it takes every press within its bounds. */
const slideColumn: StackCardStyleInterpolator = (props) => {
  const { cardStyle, overlayStyle } = CustomModalCardStyleInterpolator(props);
  return { cardStyle: { ...cardStyle, ...styles.card }, overlayStyle };
};

/**
 * On a tablet in landscape a page stands in the middle, over the dimmed screen that it was opened
 * from. A press beside it or the Escape key closes it, after a question if that would lose something.
 */
export function useColumnOptions() {
  const column = TabletModalCompat.useTabletModalScreenOptions();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  return ({ navigation }: { navigation: PageNavigation }): StackNavigationOptions => {
    if (!isSplit) return {};
    const close = async () => {
      if (navigation.isFocused() && (await mayLeadAway({ isTopOnly: true })))
        leaveScreen(navigation);
    };
    return {
      ...SLIDING,
      ...column,
      presentation: 'transparentModal',
      cardStyleInterpolator: slideColumn,
      cardOverlay: ({ style }) => <Beside onClose={close} style={style} />,
    };
  };
}

interface BesideProps extends Pick<ComponentProps<typeof Animated.View>, 'style'> {
  onClose: () => void;
}

function Beside({ onClose, style }: BesideProps) {
  useEscapeKey(onClose);
  return (
    <BarePressable accessible={false} onPress={onClose} style={styles.beside} tabIndex={-1}>
      <Animated.View style={[styles.shade, style]} />
    </BarePressable>
  );
}

/** Tells what is inside how wide the column is. */
export const TabletColumn = TabletModalCompat.withTabletModalSupport(
  ({ children }: { children: ReactNode }) => children,
);

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: TabletModalCompat.MaxModalWidth, alignSelf: 'center' },
  beside: { flex: 1, cursor: 'auto' },
  shade: { flex: 1, backgroundColor: 'black' },
});
