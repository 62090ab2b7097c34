import { pathOf, read } from '@/core/api';
import { type RootState, serverOperation } from '@/core/store';
import { type DefaultPicks, getHeroWeekKey, type LolHero, type MostUsedHeroes } from './reducer';

export type { LolHero } from './reducer';
export { getHeroWeekKey };

type Week = [sport: string, seasonType: string, season: string, week: number];

const NO_HEROES = ['Heroes are not found'];

export const getHeroes = (sport: string) =>
  serverOperation({
    request: () => read<LolHero[]>(pathOf`/heroes/${sport}`),
    completed: (heroes) => heroes && { type: 'hero/GET_HEROES_SUCCESS', heroes, sport },
    failed: { type: 'hero/GET_HEROES_ERROR', errors: NO_HEROES },
  });

export const getDefaultPicksAndBans = (...[sport, seasonType, season, week]: Week) =>
  serverOperation({
    request: () =>
      read<DefaultPicks>(pathOf`/matchup_picks/${sport}/${seasonType}/${season}/${week}/default`),
    completed: (data) => ({
      type: 'hero/GET_DEFAULT_PICKS_BANS_COMPLETED',
      data: data ?? {},
      sport,
      seasonType,
      season,
      week,
    }),
    failed: { type: 'hero/GET_DEFAULT_PICKS_BANS_ERROR', errors: ['Default picks/bans not found'] },
  });

export const getMostUsedHeroesByWeek = (...[sport, seasonType, season, week]: Week) =>
  serverOperation({
    request: () =>
      read<MostUsedHeroes>(pathOf`/heroes/${sport}/${seasonType}/${season}/${week}/most_used`),
    completed: (data) => ({
      type: 'hero/GET_MOST_USED_HEROES_BY_WEEK_COMPLETED',
      data: data ?? {},
      sport,
      seasonType,
      season,
      week,
    }),
    failed: { type: 'hero/GET_MOST_USED_HEROES_BY_WEEK_ERROR', errors: NO_HEROES },
  });

export const getHeroNameFromId = (
  { hero }: RootState,
  sport: string,
  heroId: string | undefined,
): string | undefined => hero.heroesMap[sport]?.[heroId ?? '']?.name;

/** The champion that counts as both pick and ban of a position, where a manager has chosen none. */
export const getDefaultPickForPosition = (
  { hero }: Pick<RootState, 'hero'>,
  ...[sport, seasonType, season, week, position]: [...Week, position: string]
): string | undefined =>
  hero.defaultPicksBansMap[getHeroWeekKey({ sport, season, seasonType, week })]?.[position];
