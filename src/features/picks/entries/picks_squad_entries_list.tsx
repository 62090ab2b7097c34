import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { SelfExclusionWrapper } from '@/features/wallet/limits/self_exclusion_wrapper';
import { addHeadersAndSortFilteredParlays, isSettled } from '@/rules/picks';
import { getSquadLeagueIds } from '@/state/dfs';
import { getUsersInLeagueBatch } from '@/state/league';
import { FailedView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useOnTopicReturn } from '@/v2/fantasy_tab/hooks';
import { PicksService } from '../lines/picks_service';
import { EntriesList } from './entries_list';
import { DEFAULT_ENTRY_FILTERS, filterSquadEntries, isFiltered } from './entry_filters';
import { EntryFiltersBar } from './entry_filters_bar';
import { EntryGamesFollower, useEntriesNow } from './follow_entries';

const SHOWN = ['pending', 'won', 'lost'];
const MOST_ENTRIES = 100;
const NOBODY: readonly string[] = [];

/** What the other members of a squad have played. */
export function PicksSquadEntriesList({ currentLeagueId }: { currentLeagueId: string }) {
  const styles = themed.useThemedStyles();
  const { lilac, lavender } = useAppTheme();
  const [filters, setFilters] = useState(DEFAULT_ENTRY_FILTERS);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { data, isFetching, isError, refetch } = PicksService.Hooks.useLeagueParlays({
    leagueId: currentLeagueId,
    statusFilters: SHOWN,
    limit: MOST_ENTRIES,
  });
  useOnTopicReturn(currentLeagueId, () => void refetch());
  // What a member has just shared is told to the store, and not to the query.
  const latestId = useAppSelector(({ dfs }) => dfs.parlayIdsInLeague[currentLeagueId]?.[0]);
  const missingId = data && latestId && !data[latestId] ? latestId : undefined;
  useEffect(() => {
    if (missingId) refetch();
  }, [missingId, refetch]);
  const squadIds = useAppSelector(getSquadLeagueIds);
  const squads = useLoadWhenMissing(`members of squads ${squadIds.join()}`, (dispatch) =>
    dispatch(getUsersInLeagueBatch(squadIds)),
  );
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  const knownIds = useAppSelector(({ league }) => league.userIdsInLeague[currentLeagueId]);
  const memberIds = knownIds ?? NOBODY;
  // An event reaches the store before the query is asked again.
  const held = useAppSelectorShallowEqual(({ dfs }) =>
    Object.values(data ?? {}).map((parlay) => {
      const latest = dfs.parlaysMap[parlay.parlay_id];
      return latest && isSettled(latest) && !isSettled(parlay) ? latest : parlay;
    }),
  );
  const parlays = useEntriesNow(held);
  // The platform grades picks when their game ends, and tells only the lists of one's own.
  const endedGames = parlays
    .flatMap(({ legs }) => legs ?? [])
    .filter(({ line, graded_at: isGraded }) => line?.score?.status === 'complete' && !isGraded)
    .map(({ line }) => line?.game_id);
  const ended = [...new Set(endedGames)].join();
  useEffect(() => {
    if (ended) refetch();
  }, [ended, refetch]);
  const ofMembers = filterSquadEntries(parlays, DEFAULT_ENTRY_FILTERS, { ownId, memberIds });
  const shown = filterSquadEntries(parlays, filters, { ownId, memberIds });

  async function refresh() {
    setIsRefreshing(true);
    if (!knownIds) squads.retry();
    await refetch().finally(() => setIsRefreshing(false));
  }

  const members = useAppSelector(({ league }) => league.usersInLeagueMap[currentLeagueId]);
  const countEntries = (isWanted: (status?: string) => boolean) => {
    const counts: Record<string, number> = {};
    for (const { user_id: id, legs, status } of ofMembers) {
      const isLive = legs?.some(({ line }) => line?.score?.status === 'in_game');
      if (status !== 'pending' || !isWanted(isLive ? 'in_game' : 'pre_game')) continue;
      counts[id] = (counts[id] ?? 0) + 1;
    }
    return counts;
  };
  const squadmates = {
    leagueId: currentLeagueId,
    items: memberIds.flatMap((id) => {
      const member = members?.[id];
      if (!member || id === ownId) return [];
      const { display_name: text, avatar } = member;
      return { key: id, text: text ?? '', avatar, selected: filters.members.includes(id) };
    }),
    liveParlaysUserCount: countEntries((status) => status === 'in_game'),
    upcomingParlaysUserCount: countEntries((status) => status === 'pre_game'),
  };

  return (
    <SelfExclusionWrapper renderPlaceholder>
      <View style={styles.list}>
        <EntryFiltersBar
          filterBackgroundColor={`${lavender}1A`}
          filters={filters}
          hideAmount
          onFiltersChanged={setFilters}
          parlays={ofMembers}
          squadmates={squadmates}
        />
        {(isError && !data) || (squads.hasFailed && !knownIds) ? (
          <FailedView onRetry={refresh} />
        ) : (
          <EntriesList
            emptyText={
              isFiltered(filters) ? 'No contests for the selected filters' : 'No contests yet'
            }
            isLoading={(isFetching && !data) || (squads.loading && !knownIds)}
            isRefreshing={isRefreshing}
            onClearFilters={
              isFiltered(filters) ? () => setFilters(DEFAULT_ENTRY_FILTERS) : undefined
            }
            onRefresh={refresh}
            rows={addHeadersAndSortFilteredParlays(shown, filters.popular)}
            tintColor={lilac}
          />
        )}
        <EntryGamesFollower parlays={ofMembers} />
      </View>
    </SelfExclusionWrapper>
  );
}

const themed = createThemedStyleSheet(() => ({ list: { flex: 1 } }));
