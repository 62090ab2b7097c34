import { type StackNavigationOptions, useCardAnimation } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

interface CardEdgesProps {
  options: StackNavigationOptions;
  children: ReactNode;
}

/** What the device covers of a card: on iOS a modal one begins below the status bar, save the first. */
export function CardEdges({ options, children }: CardEdgesProps) {
  const insets = useSafeAreaInsets();
  const { index } = useCardAnimation();
  const isBelowBar = Platform.OS === 'ios' && options.presentation === 'modal' && index > 0;
  return (
    <SafeAreaInsetsContext value={isBelowBar ? { ...insets, top: 0 } : insets}>
      {children}
    </SafeAreaInsetsContext>
  );
}
