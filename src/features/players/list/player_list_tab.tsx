/*
 * Shows a ranked list of players under a bar of settings and a row of filters. The chosen
 * settings, sort column and filters are kept here; settings, column, position and watched players
 * go into the ranking hook, and the lines that come back are narrowed in a memo before they are
 * drawn. The settings in force are those the hook returns, not those chosen, as nothing is chosen
 * at first. Presses in the list, the panel and the filters feed back into the same state and start
 * the round again.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { PlayerStatFields } from '@/rules/stats';
import { Touchable } from '@/ui/buttons';
import { EmptyView, FailedView } from '@/ui/feedback';
import { useAppWindowDimensions, useIsWindowLow, useMergeState } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FlexFill } from '@/ui/layout';
import { AppTabView } from '@/ui/tabs';
import { AppText } from '@/ui/text';
import { Fonts, getMainColorForSport } from '@/ui/theme';
import { useLeagueValue, useOwnedPlayers } from '@/v2/fantasy_tab/hooks';
import { PlayerPositionFilter, WATCH } from '../filters/player_position_filter';
import { type FilterChoice, NO_FILTER } from '../filters/team_roster_choices';
import { PlayerListPlaceholder } from '../rows/player_list_placeholder';
import { SubTabNotice } from '../tab/sub_tab_notice';
import { filterLines } from './ranking/rank_lines';
import { EPlayerListType, getToggleId, type ListPlace, type ListSettings } from './ranking/types';
import { useRankedLines } from './ranking/use_ranked_lines';
import { PlayerListSettingsPanel } from './settings/player_list_settings_panel';
import { PlayerViewModeToggle, useIsTableMode } from './views/player_view_mode_toggle';
import { SportPlayerList } from './views/sport_player_list';

/**
 * One shared object, since a literal in the selector would be new at each run and cause needless
 * redraws. Being truthy, it also keeps "watching, but nobody yet" apart from "not watching".
 */
const NOBODY = {};
/**
 * Starts both this tab's state and the filter row's own, which have to agree because the row
 * reports changes only.
 */
const FIRST_POSITION = 'ALL';

/** In a lower window the bars and filters leave a notice no room for its emblem. */
const TALL_WINDOW = 720;

const NOBODY_WATCHED = {
  icon: 'star-outline',
  title: 'No watched players here',
  message: 'Tap the star beside a player to keep an eye on him.',
} as const;

const NOBODY_FOUND = {
  icon: 'search',
  title: 'No players found',
  message: 'Try another filter or period.',
} as const;

