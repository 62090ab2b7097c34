import { createSelector } from 'reselect';
import { ApiClient, getQueryErrors } from '@/core/api';
import { TeamService } from '@/core/services';
import { type RootState, registerSelectors, serverOperation } from '@/core/store';

export type { Team } from '@/core/services';
export { getByeWeek } from './bye_weeks';
export type { TeamSchedule } from './schedules';

const UNKNOWN_ERROR = 'Unknown error';

async function askForTeams(sport: string, force: boolean) {
  try {
    const { data } = await ApiClient.query(
      TeamService.QueryGenerators.getTeamsBySport(sport),
      force ? { staleTime: 0 } : {},
    );
    return data ? { data } : { errors: [UNKNOWN_ERROR] };
  } catch (failure) {
    const errors = getQueryErrors(failure);
    return { errors: errors.length > 0 ? errors : [UNKNOWN_ERROR] };
  }
}

export const getTeams = (sport: string, force = false) =>
  serverOperation({
    request: () => askForTeams(sport, force),
    completed: (data) => ({ type: 'team/GET_TEAMS_COMPLETED', sport, teams: data?.teams }),
    failed: { type: 'team/GET_TEAMS_ERRORS' },
  });

/** One list for each of the sports, in their order. */
export const getActiveTeamsForSports = createSelector(
  [
    ({ team }: RootState) => team.teamsMap,
    (_state: RootState, sports: readonly string[]) => sports,
  ],
  (teamsMap, sports) =>
    sports.map((sport) => Object.values(teamsMap[sport] ?? {}).filter(({ active }) => active)),
);

registerSelectors({ getActiveTeamsForSports });
