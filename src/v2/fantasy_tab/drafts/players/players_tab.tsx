import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getDraftboardData, selectDraft } from '@/state/draft';
import { IconButton } from '@/ui/buttons';
import { LoadingView, RetryNotice } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { Chip } from '@/ui/options';
import { SearchBar } from '@/ui/search';
import { ThemedSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { debounce } from '@/utils/time_windows';
import { usePool } from '../panel';
import { tellRoom, useGonePlayers, useRoom, useRoomEvents } from '../room';
import { DraftPlayerList } from './draft_player_list';
import { ALL, filterPool, sortPool } from './player_filters';
import { DraftPositionFilters } from './position_filters';
import { AUCTION_VALUE, getColumnValue, useAuctionValues } from './stat_columns';

interface Sorting {
  key: string;
  label: string;
}

const STAR = '#FFAE57';
const SWITCHED_ON = '#00d8a7';

/** The players of the pool, to be drafted or queued. */
export function PlayersTab() {
  const styles = themed.useThemedStyles();
  const { primaryText, lavender } = useAppTheme();
  const { draftId, sport, leagueId, ownerId } = useRoom();
  const { ids, players, loading, hasFailed, retry } = usePool();
  const [position, setPosition] = useState(ALL);
  const [search, setSearch] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const [sorting, setSorting] = useState<Sorting>();
  const [showsDrafted, setShowsDrafted] = useState(false);
  const [showsWatched, setShowsWatched] = useState(false);
  const getAuctionValue = useAuctionValues();
  const playerType = useAppSelector((state) => selectDraft(state, draftId)?.settings?.player_type);
  const drafted = useGonePlayers();
  const watched = useAppSelector(({ watchlist }) => watchlist.watchlistPlayerIdsMap[sport]);
  const completion = useAppSelector(
    (state) => getDraftboardData(state, draftId, leagueId, ownerId).draftRosterCompletionMap,
  );
  // The list follows the typing once it pauses.
  const [searchSoon] = useState(() => debounce(300, setSearch));

  const endSearch = () => {
    searchSoon.cancel();
    setSearch('');
    setIsSearching(false);
  };
  useRoomEvents('draftboard_panel', {
    drag: endSearch,
    sortPlayer: ({ sort, label }) => setSorting({ key: sort, label }),
  });
  const openSearch = () => {
    setIsSearching(true);
    tellRoom({ type: 'draftboard_panel', action: 'expand', draftId });
  };

  if (loading) return <LoadingView />;
  if (hasFailed) return <RetryNotice onPress={retry} text="The players didn’t load." />;

  const sortBy = sorting?.key ?? '';
  const shown = sortPool(
    filterPool(ids, players, {
      sport,
      position,
      search,
      playerType,
      showsDrafted,
      drafted,
      watched: showsWatched ? (watched ?? {}) : undefined,
    }),
    sortBy,
    (id) =>
      sortBy === AUCTION_VALUE ? getAuctionValue(id) : getColumnValue(players[id]?.stats, sortBy),
  );
  const texts = KEYS.draftboard.tabPlayer;
  return (
    <View style={styles.tab}>
      {isSearching ? (
        <View style={styles.search}>
          <SearchBar
            autoFocus
            onCancel={endSearch}
            onSearch={searchSoon}
            placeholder={localize(texts.searchPlayer)}
          />
        </View>
      ) : (
        <ScrollView
          contentContainerStyle={styles.bar}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
        >
          <IconButton
            color={primaryText}
            label="Search Players"
            name="search"
            onPress={openSearch}
            size={22}
          />
          {sorting && (
            <Chip onPress={() => setSorting(undefined)} selected style={styles.sorting}>
              <View>
                <AppText style={styles.sortTitle}>{localize(texts.sortBy).toUpperCase()}</AppText>
                <AppText style={styles.sortLabel}>{sorting.label}</AppText>
              </View>
              <Icon color={lavender} name="close" size={14} />
            </Chip>
          )}
          <DraftPositionFilters
            completion={completion}
            onSelect={setPosition}
            selected={position}
          />
          <Row style={styles.switch}>
            <Icon color={STAR} name="star" size={18} />
            <ThemedSwitch
              accessibilityLabel="Toggle Watchlist"
              onValueChange={setShowsWatched}
              switchColor={SWITCHED_ON}
              value={showsWatched}
            />
          </Row>
          <Row style={styles.switch}>
            <AppText style={styles.switchLabel}>
              {localize(texts.showDraftedPlayers).toUpperCase()}
            </AppText>
            <ThemedSwitch
              accessibilityLabel="Toggle show drafted players"
              onValueChange={setShowsDrafted}
              switchColor={SWITCHED_ON}
              value={showsDrafted}
            />
          </Row>
        </ScrollView>
      )}
      {isSearching && !search ? (
        <AppText style={styles.heading}>{localize(texts.searchResult)}</AppText>
      ) : (
        <DraftPlayerList
          ids={shown}
          showsUpcoming={!isSearching}
          sortBy={sortBy}
          view={[position, sortBy, showsDrafted, showsWatched, search].join()}
        />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  tab: { flex: 1 },
  strip: { flexGrow: 0, flexShrink: 0 },
  bar: { alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 12 },
  search: { height: 48, justifyContent: 'center', paddingHorizontal: 12 },
  sorting: { height: 36, borderRadius: 18, gap: 6, alignItems: 'center' },
  sortTitle: {
    fontFamily: Fonts.INTER_MEDIUM,
    fontSize: 9,
    lineHeight: 12,
    color: theme.secondaryText,
  },
  sortLabel: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 11,
    lineHeight: 14,
    color: theme.primaryText,
  },
  switch: { gap: 6, paddingLeft: 8 },
  switchLabel: { ...Fonts.Styles.Menu, fontSize: 11, color: theme.secondaryText },
  heading: {
    ...Fonts.Styles.Subhead,
    padding: 24,
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
