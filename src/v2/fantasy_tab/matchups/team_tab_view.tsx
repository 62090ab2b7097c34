import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppWindowDimensions } from '@/ui/hooks';
import { AppTabView, AppTabViewCustom, type TabSceneProps } from '@/ui/tabs';
import { useTextScale } from '@/ui/text';
import { getMainColorForSport } from '@/ui/theme';

interface TeamTab {
  key: string;
  title: string;
  content: ReactNode;
}

const Tabs = createContext<readonly TeamTab[]>([]);

const TabContent = ({ route }: TabSceneProps) => use(Tabs)[route.index].content;

const MAX_WIDTH = 760;

/**
 * Tabs that bear teams' names: each as wide as its title, up to an even share of the bar. Enlarged
 * names also take what a shorter one leaves.
 */
export function TeamTabView({ sport, tabs }: { sport?: string; tabs: readonly TeamTab[] }) {
  const width = Math.min(useAppWindowDimensions().width, MAX_WIDTH);
  const widest = (width / tabs.length) * useTextScale();
  const neonColor = getMainColorForSport(sport);
  return (
    <View style={styles.page}>
      <Tabs value={tabs}>
        <AppTabViewCustom
          renderTabBar={(bar) => (
            <AppTabView.NeonTabBar
              {...bar}
              automaticSizing
              neonColor={neonColor}
              tabStyle={{ maxWidth: widest }}
            />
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
  page: { flex: 1, width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
});
