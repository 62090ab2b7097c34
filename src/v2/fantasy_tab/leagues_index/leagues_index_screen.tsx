/*
 * Frames the league list with a header, a search panel and the notices of the tab. The header owns
 * the search field and reports through callbacks: opening shows the panel, and typed text goes
 * into state and on to the results. The results and Android's back button close the search through
 * the header's ref, and `onCloseSearch` hides the panel and clears the field.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { LeagueCreationNotices } from '@/features/league_creation/notices';
import { LeagueRequestsPanel, NotificationsBell } from '@/features/requests';
import { WalletCurrenciesLoader } from '@/features/wallet/balance/wallet_currencies_loader';
import {
  IndexScreenHeader,
  navigateMain,
  type SearchControls,
  withTabIndexScreenControls,
} from '@/navigation';
import { setIncreaseTabTooltipCounter } from '@/state/native_popup';
import { IconButton } from '@/ui/buttons';
import { type NavigationGesture, NavigationGestureView } from '@/ui/drag';
import { useIsQuiet, useSafeSingleEffect } from '@/ui/hooks';
import { AndroidBackHandler } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { GlobalTooltipSequenceNumber } from '@/ui/tooltips';
import { LeaguesIndexList } from './leagues_index_list';
import { getListedLeagueIds } from './listed_leagues';
import { LeaguePreferencesMenu } from './preferences_menu';
import { LeagueNavSearchContainer } from './search/league_nav_search_container';

/** From so many leagues on, one is found sooner by its name. */
const SEARCHABLE_COUNT = 6;

/** The drawer, and the league that was open last. */
const SWIPES: NavigationGesture[] = [
  { origin: 'edge:left', direction: 'right' },
  { origin: 'anywhere', direction: 'left' },
];

/** The hint about direct messages waits until the user has been here before. */
function useCountVisit() {
  const dispatch = useAppDispatch();
  // Once the counter has reached the number of the DM tooltip, visits are no longer counted.
  const visits = useAppSelector(({ nativePopup }) => nativePopup.tabTooltipCounter.global);
  useSafeSingleEffect(() => {
    if (visits < GlobalTooltipSequenceNumber.DM) dispatch(setIncreaseTabTooltipCounter('global'));
  });
}

/**
 * Opens the creation modal through `navigateMain`, so it needs no navigation object from the
 * screen.
 */
function CreateButton() {
  const { primaryText } = useAppTheme();
  return (
    <IconButton
      color={primaryText}
      label="Create a league"
      name="add-circle-outline"
      onPress={() => navigateMain('CreateFantasyModal')}
      size={24}
    />
  );
}

/** Where the fantasy tab starts: all of the user's leagues. */
export const LeaguesIndexScreen = withTabIndexScreenControls(
  function LeaguesIndexScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const styles = themed.useThemedStyles();
    const search = useRef<SearchControls>(null);
    // The selector yields a boolean, so by itself it renders the screen again just where the count
    // crosses the threshold: going from 5 to 6 leagues does, going from 7 to 8 doesn't.
    const hasMany = useAppSelector((state) => getListedLeagueIds(state).length >= SEARCHABLE_COUNT);
    const [showSearchPanel, setShowSearchPanel] = useState(false);
    // Held in lower case, as `onSearch` sets it: "HAUL" arrives as "haul".
    const [searchText, setSearchText] = useState('');
    // Reads the ref when called, not while rendering, as it is still null during the first render.
    const closeSearch = () => search.current?.close();
    useCountVisit();
    // Nothing here shows the balance, so it waits until the list stands.
    const isQuiet = useIsQuiet();

    // During a search the list stays mounted under the panel, which keeps its scroll place, but it
    // is inert and hidden from screen readers. The back handler is mounted with the panel, so it
    // takes the back button only while the search is open. The requests panel gives way for that
    // time.
    return (
      <View style={styles.screen}>
        <IndexScreenHeader.ComponentWithSearch
          hideSearchIcon={!hasMany}
          navigation={navigation}
          onCloseSearch={() => {
            setShowSearchPanel(false);
            search.current?.clear();
          }}
          onOpenSearch={() => setShowSearchPanel(true)}
          onSearch={(text) => setSearchText(text.toLowerCase())}
          ref={search}
          rightContent={
            <>
              <CreateButton />
              <NotificationsBell />
              <LeaguePreferencesMenu />
            </>
          }
          searchPlaceholderText="Search Leagues"
          title={localize(KEYS.navigation.fantasy)}
        />
        <NavigationGestureView allowed={SWIPES} style={styles.body}>
          <View aria-hidden={showSearchPanel} style={styles.body} inert={showSearchPanel}>
            <LeaguesIndexList />
          </View>
          {showSearchPanel && (
            <View style={styles.panel}>
              <LeagueNavSearchContainer onCloseSearch={closeSearch} searchText={searchText} />
              <AndroidBackHandler
                handleBack
                name="backhandler-league-search"
                onBackTriggered={closeSearch}
              />
            </View>
          )}
        </NavigationGestureView>
        {!showSearchPanel && <LeagueRequestsPanel />}
        <LeagueCreationNotices />
        {isQuiet && <WalletCurrenciesLoader />}
      </View>
    );
  },
  { tabName: 'FantasyTab' },
);

/**
 * `panel` needs a background of its own, since it lies over a list that is still drawn; without
 * one the leagues would show through the results.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  body: { flex: 1 },
  panel: { ...StyleSheet.absoluteFill, backgroundColor: theme.backgroundBase },
}));
