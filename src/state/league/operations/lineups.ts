import { type Answered, sendQuery } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { takeTurns } from '@/utils/take_turns';
import type { LineupChange } from '../merge/lineups';
import { forceUpdateLegRequest, rawMatchupLegsField, updateLegRequest } from '../requests/matchups';
import {
  type RosterArgs,
  updateReserveRequest,
  updateStartersRequest,
  updateTaxiRequest,
} from '../requests/rosters';
import type { Matchup, Roster } from '../types';
import { reloadTeams } from './reloads';

const takeTurn = takeTurns();

/** A team's changes reach the server in the order in which they were made: the last one holds. */
const inTurn = <Answer>(change: LineupChange, request: () => Promise<Answered<Answer>>) =>
  takeTurn(`${change.leagueId}/${change.rosterId}`, request);

/**
 * A lineup change shows at once. All its actions carry the same `lineup` object, by which the store
 * knows what to take back when the server refuses, even with other changes under way.
 */
const changeRoster =
  <List extends 'starters' | 'reserve' | 'taxi'>(
    name: 'ROSTER_UPDATE_STARTERS' | 'ROSTER_UPDATE_RESERVE' | 'ROSTER_UPDATE_TAXI',
    list: List,
    request: (args: RosterArgs & Record<List, readonly string[]>) => Promise<Answered<Roster>>,
  ) =>
  (leagueId: string, rosterId: number, playerIds: readonly string[]): Operation => {
    const lineup = { [list]: playerIds } as Record<List, readonly string[]>;
    const change = { leagueId, rosterId, lineup };
    return serverOperation({
      start: { type: `league/${name}`, ...change },
      request: () =>
        inTurn(change, () => request({ league_id: leagueId, roster_id: rosterId, ...lineup })),
      completed: (roster) => roster && { type: `league/${name}_COMPLETED`, ...change, roster },
      failed: { type: `league/${name}_ERROR` as const, ...change },
      reload: reloadTeams(leagueId),
    });
  };

export const rosterUpdateStarters = changeRoster(
  'ROSTER_UPDATE_STARTERS',
  'starters',
  updateStartersRequest,
);

export const rosterUpdateReserve = changeRoster(
  'ROSTER_UPDATE_RESERVE',
  'reserve',
  updateReserveRequest,
);

/** A commissioner may force what the taxi squad's rules forbid. */
export const rosterUpdateTaxi = (
  leagueId: string,
  rosterId: number,
  taxi: readonly string[],
  force = false,
) =>
  changeRoster('ROSTER_UPDATE_TAXI', 'taxi', (args) =>
    updateTaxiRequest({ ...args, force: force || undefined }),
  )(leagueId, rosterId, taxi);

const LEG_CHANGES = {
  owner: { name: 'MATCHUP_UPDATE_STARTERS', request: updateLegRequest },
  commissioner: { name: 'FORCE_MATCHUP_UPDATE_STARTERS', request: forceUpdateLegRequest },
} as const;

type LegChange = Required<LineupChange> & { leg: number };

const NO_LINEUP = 'This week’s lineup didn’t load, so nothing was saved. Please try again.';

/**
 * The request always sets the starters. Those on the screen may be out of date, or hold a move that
 * is about to be refused: a change that doesn't mean to touch them sends back the server's own.
 */
async function readStarters({ leagueId, rosterId, round }: LegChange) {
  const { data } = await sendQuery('matchup_legs_raw', {
    legs: rawMatchupLegsField(leagueId, round),
  });
  return data?.legs?.find(({ roster_id }) => roster_id === rosterId)?.starters;
}

function changeLeg(by: keyof typeof LEG_CHANGES, change: LegChange): Operation {
  const { name, request } = LEG_CHANGES[by];
  const { leagueId, rosterId, leg, round, lineup } = change;
  const send = async (): Promise<Answered<Matchup>> => {
    const starters = lineup.starters ?? (await readStarters(change));
    if (!starters) return { errors: [NO_LINEUP] };
    const { starters_games } = lineup;
    return request({
      league_id: leagueId,
      roster_id: rosterId,
      leg,
      round,
      starters,
      starters_games,
    });
  };
  return serverOperation({
    start: { type: `league/${name}`, ...change },
    request: () => inTurn(change, send),
    completed: (matchupLeg) =>
      matchupLeg && { type: `league/${name}_COMPLETED`, ...change, matchupLeg },
    failed: { type: `league/${name}_ERROR` as const, ...change },
    reload: reloadTeams(leagueId, round),
  });
}

const setStarters =
  (by: keyof typeof LEG_CHANGES) =>
  (leagueId: string, rosterId: number, leg: number, round: number, starters: readonly string[]) =>
    changeLeg(by, { leagueId, rosterId, leg, round, lineup: { starters } });

/** Sets the starters of one week. */
export const updateMatchupLeg = setStarters('owner');

/** The same by the hand of a commissioner. */
export const forceUpdateMatchupLeg = setStarters('commissioner');

/** Basketball: says in which game some players count (player → game), and leaves the lineup alone. */
export const chooseGames = (
  leagueId: string,
  rosterId: number,
  week: number,
  games: Readonly<Record<string, string>>,
  isForced = false,
) =>
  changeLeg(isForced ? 'commissioner' : 'owner', {
    leagueId,
    rosterId,
    leg: week,
    round: week,
    lineup: { starters_games: games },
  });
