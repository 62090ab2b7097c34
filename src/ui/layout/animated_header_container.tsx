import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppTheme } from '../theme';
import { AndroidStatusBarPadding } from './android_status_bar_padding';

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
    backgroundColor: backgroundColor ?? theme.backgroundDark,
  };
  return (
    <View style={style}>
      <AndroidStatusBarPadding />
      {children}
    </View>
  );
}
