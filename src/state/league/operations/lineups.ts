import type { Answered } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { takeTurns } from '@/utils/take_turns';
import type { LineupChange } from '../merge/lineups';
import {
  forceUpdateLegRequest,
  type LegStartersArgs,
  updateLegRequest,
} from '../requests/matchups';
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
const inTurn = <Answer>(
  { leagueId, rosterId }: LineupChange,
  request: () => Promise<Answered<Answer>>,
) => takeTurn(`${leagueId}/${rosterId}`, request);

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

const changeLeg =
  (
    name: 'MATCHUP_UPDATE_STARTERS' | 'FORCE_MATCHUP_UPDATE_STARTERS',
    request: (args: LegStartersArgs) => Promise<Answered<Matchup>>,
  ) =>
  (
    leagueId: string,
    rosterId: number,
    leg: number,
    round: number,
    starters: readonly string[],
    startersGames?: Readonly<Record<string, string>>,
  ): Operation => {
    const lineup = startersGames ? { starters, starters_games: startersGames } : { starters };
    const change = { leagueId, rosterId, leg, round, lineup };
    return serverOperation({
      start: { type: `league/${name}`, ...change, starters },
      request: () =>
        inTurn(change, () =>
          request({
            league_id: leagueId,
            roster_id: rosterId,
            leg,
            round,
            starters,
            starters_games: startersGames,
          }),
        ),
      completed: (matchupLeg) =>
        matchupLeg && { type: `league/${name}_COMPLETED`, ...change, matchupLeg },
      failed: { type: `league/${name}_ERROR` as const, ...change },
      reload: reloadTeams(leagueId, round),
    });
  };

/** Sets the starters of one week; basketball also says in which game each of them counts. */
export const updateMatchupLeg = changeLeg('MATCHUP_UPDATE_STARTERS', updateLegRequest);

/** The same by the hand of a commissioner. */
export const forceUpdateMatchupLeg = changeLeg(
  'FORCE_MATCHUP_UPDATE_STARTERS',
  forceUpdateLegRequest,
);
