import { useAppSelectorShallowEqual } from '@/core/store';
import type { HistorySeasonData } from '@/rules/history';
import { getBracketWinner } from '@/rules/playoffs';

/** Who won a season: by its own teams where they are loaded, else by the current league's. */
export const useChampion = (currentLeagueId: string, season: HistorySeasonData | undefined) =>
  useAppSelectorShallowEqual(({ league: { rostersInLeague, usersInLeague } }) => {
    const leagueId = season?.league_id ?? '';
    return getBracketWinner(
      season?.bracket,
      rostersInLeague[leagueId] ?? rostersInLeague[currentLeagueId],
      usersInLeague[leagueId] ?? usersInLeague[currentLeagueId],
    );
  });
