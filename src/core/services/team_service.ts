import { type UseQueryResult, useMutation, useQueries } from '@tanstack/react-query';
import { weakMapMemoize } from 'reselect';
import {
  ApiClient,
  ApiClientError,
  field,
  mutation,
  pathOf,
  prepareQuery,
  type ServiceCacheEntry,
} from '@/core/api';
import { type ById, indexBy } from '@/utils/records';
import { takeTurns } from '@/utils/take_turns';
import type { DepthChart } from './player_records';
import {
  type DataOptions,
  describeQuery,
  describeRead,
  inMinutes,
  type QueryOptions,
  useServiceData,
  useServiceQuery,
} from './service_query';

/** A professional or college team. */
export interface Team {
  /** Its letters, by which everything else names it. */
  team: string;
  sport: string;
  name: string;
  active?: boolean | null;
  metadata?: {
    abbr?: string;
    city?: string;
    school?: string;
    market?: string;
    conference?: string;
    division?: string;
    /** Its place in the poll, for ranked college teams. */
    rank?: number;
    /** Hexadecimal digits, without the "#". */
    color1?: string;
    color2?: string;
  } | null;
}

export interface SportTeams {
  teams: readonly Team[];
  teamsMap: ById<Team>;
}

type TeamName = Pick<Team, 'sport' | 'team'>;
type TeamsAnswer = { teams?: Team[] };

const TEAM_FIELDS = 'team sport name active metadata';
const NO_TEAMS: readonly Team[] = [];

const Keys = {
  getTeamsBySportKey: (sport: string) => ['teams', sport],
  getFavoriteTeamsKey: () => ['favorite_teams'],
  getTeamDepthChartKey: (team: string, sport: string) => ['depth_chart', sport, team],
};

const getTeamsBySport = (sport: string) =>
  describeQuery(
    Keys.getTeamsBySportKey(sport),
    prepareQuery('teams', {
      teams: field<Team[]>('teams', { sport: ['String!', sport] }, TEAM_FIELDS),
    }),
    inMinutes(60, 65),
  );

const getFavoriteTeams = () =>
  describeQuery(
    Keys.getFavoriteTeamsKey(),
    prepareQuery('my_favorite_teams', {
      teams: field<Team[]>('my_favorite_teams', {}, TEAM_FIELDS),
    }),
    inMinutes(10, 65),
  );

const getTeamDepthChart = (team: string, sport: string) =>
  describeRead<DepthChart>(
    Keys.getTeamDepthChartKey(team, sport),
    pathOf`/players/${sport}/${team}/depth_chart`,
    inMinutes(30, 35),
  );

const listTeams = ({ teams }: TeamsAnswer) => teams ?? NO_TEAMS;

/** Once an answer, however many rows read it. */
const indexTeams = weakMapMemoize(
  (answer: TeamsAnswer): SportTeams => ({
    teams: listTeams(answer),
    teamsMap: indexBy(listTeams(answer), ({ team }) => team),
  }),
);

function useTeamsBySport<Selected = SportTeams>(
  sport: string,
  options?: DataOptions<TeamsAnswer, SportTeams, Selected>,
) {
  return useServiceData(getTeamsBySport(sport), indexTeams, options);
}

const selectTeams = ({ data }: ServiceCacheEntry<TeamsAnswer>) => indexTeams(data);

function describeTeamsOf(sport: string) {
  const { queryKey, queryFn, options } = getTeamsBySport(sport);
  const { staleTime, gcTime } = options;
  return { queryKey, queryFn, staleTime, gcTime, select: selectTeams };
}

/** One result for each sport, in their order. */
function useTeamsBySports(sports: readonly string[]) {
  return useQueries({ queries: sports.map(describeTeamsOf) }, ApiClient.Client);
}

/** Sport → its teams; none until they have come. */
function useTeamsBySportsMap(sports: readonly string[]): ById<readonly Team[]> {
  const combine = (results: UseQueryResult<SportTeams>[]) =>
    Object.fromEntries(results.map(({ data }, index) => [sports[index], data?.teams ?? NO_TEAMS]));
  return useQueries({ queries: sports.map(describeTeamsOf), combine }, ApiClient.Client);
}

function useTeamDepthChart(team: string, sport: string, options?: QueryOptions<DepthChart>) {
  return useServiceQuery(getTeamDepthChart(team, sport), options);
}

function useFavoriteTeams(options?: DataOptions<TeamsAnswer, readonly Team[]>) {
  return useServiceData(getFavoriteTeams(), listTeams, options);
}

function useIsFavoriteTeam(sport: string, team: string) {
  const isAmong = (answer: TeamsAnswer) =>
    listTeams(answer).some((favorite) => favorite.sport === sport && favorite.team === team);
  return useServiceData(getFavoriteTeams(), isAmong);
}

/** For every change: a list that is still on its way, perhaps the first, knows nothing of it. */
function reloadFavoriteTeams() {
  const queryKey = Keys.getFavoriteTeamsKey();
  // Silently and at once: whoever waits for that list then waits for the new one.
  ApiClient.Client.cancelQueries({ queryKey }, { silent: true });
  return ApiClient.Client.invalidateQueries({ queryKey });
}

const takeTurn = takeTurns();

/** However it ends, also without an answer, the favourites are then what the server holds. */
function useFavoriteChange(name: 'add_favorite_team' | 'remove_favorite_team') {
  const mutationFn = async ({ sport, team }: TeamName) => {
    const send = mutation<TeamName, boolean>(name, { sport: 'String!', team: 'String!' });
    // A star that is pressed twice ends as it was pressed last.
    const { errors } = await takeTurn(`${sport}/${team}`, () => send({ sport, team }));
    if (errors) throw new ApiClientError(errors);
  };
  const onSettled = reloadFavoriteTeams;
  return useMutation({ mutationFn, onSettled, gcTime: 0 }, ApiClient.Client);
}

/** The teams of each sport, and those that the user follows. */
export const TeamService = {
  Cache: { Keys, reloadFavoriteTeams },
  QueryGenerators: { getTeamsBySport, getFavoriteTeams, getTeamDepthChart },
  Hooks: {
    useTeamsBySport,
    useTeamsBySports,
    useTeamsBySportsMap,
    useTeamDepthChart,
    useFavoriteTeams,
    useIsFavoriteTeam,
    useAddFavoriteTeam: () => useFavoriteChange('add_favorite_team'),
    useRemoveFavoriteTeam: () => useFavoriteChange('remove_favorite_team'),
  },
};
