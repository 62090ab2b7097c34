/*
 * Lays out the scores tab: a header, then a top tab followed by one for each sport in the user's
 * order. The league groups live in the screen's params; the tab bar shows them, and a modal
 * changes them through `useChooseLeagueGroup`. The context provider encloses all the tabs, so that
 * the top one can tell a sport's tab on which day or week to open. Live updates are listened to
 * beside the tabs, not within them.
 */
import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { View } from 'react-native';
import { arrows } from '@/assets/catalogues/general/arrows';
import { isSportWithLeagueGroups } from '@/constants/league_groups';
import { SCORE_SPORTS } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { IndexScreenHeader, navigateMain, withTabIndexScreenControls } from '@/navigation';
import type { NavigationGesture } from '@/ui/drag';
import { getSportIcon } from '@/ui/icons';
import { AppTabView, SportTabBarWithFilters, type TabEntry } from '@/ui/tabs';
import { createThemedStyleSheet } from '@/ui/theme';
import { useScoreListener } from '../live/use_score_listener';
import { type LeagueGroups, useChooseLeagueGroup, useLeagueGroups } from './league_groups';
import { useOrderedSportInfo } from './ordered_sports';
import { ScoreIndexScreenContext } from './score_index_context';
import { ScoreIndexTabSport } from './score_index_tab_sport';
import { ScoreIndexTabTop } from './score_index_tab_top';
import { ScorePreferencesMenu } from './score_preferences_menu';

interface ScoreIndexScreenProps {
  /** Sport → the league group to which its games are narrowed; an empty one for all of them. */
  filters?: LeagueGroups;
}

const TOP: TabEntry = {
  key: 'top',
  title: 'TOP',
  component: ScoreIndexTabTop,
  meta: { icon: arrows.trending },
};

/**
 * The key has to be the plain sport: `ScoreIndexTabSport` reads its sport from it, and the top tab
 * jumps by it.
 */
const toTab = (sport: string): TabEntry => ({
  key: sport,
  title: sport.toUpperCase(),
  component: ScoreIndexTabSport,
  meta: { icon: getSportIcon(sport), activeIcon: getSportIcon(sport, true) },
});

/** The drawer, or the screen beneath. */
const SWIPES: NavigationGesture[] = [{ origin: 'edge:left', direction: 'right' }];

/** Where the scores tab starts: the games that matter, then sport by sport. */
export const ScoreIndexScreen = withTabIndexScreenControls(
  // Its pages read the filters from the screen's params too.
  function ScoreIndexScreen(_: ScoreIndexScreenProps) {
    const styles = themed.useThemedStyles();
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const groups = useLeagueGroups();
    const onFilterChanged = useChooseLeagueGroup();
    const sports = useOrderedSportInfo();
    const openFilter = (sport: string) => {
      // For a sport without league groups the call does nothing, as there is no choice to offer.
      if (!isSportWithLeagueGroups(sport)) return;
      const currentFilterForSport = groups[sport];
      // `onFilterChanged` lays the new group over those of the other sports, so a choice for one
      // sport leaves the rest as they were.
      navigateMain('SportLeagueGroupFilterModal', {
        sport,
        currentFilterForSport,
        onFilterChanged,
      });
    };

    return (
      <View style={styles.screen}>
        <LiveScores />
        <IndexScreenHeader.Component
          navigation={navigation}
          rightContent={<ScorePreferencesMenu />}
          title={localize(KEYS.navigation.scores)}
        />
        <ScoreIndexScreenContext.Provider>
          <AppTabView.TabView
            freezeWindowSize={3}
            navigationGestureViewProps={{ allowed: SWIPES }}
            renderTabBar={(bar) => (
              <SportTabBarWithFilters
                {...bar}
                filters={groups}
                openLeagueGroupFilterModal={openFilter}
              />
            )}
            renderWindowSize={3}
            routes={[TOP, ...sports.map(({ sport }) => toTab(sport))]}
            swipeEnabled={false}
          />
        </ScoreIndexScreenContext.Provider>
      </View>
    );
  },
  { tabName: 'ScoresTab' },
);

/** Keeps all lists live, also those of the tabs that aren't selected. */
const LiveScores = () => {
  // This is the focus of the whole screen: changing tabs leaves the listeners on, while leaving
  // the screen turns them off. Reading it here means that a change of focus needn't draw the whole
  // screen again.
  const enabled = useIsFocused();
  return SCORE_SPORTS.map((sport) => <LiveSport enabled={enabled} key={sport} sport={sport} />);
};

/**
 * A component for each sport, because hooks can't be called in a loop that may change. It draws
 * nothing, and stays mounted while `enabled` turns its listener on and off.
 */
function LiveSport({ sport, enabled }: { sport: string; enabled: boolean }) {
  useScoreListener(sport, { enabled });
  return null;
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
