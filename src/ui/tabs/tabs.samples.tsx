/*
 * Builds the gallery entries for the tab bars: each sample is a component that draws a small tab
 * view under one kind of bar. `tabsOf` turns a record of titles into tab entries, `sample` ties
 * such entries to a bar and a first tab, and `Tabs` gives them a box of fixed height. The lists
 * are made once at module level, so a redrawn sample keeps its tabs.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { showToast } from '@/core/message_bus';
import { Center } from '../layout';
import type { Samples } from '../samples';
import { AppText } from '../text';
import { redesignDarkTheme as theme } from '../theme';
import {
  AppTabView,
  SportTabBarWithFilters,
  type TabEntry,
  type TabMeta,
  type TabSceneProps,
  type TabViewProps,
} from '.';

const Scene = ({ route }: TabSceneProps) => (
  <Center style={{ flex: 1 }}>
    <AppText color={theme.secondaryText}>All about {route.title}</AppText>
  </Center>
);

/**
 * The order of the record is the order of the tabs. A title that is a bare whole number would jump
 * to the front, as such object keys do. The key is the title in small letters: "BOX SCORE" gives
 * "box score".
 */
const tabsOf = (metas: Record<string, TabMeta>): TabEntry[] =>
  Object.entries(metas).map(([title, meta]) => ({
    key: title.toLowerCase(),
    title,
    meta,
    component: Scene,
  }));

/**
 * The tab view fills whatever holds it, so it needs a height from outside.
 */
const Tabs = (props: TabViewProps) => (
  <View style={{ height: 112, marginHorizontal: -16, backgroundColor: theme.backgroundBase }}>
    <AppTabView.TabView swipeEnabled {...props} />
  </View>
);

/**
 * Returns a component, not an element. `first` counts only when that component is mounted.
 */
const sample =
  (routes: TabEntry[], bar: TabViewProps['renderTabBar'], first = 0) =>
  () => <Tabs defaultIndex={first} renderTabBar={bar} routes={routes} />;

const titles = tabsOf({ POOL: {}, BRACKETS: { hasNotification: true }, GLOBAL: {} });
const many = tabsOf({ SUMMARY: {}, 'BOX SCORE': {}, 'PLAY BY PLAY': {}, INJURIES: {}, CHAT: {} });
const icons = tabsOf({
  SEARCH: { icon: AppImages.search },
  TREND: { icon: AppImages.trending, hasIconNotification: true },
  ALERTS: { icon: AppImages.notification, notificationCount: 12 },
});
/**
 * "CFB" gets the key "cfb", by which the Sports sample's `filters` name it, and stands at index 2,
 * where that sample opens.
 */
const sports = tabsOf({
  TOP: { icon: AppImages.trending },
  NFL: { icon: AppImages.nfl, activeIcon: AppImages.nfl_filled },
  CFB: { icon: AppImages.ncaaf, activeIcon: AppImages.ncaaf_filled },
  NBA: { icon: AppImages.nba, activeIcon: AppImages.nba_filled },
  CBB: { icon: AppImages.ncaab, inactive: true },
  NHL: { inactive: true },
});
/**
 * Counted from zero, so this is the tab "NOV 20".
 */
const TODAY = 19;
const WEEKDAYS = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'];
/**
 * The first day is a SUN, and day 20, "NOV 21", gets 20 % 7 = 6, SAT. Today's label takes the
 * place of FRI.
 */
const dates = tabsOf(
  Object.fromEntries(
    Array.from({ length: 30 }, (_, day) => [
      `NOV ${day + 1}`,
      day === TODAY ? { label: 'TODAY', labelColor: theme.salmon } : { label: WEEKDAYS[day % 7] },
    ]),
  ),
);
const dateSizes = { itemWidth: 56, itemHeight: 40, itemGutter: 16 };

/**
 * Dates passes `TODAY` twice: to the bar as its own default, and to the tab view as the tab to
 * open on.
 */
export const samples: Samples = {
  Neon: sample(titles, (bar) => <AppTabView.NeonTabBar {...bar} />),
  'Neon with icons': sample(icons, (bar) => (
    <AppTabView.NeonTabBar {...bar} automaticSizing neonColor={theme.orange} />
  )),
  'Neon that scrolls': sample(many, (bar) => <AppTabView.NeonTabBar {...bar} scrollable />),
  Icons: sample(icons, (bar) => <AppTabView.IconTabBar {...bar} />),
  'Icons beside titles': sample(icons, (bar) => (
    <AppTabView.IconTabBar {...bar} activeColor={theme.mint} horizontal showIndicator />
  )),
  Slider: sample(icons, (bar) => <AppTabView.SliderTabBar {...bar} />),
  Pills: sample(sports, (bar) => <AppTabView.PillTabBar {...bar} />, 1),
  Dates: sample(
    dates,
    (bar) => <AppTabView.CarouselTabBar {...bar} {...dateSizes} defaultIndex={TODAY} />,
    TODAY,
  ),
  Sports: sample(
    sports,
    (bar) => (
      <SportTabBarWithFilters
        {...bar}
        filters={{ cfb: 'BIG-TEN' }}
        openLeagueGroupFilterModal={(sport) => showToast({ text: `Conferences of ${sport}` })}
      />
    ),
    2,
  ),
};
