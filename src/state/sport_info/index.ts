import { createSelector } from 'reselect';
import { type CacheTimes, cachedQuery, field, prepareQuery } from '@/core/api';
import {
  type Change,
  createReducer,
  domainActionTypes,
  type RootState,
  resetOnLogout,
  type StateModule,
} from '@/core/store';
import { bootstrapActionTypes } from '@/state/bootstrap/action_types';
import { getActivePromotion, PROMO_TYPES } from './promotion';
import type { SportInfo, SportInfoState } from './types';

export { getActivePromotion, PROMO_TYPES } from './promotion';
export type * from './types';

/** The sports whose calendars the start-up load brings. */
export const CALENDAR_SPORTS = [
  'nfl',
  'nba',
  'mlb',
  'cfb',
  'cbb',
  'lcs',
  'lec',
  'lck',
  'vcs',
  'cblol',
] as const;

export const sportInfoActionTypes = domainActionTypes('sport', [
  'GET_SPORT_INFO_COMPLETED',
  'GET_SPORT_INFO_ERROR',
]);
const types = sportInfoActionTypes;

export const simulateSportInfo = (sport: string, info: SportInfo) => ({
  type: types.GET_SPORT_INFO_COMPLETED,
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
    completed: ({ info }) => info && { type: types.GET_SPORT_INFO_COMPLETED, sport, info },
    failed: { type: types.GET_SPORT_INFO_ERROR },
  });

export const getActiveSports = createSelector(
  (state: Pick<RootState, 'sportInfo'>) => state.sportInfo,
  (calendars) => Object.keys(calendars).filter((sport) => calendars[sport].season_type !== 'off'),
);

const initialState: SportInfoState = {};

const takeCalendars: Change<SportInfoState> = (_, action) => action.sportInfo;

const reducer = createReducer(initialState, {
  [types.GET_SPORT_INFO_COMPLETED]: (_, { sport, info }) =>
    sport && info ? { [sport]: info } : undefined,
  [bootstrapActionTypes.INITIALIZE_APP_COMPLETED]: takeCalendars,
  [bootstrapActionTypes.REFRESH_APP_COMPLETED]: takeCalendars,
  [bootstrapActionTypes.INITIALIZE_APP_CACHE]: (state, action) =>
    Object.keys(state).length === 0 ? action.sportInfo : undefined,
});

export const sportInfoModule: StateModule<SportInfoState> = {
  actions: { sportInfo, simulateSportInfo },
  actionTypes: types,
  constants: { PROMO_TYPES },
  initialState,
  reducer: resetOnLogout(reducer, initialState),
  selectors: { getActivePromotion, getActiveSports },
};
