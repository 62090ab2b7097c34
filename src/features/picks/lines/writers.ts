import type { QueryKey } from '@tanstack/react-query';
import { ApiClient, type ServiceCacheEntry } from '@/core/api';
import {
  type InGameLineGroupsMap,
  type LineGroup,
  preProcessInGameLineGroups,
  preProcessLineGroups,
  type SportLines,
} from '@/rules/picks';
import { getInGameSquadSports } from '@/state/dfs';
import type { ById } from '@/utils/records';
import { type GameName, Keys } from './keys';

/**
 * Changes what is held under a key, but not its age: live updates tell of single lines, and the
 * whole list must still be asked for in its time.
 */
function changeEntry<Data>(
  queryKey: QueryKey,
  change: (data: Data | undefined) => Data,
  updatedAt?: number,
): void {
  const { Client, getUniqueIdentifier } = ApiClient;
  const entry = Client.getQueryData<ServiceCacheEntry<Data>>(queryKey);
  const lastFetchedAt = updatedAt ?? entry?.lastFetchedAt ?? 0;
  Client.setQueryData<ServiceCacheEntry<Data>>(
    queryKey,
    {
      id: getUniqueIdentifier(),
      key: queryKey,
      data: change(entry?.data),
      etag: entry?.etag,
      lastFetchedAt,
    },
    { updatedAt: lastFetchedAt },
  );
}

/** The answer to "which sport has lines?" is that sport's list as well. */
export async function onGetLinesForFirstSportSuccess(
  lineGroups: readonly LineGroup[],
): Promise<void> {
  const sport = lineGroups[0]?.sport;
  if (!sport) return;
  const queryKey = Keys.getLinesForSportKey(sport);
  const time = Date.now();
  // What is on its way for the sport is older than this.
  await ApiClient.Client.cancelQueries({ queryKey, exact: true });
  changeEntry<SportLines>(queryKey, (held) => preProcessLineGroups(lineGroups, held), time);
}

/** For a pull at the board: asks anew for all that is shown of the lines. */
export const reloadShownLines = () =>
  ApiClient.Client.refetchQueries({ queryKey: Keys.getAllKey(), type: 'active' });

/** Lays live updates over the lines of each sport. */
export function onLineGroupUpdates(lineGroupsBySport: ById<readonly LineGroup[]>): void {
  const { Client } = ApiClient;
  for (const [sport, lineGroups] of Object.entries(lineGroupsBySport)) {
    if (lineGroups.length === 0) continue;
    const queryKey = Keys.getLinesForSportKey(sport);
    const wasFetched = !!Client.getQueryState(queryKey)?.dataUpdateCount;
    changeEntry<SportLines>(queryKey, (held) => preProcessLineGroups(lineGroups, held, true));
    // The few lines of the update must not pass for all of them. A load under way goes on.
    if (!wasFetched) {
      Client.invalidateQueries({ queryKey, exact: true }, { cancelRefetch: false });
    }
  }
}

/** The same for the lines of a running game. */
export function onInGameLineGroupUpdates({
  lineGroups,
  ...game
}: GameName & { lineGroups: readonly LineGroup[] }): void {
  if (lineGroups.length === 0) return;
  changeEntry<InGameLineGroupsMap>(Keys.getInGameLineGroupsForGameKey(game), (held) =>
    preProcessInGameLineGroups(lineGroups, held, true, getInGameSquadSports()),
  );
}
