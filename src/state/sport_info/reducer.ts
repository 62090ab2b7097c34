import { type Change, createReducer } from '@/core/store';
import type { SportInfo, SportInfoState } from './types';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'sport/GET_SPORT_INFO_COMPLETED': { sport: string; info: SportInfo };
  }
}

export const initialState: SportInfoState = {};

const takeCalendars: Change<SportInfoState, 'bootstrap/INITIALIZE_APP_COMPLETED'> = (_, action) =>
  action.sportInfo;

export const reducer = createReducer(initialState, {
  'sport/GET_SPORT_INFO_COMPLETED': (_, { sport, info }) =>
    sport && info ? { [sport]: info } : undefined,
  'bootstrap/INITIALIZE_APP_COMPLETED': takeCalendars,
  'bootstrap/REFRESH_APP_COMPLETED': takeCalendars,
  'bootstrap/INITIALIZE_APP_CACHE': (state, action) =>
    Object.keys(state).length === 0 ? action.sportInfo : undefined,
});
