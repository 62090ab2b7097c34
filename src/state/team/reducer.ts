import { forEachCompetition, isFootball } from '@/constants/sports';
import type { Failure } from '@/core/api';
import type { Team } from '@/core/services';
import { createReducer } from '@/core/store';
import { generateMap } from '@/utils/lists';
import { type ById, keepEqual, withEntry } from '@/utils/records';
import { buildSchedules, type TeamSchedule } from './schedules';

export interface TeamState {
  /** Sport → abbreviation → team. */
  teamsMap: ById<ById<Team>>;
  /** Sport → "2026_regular" → abbreviation → schedule; only football has them. */
  schedulesMap: ById<ById<ById<TeamSchedule>>>;
}

declare module '@/core/store/types' {
  interface RootState {
    team: TeamState;
  }
  interface ActionPayloads {
    'team/GET_TEAMS_COMPLETED': { sport: string; teams?: readonly Team[] };
    'team/GET_TEAMS_ERRORS': Failure;
  }
}

const initialState: TeamState = {
  teamsMap: { nfl: {}, nba: {}, cbb: {}, mlb: {}, ...forEachCompetition(() => ({})) },
  schedulesMap: {},
};

export const reducer = createReducer(initialState, {
  'team/GET_TEAMS_COMPLETED': ({ teamsMap }, { sport, teams }) =>
    teams && {
      teamsMap: withEntry(teamsMap, sport, keepEqual(teamsMap[sport], generateMap(teams, 'team'))),
    },
  'player/GET_SCHEDULE_BY_SEASON_COMPLETED': ({ schedulesMap }, action) => {
    const { sport, season, seasonType, schedule } = action;
    if (!isFootball(sport)) return undefined;
    const key = `${season}_${seasonType}`;
    const held = schedulesMap[sport] ?? {};
    const schedules = keepEqual(held[key], buildSchedules(schedule, seasonType));
    return { schedulesMap: withEntry(schedulesMap, sport, withEntry(held, key, schedules)) };
  },
});
