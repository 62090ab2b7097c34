import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentProps, type ComponentType, memo } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { AppWindowDimensions, useAppWindowDimensions } from '@/ui/hooks';
import { MaxModalWidth, useModalSize } from '@/ui/sheets';
import { useAppTheme } from '@/ui/theme';

/** The top edge of a modal's card: phones with a notch have round screens. */
export function useRoundedTop() {
  const { top } = useSafeAreaInsets();
  const radius = Platform.OS === 'ios' ? top / 2 : 0;
  return {
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    overflow: 'hidden',
  } as const;
}

/** A phone has no room beside a page, however it is turned. */
function usePageSize() {
  const column = useModalSize();
  const window = useAppWindowDimensions();
  return useAppSelector((state) => state.device.isSplit) ? column : window;
}

/** For a full-screen modal that stands in the middle of a tablet, no wider than it needs to be. */
function useTabletModalScreenOptions(): StackNavigationOptions {
  const { width } = usePageSize();
  const { backgroundBase } = useAppTheme();
  const roundedTop = useRoundedTop();
  return {
    cardStyle: {
      flex: 1,
      width,
      alignSelf: 'center',
      backgroundColor: backgroundBase,
      ...roundedTop,
    },
  };
}

/** Lets a modal lay itself out for the width that it is drawn at. */
// biome-ignore lint/suspicious/noExplicitAny: any component may be wrapped
function withTabletModalSupport<Component extends ComponentType<any>>(Modal: Component) {
  return memo(function TabletModal(props: ComponentProps<Component>) {
    const { width, height } = usePageSize();
    return (
      <AppWindowDimensions.Provider height={height} width={width}>
        <Modal {...props} />
      </AppWindowDimensions.Provider>
    );
  });
}

export const TabletModalCompat = {
  MaxModalWidth,
  useTabletModalScreenOptions,
  withTabletModalSupport,
};
