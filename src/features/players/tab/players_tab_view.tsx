/*
 * Shows a sport's players under sub-tabs, in a full form with icon tabs or in a mini form with
 * neon tabs beneath a collapsing search bar. League, sport and form go into a context, from which
 * the scenes with lists read them, so the routes needn't carry them. The full form has its search
 * as a tab that opens a modal, the mini form has the bar for it.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { navigateMain } from '@/navigation';
import { checkIsAllowPreDraftTrading, checkIsBeforeSeason } from '@/rules/league';
import { getLeagueRosters, getUsersInLeague, type League } from '@/state/league';
import { useIsWindowLow, useLoadWhenMissing } from '@/ui/hooks';
import { AppTabView } from '@/ui/tabs';
import { getMainColorForSport, useAppTheme } from '@/ui/theme';
import { useLeagueValue, useNumTrades } from '@/v2/fantasy_tab/hooks';
import { PlayerSearchBar } from './player_search_bar';
import {
  LIST_TABS,
  MINI_TABS,
  PlayersTabContext,
  type PlayersTabProps,
  SEARCH_TAB,
  tradeTab,
} from './sub_tabs';

/** It stays after the deadline, for the trades that were made. */
function hasTradeTab(league?: League): boolean {
  // A league that isn't there yet, or has trades switched off, gets no tab. Otherwise one of two
  // things is enough: its season is no longer ahead, or it allows trades before the draft.
  if (!league || league.settings.disable_trades) return false;
  return !checkIsBeforeSeason(league) || checkIsAllowPreDraftTrading(league);
}

/** Football's and basketball's players under their sub-tabs. */
export function PlayersTabView({ leagueId, sport, isMini }: PlayersTabProps) {
  return (
    <PlayersTabContext value={{ leagueId, sport, isMini }}>
      {isMini ? (
        <PlayerSearchBar.Provider leagueId={leagueId} sport={sport}>
          <MiniPlayersTabView leagueId={leagueId} sport={sport} />
        </PlayerSearchBar.Provider>
      ) : (
        <LeaguePlayersTabView leagueId={leagueId} sport={sport} />
      )}
    </PlayersTabContext>
  );
}

function LeaguePlayersTabView({ leagueId, sport }: PlayersTabProps) {
  const theme = useAppTheme();
  const hasTrades = useLeagueValue(leagueId, hasTradeTab);
  const numTrades = useNumTrades(leagueId ?? '');
  const isLow = useIsWindowLow();
  const search = {
    ...SEARCH_TAB,
    // The press opens the search as a modal. Should the tab gain the focus all the same, its scene
    // jumps on to the trends.
    onPress: () => navigateMain('PlayersSearchModal', { leagueId, sport }),
  };
  // Index 0 is the search, so the view opens on Trend at index 1. The trade tab stands last, and
  // its coming or going doesn't shift the others.
  return (
    <AppTabView.TabView
      defaultIndex={1}
      renderTabBar={(bar) => (
        <AppTabView.IconTabBar
          {...bar}
          activeColor={getMainColorForSport(sport)}
          horizontal={isLow}
          inactiveColor={theme.secondaryText}
          tabBarStyle={styles.iconBar}
        />
      )}
      routes={[search, ...LIST_TABS, ...(hasTrades ? [tradeTab(numTrades)] : [])]}
      swipeEnabled={false}
    />
  );
}

/**
 * Has to be rendered inside PlayerSearchBar.Provider: elsewhere resetScroll is the default that
 * does nothing. Without a league, no members or rosters are loaded.
 */
function MiniPlayersTabView({ leagueId = '', sport }: PlayersTabProps) {
  const { resetScroll } = use(PlayerSearchBar.Context);
  const neonColor = getMainColorForSport(sport);
  // No league screen has loaded them here.
  useLoadWhenMissing(
    `members and rosters ${leagueId}`,
    (dispatch) =>
      Promise.all([
        dispatch(getUsersInLeague(leagueId)),
        dispatch(getLeagueRosters(leagueId, true)),
      ]),
    leagueId !== '',
  );
  // Index 1 is Rankings. The reset at each change of sub-tab brings back a bar that the previous
  // list had scrolled away.
  return (
    <AppTabView.TabView
      defaultIndex={1}
      onIndexChange={resetScroll}
      renderTabBar={(bar) => (
        <AppTabView.NeonTabBar
          {...bar}
          automaticSizing
          neonColor={neonColor}
          tabStyle={styles.miniTab}
        />
      )}
      routes={MINI_TABS}
      swipeEnabled={false}
    />
  );
}

const styles = StyleSheet.create({
  iconBar: { marginHorizontal: 8, marginTop: 4, borderRadius: 16, overflow: 'hidden' },
  miniTab: { paddingHorizontal: 8 },
});
