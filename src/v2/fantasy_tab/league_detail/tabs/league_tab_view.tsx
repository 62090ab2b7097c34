/*
 * Turns a league's content components into tabs and shows them under a bar in the sport's colour.
 * The tab entries know no league; the view puts the open league's id in a context, and each tab
 * reads it there and passes it to its content.
 */
import { type ComponentType, createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';
import { READING_COLUMN, ReadingWidth } from '@/ui/hooks';
import { AppTabView, AppTabViewCustom, type TabEntry } from '@/ui/tabs';
import { getMainColorForSport } from '@/ui/theme';
import { useLeagueSport, useNumTrades } from '../../hooks';

const OpenLeagueId = createContext('');

/** A tab of a league. Its content reads all else from the store, and holds its own week. */
export function leagueTab(
  key: string,
  title: string,
  Content: ComponentType<{ leagueId: string }>,
  lazyPlaceholderComponent?: TabEntry['lazyPlaceholderComponent'],
): TabEntry {
  // Each call creates a new component type, so leagueTab should be called once at module level.
  // Called during a render, it would make React remount the tab and lose its state.
  function LeagueTab() {
    AppTabView.useDeepLinkTabKeyNavigation();
    return <Content leagueId={use(OpenLeagueId)} />;
  }
  return { key, title, component: LeagueTab, lazyPlaceholderComponent };
}

/** A league's tabs under their bar. A dot marks the team's while it has open trades. */
export function LeagueTabView({ leagueId, tabs }: { leagueId: string; tabs: TabEntry[] }) {
  const { show } = useBottomTabBarControls();
  const neonColor = getMainColorForSport(useLeagueSport(leagueId));
  const meta = { hasNotification: useNumTrades(leagueId) > 0 };

  // The bottom bar may have slid away while one tab was scrolled, so a change of tab brings it
  // back. The team entry is copied to add its dot, as the entries are shared between leagues and
  // must not be changed.
  return (
    <View style={styles.fill}>
      <OpenLeagueId value={leagueId}>
        <ReadingWidth>
          <AppTabView.InnerKeyProvider>
            <AppTabViewCustom
              onIndexChange={() => show()}
              renderTabBar={(bar) => <AppTabView.NeonTabBar {...bar} neonColor={neonColor} />}
              routes={tabs.map((tab) => (tab.key === 'team' ? { ...tab, meta } : tab))}
              swipeEnabled
            />
          </AppTabView.InnerKeyProvider>
        </ReadingWidth>
      </OpenLeagueId>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, ...READING_COLUMN },
});
