import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getStatusBarHeightIfAndroid } from '@/platform/screen_insets';
import { useAppTheme } from '../theme';

interface AnimatedHeaderContainerProps {
  backgroundColor?: string;
  children?: ReactNode;
}

/** The frame of a screen that draws a moving header of its own. */
export function AnimatedHeaderContainer({
  backgroundColor,
  children,
}: AnimatedHeaderContainerProps) {
  const theme = useAppTheme();
  const style = {
    flex: 1,
    paddingTop: getStatusBarHeightIfAndroid(),
    backgroundColor: backgroundColor ?? theme.backgroundDark,
  };
  return <View style={style}>{children}</View>;
}
