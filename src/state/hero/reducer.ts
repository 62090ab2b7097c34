import { createReducer } from '@/core/store';
import { type ById, indexBy, keepEqual, withEntry } from '@/utils/records';

/** A champion of League of Legends. Its id also names its pictures. */
export interface LolHero {
  hero_id: string;
  name: string;
}

/** Position → the champion that is picked and banned for whoever has chosen none. */
export type DefaultPicks = ById<string>;
/** Position → its champions, the most used first. */
export type MostUsedHeroes = ById<readonly { hero_id: string }[]>;

export interface HeroState {
  /** Sport → champion → its record, and sport → the ids in ascending order. */
  heroesMap: ById<ById<LolHero>>;
  sortedHeroes: ById<readonly string[]>;
  /** Both by `getHeroWeekKey`. */
  defaultPicksBansMap: ById<DefaultPicks>;
  mostUsedByWeek: ById<MostUsedHeroes>;
}

interface HeroWeek {
  sport: string;
  season: string;
  seasonType: string;
  week: number;
}

declare module '@/core/store/types' {
  interface RootState {
    hero: HeroState;
  }
  interface ActionPayloads {
    'hero/GET_HEROES_SUCCESS': { heroes: readonly LolHero[]; sport: string };
    'hero/GET_DEFAULT_PICKS_BANS_COMPLETED': HeroWeek & { data: DefaultPicks };
    'hero/GET_MOST_USED_HEROES_BY_WEEK_COMPLETED': HeroWeek & { data: MostUsedHeroes };
  }
}

export const getHeroWeekKey = ({ sport, season, seasonType, week }: HeroWeek) =>
  [sport, season, seasonType, week].join('__');

/** An answer that brings nothing new leaves the slice as it is, and so the device's copy of it. */
const file = <Value>(map: ById<Value>, key: string, value: Value) =>
  withEntry(map, key, keepEqual(map[key], value));

const initialState: HeroState = {
  heroesMap: {},
  sortedHeroes: {},
  defaultPicksBansMap: {},
  mostUsedByWeek: {},
};

export const reducer = createReducer(initialState, {
  'hero/GET_HEROES_SUCCESS': ({ heroesMap, sortedHeroes }, { heroes, sport }) => {
    const byId = indexBy(heroes, ({ hero_id }) => hero_id);
    return {
      heroesMap: file(heroesMap, sport, byId),
      sortedHeroes: file(sortedHeroes, sport, Object.keys(byId).sort()),
    };
  },
  'hero/GET_DEFAULT_PICKS_BANS_COMPLETED': ({ defaultPicksBansMap }, action) => ({
    defaultPicksBansMap: file(defaultPicksBansMap, getHeroWeekKey(action), action.data),
  }),
  'hero/GET_MOST_USED_HEROES_BY_WEEK_COMPLETED': ({ mostUsedByWeek }, action) => ({
    mostUsedByWeek: file(mostUsedByWeek, getHeroWeekKey(action), action.data),
  }),
});
