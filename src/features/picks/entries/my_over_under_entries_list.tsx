import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { PromoLineBanner } from '@/features/contests/promotions/promo_line_banner';
import { ProtectedPickPromoBanner } from '@/features/contests/promotions/protected_pick_promo_banner';
import { getUniqueIdForLineGroup, isSettled, sortFilteredParlays } from '@/rules/picks';
import { ColorsV2 } from '@/ui/theme';
import { useAvailablePromosForUser } from '../lines/picks_hooks';
import { PicksService } from '../lines/picks_service';
import { EntriesList, type EntriesListProps } from './entries_list';
import { DEFAULT_ENTRY_FILTERS, filterOwnEntries, isFiltered } from './entry_filters';
import { EntryFiltersBar } from './entry_filters_bar';
import { EntryGamesFollower, useEntriesNow } from './follow_entries';

interface MyOverUnderEntriesListProps
  extends Pick<
    EntriesListProps,
    'onRefresh' | 'isRefreshing' | 'isLoading' | 'contentContainerStyle' | 'onScroll'
  > {
  /** Open or settled entries; without it first the ones and then the others. */
  type?: 'active' | 'completed';
  /** Only entries with a pick in that game. */
  gameId?: string;
  hideFilters?: boolean;
}

const FILL = { flex: 1 } as const;
const BOTH = ['active', 'completed'] as const;

/** For whoever has others. */
const NONE_OF_TYPE = {
  active: 'You don’t have any open contests',
  completed: 'None of your contests has ended yet',
};

/** The user's own entries, open or settled. Its owner loads them. */
export function MyOverUnderEntriesList({
  type,
  gameId,
  hideFilters = false,
  ...list
}: MyOverUnderEntriesListProps) {
  const [filters, setFilters] = useState(DEFAULT_ENTRY_FILTERS);
  const held = useAppSelectorShallowEqual(({ dfs }) =>
    dfs.myParlayIds.flatMap((id) => dfs.parlaysMap[id] ?? []),
  );
  const parlays = useEntriesNow(held);
  const ofType = parlays.filter((parlay) => !type || isSettled(parlay) === (type === 'completed'));
  const shown = filterOwnEntries(ofType, filters, gameId);
  const rows = (type ? [type] : BOTH).flatMap((one) => sortFilteredParlays(shown, one));

  return (
    <View style={FILL}>
      {!hideFilters && (
        <EntryFiltersBar
          filters={filters}
          hidePopular
          onFiltersChanged={setFilters}
          parlays={ofType}
          type={type}
        />
      )}
      <EntriesList
        {...list}
        emptyText={
          isFiltered(filters)
            ? 'You don’t have any contests for the selected filters'
            : type && !gameId && parlays.length > 0
              ? NONE_OF_TYPE[type]
              : `You don’t have any contests yet${gameId ? ' for this game' : ''}`
        }
        onClearFilters={isFiltered(filters) ? () => setFilters(DEFAULT_ENTRY_FILTERS) : undefined}
        offer={
          rows.length === 0 && (gameId ? <LineOffer gameId={gameId} /> : <ProtectedPickOffer />)
        }
        rows={rows}
        tintColor={ColorsV2.SQUADS_PURPLE}
      />
      <EntryGamesFollower parlays={ofType} />
    </View>
  );
}

/** Whoever hasn't played yet is told that the first entry risks nothing. */
function ProtectedPickOffer() {
  const { availablePromos } = useAvailablePromosForUser();
  return (
    <ProtectedPickPromoBanner
      horizontalPadding={32}
      protectedPickPromoData={availablePromos.find(({ type }) => type === 'protected_pick')}
    />
  );
}

/** A start for the game that has no entry yet. */
function LineOffer({ gameId }: { gameId: string }) {
  const { data } = PicksService.Hooks.useSortedActivePromoLinesData();
  const line = data.lineGroups.find(({ game_id }) => game_id === gameId);
  return line && <PromoLineBanner lineGroupId={getUniqueIdForLineGroup(line)} sport={line.sport} />;
}
