/*
 * Reads the regions of a summoner name, and reads or sets the favorite teams of a sport. The
 * results reach the store as actions that the lol reducer files under the name or the sport.
 */
import { pathOf, read } from '@/core/api';
import { serverOperation } from '@/core/store';
import type { SummonerRegion } from './reducer';
import { favoriteTeamsRequest, setFavoriteTeamsRequest } from './requests';

export type { SummonerRegion } from './reducer';

export const getRegionsForSummonerName = (name: string) =>
  serverOperation({
    request: () => read<SummonerRegion[]>(pathOf`/lol/summoners/${name}`),
    // No answer is stored as an empty list, so a name that was looked up in vain differs from one
    // never asked for, which has no entry. The name goes along because it is the key.
    completed: (regions) => ({
      type: 'auth/GET_REGIONS_FOR_SUMMONER_NAME_COMPLETED',
      regions: regions ?? [],
      name,
    }),
    failed: { type: 'auth/GET_REGIONS_FOR_SUMMONER_NAME_ERRORS', name },
  });

export const getFavoriteLolTeams = (sport: string) =>
  serverOperation({
    request: () => favoriteTeamsRequest({ sport }),
    // Without teams no completed action is made, so the codes already held for the sport stay.
    completed: (teams) => teams && { type: 'auth/GET_FAVORITE_LOL_TEAMS_COMPLETED', teams, sport },
    failed: { type: 'auth/GET_FAVORITE_LOL_TEAMS_ERRORS' },
  });

/** Ends in the same actions as reading them does. */
export const setFavoriteLolTeams = (sport: string, teams: readonly string[]) =>
  serverOperation({
    request: () => setFavoriteTeamsRequest({ sport, teams }),
    // Stores the codes that were sent, not what the server answers. The reducer takes plain codes
    // as well as the records that a read returns.
    completed: () => ({ type: 'auth/GET_FAVORITE_LOL_TEAMS_COMPLETED', teams, sport }),
    failed: { type: 'auth/GET_FAVORITE_LOL_TEAMS_ERRORS' },
    reload: getFavoriteLolTeams(sport),
  });
