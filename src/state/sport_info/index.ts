import { createSelector } from 'reselect';
import { LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';
import { type CacheTimes, cachedQuery, field, prepareQuery } from '@/core/api';
import { type RootState, registerSelectors, storeAction } from '@/core/store';
import { getSquadSports } from '@/rules/picks/sports';
import type { SportInfo } from './types';

export { getFiguresSeason } from './figures_season';
export { getActivePromotion, PROMO_TYPES } from './promotion';
export type * from './types';

/** The sports whose calendars the start-up load brings: one without a calendar counts as resting. */
export const CALENDAR_SPORTS = [...getSquadSports(), ...LEAGUE_OF_LEGENDS_SPORTS];

export const simulateSportInfo = (sport: string, info: SportInfo) =>
  storeAction({
    type: 'sport/GET_SPORT_INFO_COMPLETED',
    sport,
    info,
  });

export const calendarField = (sport: string) =>
  field<SportInfo>('sport_info', { sport: ['String!', sport] });

/** Fetches one sport's calendar. */
export const sportInfo = (sport: string, { cacheTime = 0, staleTime = 0 }: CacheTimes = {}) =>
  cachedQuery({
    query: prepareQuery('sport_info', { info: calendarField(sport) }),
    queryKey: ['sport_info', sport],
    cacheTime,
    staleTime,
    completed: ({ info }) => info && { type: 'sport/GET_SPORT_INFO_COMPLETED', sport, info },
    failed: { type: 'sport/GET_SPORT_INFO_ERROR' },
  });

/** The season that new leagues of a sport are made for. */
export const getCreateSeason = ({ sportInfo }: Pick<RootState, 'sportInfo'>, sport: string) =>
  sportInfo[sport]?.league_create_season || sportInfo[sport]?.season || '';

export const getActiveSports = createSelector(
  (state: Pick<RootState, 'sportInfo'>) => state.sportInfo,
  // What the store notes beside the sports, to keep them on the device, has no season.
  (calendars) =>
    Object.keys(calendars).filter((sport) => (calendars[sport].season_type ?? 'off') !== 'off'),
);

registerSelectors({ getActiveSports });