/** Players ranked by a period's statistics, projections or draft positions, and filtered. */
export function PlayerListTab({ listType, sport, leagueId, isMini, gameType }: ListPlace) {
  const place = { listType, sport, leagueId, isMini, gameType };
  const toggleId = getToggleId(listType);
  // Either field can be changed without touching the other. An undefined column stands for the
  // list's own order.
  const [{ chosen, column }, change] = useMergeState<{ chosen?: ListSettings; column?: string }>(
    {},
  );
  // Can also hold the watch list's marker in place of a position.
  const [positionFilter, setPositionFilter] = useState(FIRST_POSITION);
  const [choice, setChoice] = useState<FilterChoice>(NO_FILTER);
  const isWatchlist = listType === EPlayerListType.WATCHLIST;
  // Undefined unless the tab is the watch list or its chip is chosen, so further down its mere
  // presence tells that the list is limited to watched players.
  const watched = useAppSelector(({ watchlist }) =>
    isWatchlist || positionFilter === WATCH
      ? (watchlist.watchlistPlayerIdsMap[sport] ?? NOBODY)
      : undefined,
  );
  // The column and the position go in here as well as to the later steps, so the ranking itself
  // can depend on them.
  const { lines, settings, calendar, loading, hasFailed, retry } = useRankedLines(
    place,
    chosen,
    column,
    positionFilter,
    watched,
  );
  const minMode = useIsTableMode(toggleId, sport);
  const statKeys = useAppSelector(
    ({ localPreference }) => localPreference.playerGridStatFields[toggleId],
  );
  AppTabView.useDeepLinkSubTabKeyNavigation({ enabled: !isMini });

  const ownedPlayers = useOwnedPlayers(leagueId);
  const leagueSettings = useLeagueValue(leagueId, (league) => league?.settings);
  // Filtering runs over all the lines, so it is repeated only when one of its inputs changes. The
  // choice is safe as a dependency because its pair stays the same array until a new one is set.
  const players = useMemo(() => {
    // At most one of these two is set, as a choice is either a team or a roster.
    const teamFilter = choice[0] === 'team' ? choice[1] : undefined;
    const rosterFilter = choice[0] === 'roster' ? choice[1] : undefined;
    const filters = { positionFilter, teamFilter, rosterFilter };
    return filterLines(lines, {
      ...filters,
      listType,
      sport,
      leagueSettings,
      ownedPlayers,
      watched,
    });
  }, [lines, positionFilter, choice, listType, sport, leagueSettings, ownedPlayers, watched]);

  const { period, season } = settings;
  // The current week has a meaning only for the season now being played and only in its regular
  // part. For an earlier season, or before the regular one starts, the week stays undefined unless
  // the period is itself a week.
  const isRunning = season === calendar.season && calendar.seasonType === 'regular';
  const weekOfSeason = isRunning ? calendar.currentWeek : undefined;

  // Shortens the notices only; the arrangement of the bars follows the separate check below.
  const isCompact = useAppWindowDimensions().height < TALL_WINDOW;
  const isLow = useIsWindowLow();

  // The order matters: a list still loading may be empty without that being a result, and a
  // failure is told before emptiness so that the user is offered a retry.
  const drawBody = () => {
    if (loading) return <PlayerListPlaceholder minMode={minMode} />;
    if (hasFailed || players.length === 0) {
      // Under the watch filter the advice is to star players, elsewhere to change the filter or
      // period.
      const nobody = watched ? NOBODY_WATCHED : NOBODY_FOUND;
      return (
        <SubTabNotice>
          {hasFailed ? (
            <FailedView isCompact={isCompact} onRetry={retry} />
          ) : (
            <EmptyView {...nobody} isCompact={isCompact} />
          )}
        </SubTabNotice>
      );
    }
    // A numeric period is itself the week, so 5 gives week 5, and other periods use the current
    // week found above. The position type joins position, filter value and column into one string:
    // RB, BOS and rush_yd give RB,BOS,rush_yd, while unset parts leave their place empty, as in
    // ALL,, at the start. Any change of the three thus changes that one prop.
    return (
      <SportPlayerList
        isMini={isMini}
        isShowAverageStats={period === 'season_average'}
        leagueId={leagueId}
        listType={listType}
        minMode={minMode}
        onPressSortPlayer={(_playerId, statKey) => change({ column: statKey })}
        ownedPlayers={ownedPlayers}
        players={players}
        positionType={[positionFilter, choice[1], column].join()}
        season={season}
        showWatchlistButton={!minMode}
        sortKey={column}
        sport={sport}
        statKeysForPosition={sport === 'nfl' ? statKeys : undefined}
        week={typeof period === 'number' ? period : weekOfSeason}
      />
    );
  };

  // New settings drop the sort column, so the list returns to its own order. On the watch list the
  // filter row is not mounted, so position and choice stay at their first values there. In a low
  // window the title bar and the filters share one line, half the width each.
  return (
    <FlexFill>
      <View style={isLow && styles.bars}>
        <View style={[styles.titleRow, isLow && styles.besideFilter]}>
          <PlayerListSettingsPanel
            calendar={calendar}
            onSettingsUpdate={(next) => change({ chosen: next, column: undefined })}
            place={place}
            settings={settings}
          />
          {!!column && (
            <SortColumn
              column={column}
              onClear={() => change({ column: undefined })}
              sport={sport}
            />
          )}
          {!(isMini && isWatchlist) && <PlayerViewModeToggle sport={sport} toggleId={toggleId} />}
        </View>
        {!isWatchlist && (
          <View style={isLow && styles.rest}>
            <PlayerPositionFilter
              filterType={choice[0]}
              filterValue={choice[1]}
              gameType={gameType}
              includeFlexTypeFilter
              leagueId={leagueId}
              onSelect={setPositionFilter}
              onSelectFilter={(...next) => setChoice(next)}
              selectedPosition={FIRST_POSITION}
              sport={sport}
            />
          </View>
        )}
      </View>
      <View style={styles.body}>{drawBody()}</View>
    </FlexFill>
  );
}

/** Names the statistic that the list is sorted by, and leads back to its own order. */
function SortColumn(props: { sport: string; column: string; onClear: () => void }) {
  const { sport, column } = props;
  const color = getMainColorForSport(sport);
  // Falls back to the raw key of a statistic that has no listed abbreviation.
  const label = PlayerStatFields[sport]?.[column]?.abbr ?? column;
  return (
    <Touchable
      accessibilityLabel={`Stop sorting by ${label}`}
      onPress={props.onClear}
      style={styles.sort}
    >
      <Icon color={color} name="arrow-down" size={12} />
      <AppText color={color} style={Fonts.Styles.Menu}>
        {label}
      </AppText>
      <Icon color={color} name="close-circle" size={14} />
    </Touchable>
  );
}

/**
 * The title row's negative margin draws the filters beneath it 6 closer. Beside the filters there
 * is nothing beneath to draw up, so the margin is set back to 0.
 */
const styles = StyleSheet.create({
  titleRow: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    marginBottom: -6,
  },
  // On a turned phone the list needs the room.
  bars: { flexDirection: 'row', alignItems: 'center' },
  besideFilter: { width: '50%', marginBottom: 0 },
  rest: { flex: 1 },
  sort: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 3 },
  body: { flex: 1, overflow: 'hidden' },
});
