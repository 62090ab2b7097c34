/*
 * Chooses a league's tabs by its status and lays them out as pages to swipe. The tab entries are
 * constants made at load time, before a league is known, so they can't carry props; LeagueTabs
 * passes league and week down through a context, and LeagueScene hands them to the tab's content.
 * A week chosen in one tab therefore shows in the others too.
 */
import { type ComponentType, createContext, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';
import type { League } from '@/state/league';
import { AppTabView, AppTabViewCustom, type TabBarProps, type TabEntry } from '@/ui/tabs';
import { getMainColorForSport } from '@/ui/theme';
import { DraftTab } from './draft_tab';
import { MatchTab } from './match_tab';
import { StandingsTab } from './standings_tab';
import { TeamTab } from './team_tab';

export interface LeagueTabProps {
  league: League;
  /** The week that the tabs show; all of them share it. */
  week: number;
  onChangeWeek: (week: number) => void;
}

const OpenLeague = createContext<LeagueTabProps | undefined>(undefined);

function LeagueScene({ Content }: { Content: ComponentType<LeagueTabProps> }) {
  AppTabView.useDeepLinkTabKeyNavigation();
  const props = use(OpenLeague);
  // Outside the provider there is no league, and the scene draws nothing.
  return props && <Content {...props} />;
}

const tab = (key: string, title: string, Content: ComponentType<LeagueTabProps>): TabEntry => ({
  key,
  title,
  // Made once for each tab. A component created anew while drawing would count as a different one
  // and lose its state.
  component: () => <LeagueScene Content={Content} />,
});

/**
 * A single entry, for which renderTabBar leaves the bar out.
 */
const PRE_DRAFT = [tab('draft', 'DRAFT', DraftTab)];

const POST_DRAFT = [
  tab('match', 'MATCH', MatchTab),
  tab('team', 'TEAM', TeamTab),
  tab('league', 'LEAGUE', StandingsTab),
];

/** A league's tabs by its status; what isn't listed has drafted. */
const TABS_BY_STATUS: Partial<Record<League['status'], TabEntry[]>> = {
  pre_draft: PRE_DRAFT,
  drafting: PRE_DRAFT,
};

export function LeagueTabs({ league }: { league: League }) {
  // 'drafting' gives the one draft tab; 'in_season' isn't listed and gets the three others. When
  // the draft ends, the tabs change without a reload.
  const tabs = TABS_BY_STATUS[league.status] ?? POST_DRAFT;
  // Held above the tabs, so it outlasts a change of page. A leg of 0 or none starts at week 1.
  const [week, setWeek] = useState(league.settings.leg || 1);
  const { show } = useBottomTabBarControls();
  const neonColor = getMainColorForSport(league.sport);
  const glow = { textShadowColor: neonColor, textShadowRadius: 6 };

  const renderTabBar = (bar: TabBarProps) =>
    tabs.length > 1 && (
      <AppTabView.NeonTabBar {...bar} activeTextStyle={glow} neonColor={neonColor} />
    );

  // Changing the page brings the bottom bar back, which scrolling in the page before may have
  // hidden.
  return (
    <View style={styles.fill}>
      <OpenLeague value={{ league, week, onChangeWeek: setWeek }}>
        <AppTabView.InnerKeyProvider>
          <AppTabViewCustom
            onIndexChange={() => show()}
            renderTabBar={renderTabBar}
            routes={tabs}
            swipeEnabled
          />
        </AppTabView.InnerKeyProvider>
      </OpenLeague>
    </View>
  );
}

const styles = StyleSheet.create({
  // Lines that run across a whole tablet are hard to follow.
  fill: { flex: 1, width: '100%', maxWidth: 760, alignSelf: 'center' },
});
