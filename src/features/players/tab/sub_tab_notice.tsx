import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';

/** Holds what stands in place of a sub-tab's list clear of the closed chat, under which lists run. */
export function SubTabNotice({ children }: { children: ReactNode }) {
  const { height } = useBottomTabBarControls();
  return <View style={{ flex: 1, paddingBottom: height }}>{children}</View>;
}
