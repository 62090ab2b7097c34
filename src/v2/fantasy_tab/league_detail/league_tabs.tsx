import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';
import type { League } from '@/state/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { DraftTab } from './draft_tab';
import { MatchTab } from './match_tab';
import { StandingsTab } from './standings_tab';
import { TeamTab } from './team_tab';
import { useRememberedTab } from './use_remembered_tab';

export interface LeagueTabProps {
  league: League;
  /** The week that the tabs show; all of them share it. */
  week: number;
  onChangeWeek: (week: number) => void;
}

interface LeagueTab {
  key: string;
  title: string;
  component: ComponentType<LeagueTabProps>;
}

const PRE_DRAFT: readonly LeagueTab[] = [{ key: 'draft', title: 'DRAFT', component: DraftTab }];

const POST_DRAFT: readonly LeagueTab[] = [
  { key: 'match', title: 'MATCH', component: MatchTab },
  { key: 'team', title: 'TEAM', component: TeamTab },
  { key: 'league', title: 'LEAGUE', component: StandingsTab },
];

/** A league's tabs by its status; what isn't listed has drafted. */
const TABS_BY_STATUS: Partial<Record<League['status'], readonly LeagueTab[]>> = {
  pre_draft: PRE_DRAFT,
  drafting: PRE_DRAFT,
};

export function LeagueTabs({ league }: { league: League }) {
  const styles = themed.useThemedStyles();
  const tabs = TABS_BY_STATUS[league.status] ?? POST_DRAFT;
  const [week, setWeek] = useState(league.settings.leg || 1);
  const [rememberedKey, selectTab] = useRememberedTab(league.league_id);
  const { show } = useBottomTabBarControls();
  const selected = tabs.find(({ key }) => key === rememberedKey) ?? tabs[0];

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new content starts at its top
  useEffect(() => show(), [selected.key]);

  if (rememberedKey === undefined) return null;
  const Content = selected.component;
  return (
    <View style={styles.fill}>
      {tabs.length > 1 && (
        <View accessibilityRole="tablist" style={styles.bar}>
          {tabs.map(({ key, title }) => (
            <Pressable
              accessibilityLabel={title}
              accessibilityRole="tab"
              aria-selected={key === selected.key}
              key={key}
              onPress={() => selectTab(key)}
              style={styles.tab}
            >
              <AppText style={[styles.title, key === selected.key && styles.selectedTitle]}>
                {title}
              </AppText>
              {key === selected.key && <View style={styles.marker} />}
            </Pressable>
          ))}
        </View>
      )}
      <Content league={league} onChangeWeek={setWeek} week={week} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  // Lines that run across a whole tablet are hard to follow.
  fill: { flex: 1, width: '100%', maxWidth: 760, alignSelf: 'center' },
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  selectedTitle: { color: theme.white },
  marker: {
    position: 'absolute',
    bottom: -1,
    width: 48,
    height: 3,
    borderRadius: 2,
    backgroundColor: theme.mint,
  },
}));
