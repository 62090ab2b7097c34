import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LEAGUE_HEADER_HEIGHT, useBottomTabBarControls } from '@/navigation';

interface TabScrollProps {
  /** Keeps its children apart from each other and from the edges. */
  hasCards?: boolean;
  children: ReactNode;
}

/** A league tab's page. The tab bar gives way as it scrolls, and its end clears the closed chat. */
export function TabScroll({ hasCards, children }: TabScrollProps) {
  const { height, scrollViewProps } = useBottomTabBarControls();
  const paddingBottom = height + LEAGUE_HEADER_HEIGHT + 16;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      contentContainerStyle={[hasCards && styles.cards, { paddingBottom }]}
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cards: { padding: 12, gap: 12 } });
