import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { KEYS } from '@/core/localisation';
import type { IconName } from '@/ui/icons';
import type { TabName } from '../routes/route_names';
import type { TabKey } from '../routes/route_registry';

interface MainTab {
  label: (typeof KEYS)['navigation'][keyof (typeof KEYS)['navigation']];
  icon: IconName;
  activeIcon: IconName;
  /** Where the tab's stack starts. */
  initialRoute: string;
  /** The tab shows once the route registry lists screens under this key. */
  routes: TabKey;
  /** For all cards of the tab's stack. */
  screenOptions?: StackNavigationOptions;
}

export const MAIN_TABS: Record<TabName, MainTab> = {
  FantasyTab: {
    label: KEYS.navigation.fantasy,
    icon: 'trophy-outline',
    activeIcon: 'trophy',
    initialRoute: 'LeagueExperience',
    routes: 'Fantasy',
    screenOptions: { gestureEnabled: true, ...TransitionPresets.SlideFromRightIOS },
  },
  ScoresTab: {
    label: KEYS.navigation.scores,
    icon: 'stats-chart-outline',
    activeIcon: 'stats-chart',
    initialRoute: 'ScoreIndexScreen',
    routes: 'Scores',
  },
  PicksTab: {
    label: KEYS.navigation.picks,
    icon: 'flash-outline',
    activeIcon: 'flash',
    initialRoute: 'PicksIndexScreen',
    routes: 'Picks',
  },
  FeedTab: {
    label: KEYS.navigation.feed,
    icon: 'newspaper-outline',
    activeIcon: 'newspaper',
    initialRoute: 'FeedIndexScreen',
    routes: 'Feed',
    screenOptions: { headerShown: false },
  },
  MinisTab: {
    label: KEYS.navigation.minis,
    icon: 'game-controller-outline',
    activeIcon: 'game-controller',
    initialRoute: 'MinisIndexScreen',
    routes: 'Minis',
  },
};

export type TabBarPosition = 'bottom' | 'left' | 'right';

/** The tabs of each bar in their order: one bar in portrait, two in landscape. */
export const TAB_SETS: Record<TabBarPosition, readonly TabName[]> = {
  bottom: ['FantasyTab', 'ScoresTab', 'PicksTab', 'FeedTab', 'MinisTab'],
  left: ['FantasyTab', 'PicksTab'],
  right: ['FeedTab', 'ScoresTab', 'MinisTab'],
};
