import { useAppSelector } from '@/core/store';
import type { Roster } from '@/state/league';

/** What an entry is called; without a name of its own it has its number, unless people have only one. */
export function getEntryName(
  entry: Pick<Roster, 'roster_id' | 'metadata'> | undefined,
  isOnlyOne: boolean,
): string {
  if (entry?.metadata?.bracket_name) return entry.metadata.bracket_name;
  if (isOnlyOne) return 'My Bracket';
  return entry ? `Bracket ${entry.roster_id}` : '';
}

/** How many entries each member of a pool can have. */
export const useEntryLimit = (leagueId: string): number =>
  useAppSelector(({ league }) => league.leaguesMap[leagueId]?.settings.max_rosters || 1);

export function useEntryName(leagueId: string, rosterId: number | undefined): string {
  const limit = useEntryLimit(leagueId);
  return useAppSelector(({ league }) =>
    getEntryName(league.rostersInLeagueMap[leagueId]?.[rosterId ?? ''], limit === 1),
  );
}
