import type { Failure } from '@/core/api';
import { createReducer } from '@/core/store';
import { type ById, withEntry } from '@/utils/records';

/** An account in one region of the game, with its name as the game spells it. */
export interface SummonerRegion {
  name: string;
  region: string;
}

export interface LolState {
  /** By the name as it was typed. */
  regionsForSummonerName: ById<readonly SummonerRegion[]>;
  /** Sport → the codes of the teams. */
  favoriteLolTeams: ById<readonly string[]>;
}

declare module '@/core/store/types' {
  interface RootState {
    lol: LolState;
  }
  interface ActionPayloads {
    'auth/GET_REGIONS_FOR_SUMMONER_NAME_COMPLETED': { regions: SummonerRegion[]; name: string };
    'auth/GET_REGIONS_FOR_SUMMONER_NAME_ERRORS': Failure & { name: string };
    'auth/GET_FAVORITE_LOL_TEAMS_COMPLETED': {
      /** Records where they were read, codes where they were set. */
      teams: readonly ({ team: string } | string)[];
      sport: string;
    };
  }
}

const initialState: LolState = { regionsForSummonerName: {}, favoriteLolTeams: {} };

export const reducer = createReducer(initialState, {
  'auth/GET_REGIONS_FOR_SUMMONER_NAME_COMPLETED': (state, { name, regions }) => ({
    regionsForSummonerName: withEntry(state.regionsForSummonerName, name, regions),
  }),
  'auth/GET_FAVORITE_LOL_TEAMS_COMPLETED': ({ favoriteLolTeams }, { sport, teams }) => {
    const codes = teams.map((team) => (typeof team === 'string' ? team : team.team));
    return { favoriteLolTeams: withEntry(favoriteLolTeams, sport, codes) };
  },
});
