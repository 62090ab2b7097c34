/*
 * Defines the sub-tabs of the players tab as route entries, one set for the full form and one for
 * the mini. The entries are built once with the module, apart from the trade tab, which carries a
 * changing count. Their scenes read the league, sport and form from the context that the tab view
 * fills.
 */
import { createContext, use, useEffect } from 'react';
import { AppImages } from '@/assets/catalogues/general';
import { TradesTab } from '@/features/trades/lists/trades_tab';
import { InTurn } from '@/ui/layout';
import type { TabEntry, TabSceneProps } from '@/ui/tabs';
import { PlayerListTab } from '../list/player_list_tab';
import { EPlayerListType } from '../list/ranking/types';
import { TrendingPlayerList } from '../trending/trending_player_list';
import { TrendingPlayerListPlaceholder, WatchPlayerListPlaceholder } from './placeholders';

export interface PlayersTabProps {
  sport: string;
  leagueId?: string;
  /** The lighter form that a mini shows. */
  isMini?: boolean;
}

/** A sub-tab's view must stay the same function, so it learns its league from here. */
export const PlayersTabContext = createContext<PlayersTabProps>({ sport: 'nfl' });

/** The search is a screen of its own, so nobody stays on its tab. */
function SearchScene({ isFocused, jumpTo }: TabSceneProps) {
  // The jump waits for an effect because it changes the tab view above, which mustn't happen while
  // this scene renders.
  useEffect(() => {
    if (isFocused) jumpTo('trend');
  }, [isFocused, jumpTo]);
  return null;
}

/**
 * The scene's props are spread last, so they win over the context where both have the same name.
 */
const TrendScene = (scene: TabSceneProps) => (
  <InTurn placeholder={<TrendingPlayerListPlaceholder />}>
    <TrendingPlayerList {...use(PlayersTabContext)} {...scene} />
  </InTurn>
);

const TradeScene = () => <TradesTab leagueId={use(PlayersTabContext).leagueId ?? ''} />;

const List = ({ type }: { type: EPlayerListType }) => (
  <PlayerListTab {...use(PlayersTabContext)} listType={type} />
);

/**
 * Both forms share this entry and add their own title.
 */
const trend = {
  key: 'trend',
  component: TrendScene,
  lazyPlaceholderComponent: () => <TrendingPlayerListPlaceholder />,
};
/**
 * The component is made once, with the module. Made during a render, it would be a new type each
 * time, and React would mount its list anew.
 */
const leader = { key: 'leader', component: () => <List type={EPlayerListType.LEADERS} /> };

export const SEARCH_TAB: TabEntry = {
  key: 'search',
  title: 'Search',
  component: SearchScene,
  meta: { icon: AppImages.search },
};

export const LIST_TABS: TabEntry[] = [
  { ...trend, title: 'Trend', meta: { icon: AppImages.trending } },
  {
    key: 'available',
    title: 'Available',
    component: () => <List type={EPlayerListType.AVAILABLE} />,
    meta: { icon: AppImages.available },
  },
  { ...leader, title: 'Leaders', meta: { icon: AppImages.ranking } },
];

/**
 * Each call makes a new entry for the current count, but the scene stays the same function, so a
 * changed count doesn't mount the trades anew.
 */
export const tradeTab = (notificationCount: number): TabEntry => ({
  key: 'trade',
  title: 'Trade',
  component: TradeScene,
  meta: { icon: AppImages.trade, notificationCount },
  lazyPlaceholderComponent: () => <WatchPlayerListPlaceholder />,
});

/**
 * There is no search entry, as the bar above the lists opens the search. Rankings has to stay at
 * index 1, where the mini opens.
 */
export const MINI_TABS: TabEntry[] = [
  { ...trend, title: 'Trending' },
  { ...leader, title: 'Rankings' },
  {
    key: 'watchlist',
    title: 'Watchlist',
    component: () => <List type={EPlayerListType.WATCHLIST} />,
  },
];
