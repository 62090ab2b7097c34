/*
 * Shows ready-made elements as tabs. The tab view takes a component for each route, so all routes
 * share one, which fetches its element from context by the route's index.
 */
import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { READING_COLUMN } from '@/ui/hooks';
import { AppTabView, AppTabViewCustom, type TabSceneProps } from '@/ui/tabs';
import { getMainColorForSport } from '@/ui/theme';

interface TeamTab {
  key: string;
  title: string;
  content: ReactNode;
}

const Tabs = createContext<readonly TeamTab[]>([]);

/**
 * Stands outside the render on purpose: a component made anew in each render would be a new type
 * to React, which would remount the content and lose its state.
 */
const TabContent = ({ route }: TabSceneProps) => use(Tabs)[route.index].content;

/** Tabs that bear teams' names: each as wide as its title, as long as there is room for all. */
export function TeamTabView({ sport, tabs }: { sport?: string; tabs: readonly TeamTab[] }) {
  const neonColor = getMainColorForSport(sport);
  return (
    <View style={styles.page}>
      <Tabs value={tabs}>
        <AppTabViewCustom
          renderTabBar={(bar) => (
            <AppTabView.NeonTabBar {...bar} automaticSizing neonColor={neonColor} />
          )}
          routes={tabs.map(({ key, title }) => ({
            key,
            title: title.toUpperCase(),
            component: TabContent,
          }))}
        />
      </Tabs>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, ...READING_COLUMN },
});
