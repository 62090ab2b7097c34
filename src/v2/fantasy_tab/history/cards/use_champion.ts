import { useAppSelectorShallowEqual } from '@/core/store';
import type { PastSeason } from '@/rules/history';
import { type BracketWinner, getBracketWinner } from '@/rules/playoffs';

/** Who won a season: as typed, or by its own teams where they are loaded, else by the current league's. */
export const useChampion = (currentLeagueId: string, season: PastSeason | undefined) =>
  useAppSelectorShallowEqual(({ league: { rostersInLeague, usersInLeague } }): BracketWinner => {
    if (!season?.played) return { display_name: season?.typed?.top_standings?.first_place };
    const { league_id: leagueId, bracket } = season.played;
    return getBracketWinner(
      bracket,
      rostersInLeague[leagueId] ?? rostersInLeague[currentLeagueId],
      usersInLeague[leagueId] ?? usersInLeague[currentLeagueId],
    );
  });
