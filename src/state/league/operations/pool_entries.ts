/*
 * Creates, deletes and fills the entries of a bracket pool. Creation goes through `makeOnce`,
 * which is given the user's present entries and the step that sends the request; the other
 * operations go straight to `serverOperation`. Changes to the entries themselves reload the
 * league's teams, while changes to picks reload the picks of the entry they touch, so
 * `getTournamentPicks` serves both as a read of its own and as the recovery step of reset, clone
 * and save.
 */
import { type Operation, serverOperation } from '@/core/store';
import { type Made, makeOnce } from '@/state/make_once';
import * as requests from '../requests/pools';
import type { BracketEntry } from '../types';
import { reloadTeams } from './reloads';

/**
 * The bare creating step, which `createBracket` passes on as `make`. Dispatching it directly would
 * go round the question about a bracket that may still be on its way.
 */
const sendBracket = (leagueId: string) =>
  serverOperation({
    request: () => requests.createEntryRequest({ league_id: leagueId }),
    completed: (roster) => roster && { type: 'league/CREATE_ROSTER_COMPLETED', roster, leagueId },
    failed: { type: 'league/CREATE_ROSTER_ERROR', leagueId },
    reload: reloadTeams(leagueId),
  });

/** With `clonedId` it is meant for that entry's picks: nobody who wants another one joins it. */
export const createBracket =
  (leagueId: string, clonedId?: number): Operation<Promise<Made<{ roster: BracketEntry }>>> =>
  (dispatch, getState) =>
    dispatch(
      makeOnce({
        name: `bracket in ${leagueId}`,
        details: clonedId?.toString(),
        question: 'Your new bracket may still be on its way. Add another?',
        reload: reloadTeams(leagueId),
        makes: 'roster',
        id: 'roster_id',
        // Reads the state when it is called, not when the operation is built, so a later call sees
        // entries that have arrived since. A league with no rosters loaded gives an empty list,
        // and entries of other owners are left out.
        list: () =>
          Object.values(getState().league.rostersInLeagueMap[leagueId] ?? {}).filter(
            ({ owner_id }) => owner_id === getState().auth.user?.user_id,
          ),
        make: () => dispatch(sendBracket(leagueId)),
      }),
    );

export const deleteBracket = (leagueId: string, rosterId: number) =>
  serverOperation({
    request: () => requests.deleteEntryRequest({ league_id: leagueId, roster_id: rosterId }),
    // The ids come from the call and not from the answer, so the action can name the deleted entry
    // whatever the server sends back.
    completed: () => ({ type: 'league/DELETE_ROSTER_COMPLETED', rosterId, leagueId }),
    failed: { type: 'league/DELETE_ROSTER_ERROR', leagueId },
    reload: reloadTeams(leagueId),
  });

/** An entry's picks of one round, or of all. */
export const getTournamentPicks = (leagueId: string, rosterId: number, round?: number) =>
  serverOperation({
    request: () => requests.picksRequest({ league_id: leagueId, roster_id: rosterId, round }),
    // The action repeats `round`, which is undefined when all rounds were asked for; that is how a
    // partial list can be told from a full one.
    completed: (picks) =>
      picks && { type: 'league/GET_TOURNAMENT_PICKS_COMPLETED', leagueId, rosterId, round, picks },
    failed: { type: 'league/GET_TOURNAMENT_PICKS_ERROR', leagueId, rosterId, round },
  });

export const resetBracket = (leagueId: string, rosterId: number) =>
  serverOperation({
    request: () => requests.clearPicksRequest({ league_id: leagueId, roster_id: rosterId }),
    completed: () => ({ type: 'league/RESET_BRACKET_COMPLETED', rosterId, leagueId }),
    failed: { type: 'league/RESET_BRACKET_ERROR' },
    reload: getTournamentPicks(leagueId, rosterId),
  });

/** Copies an entry's picks to another one, of the same pool unless `toLeagueId` is given. */
export function cloneTournamentPicks(
  leagueId: string,
  fromRosterId: number,
  toRosterId: number,
  toLeagueId?: string,
) {
  // One object feeds the start, completed and failed actions, so all three name the same source
  // and target. The reload reads the target: from pool A to pool B it fetches `toRosterId` in B,
  // and without `toLeagueId` it fetches it in A.
  const cloning = { leagueId, fromRosterId, toRosterId, toLeagueId };
  return serverOperation({
    start: { type: 'league/CLONE_TOURNAMENT_PICKS', ...cloning },
    request: () =>
      requests.clonePicksRequest({
        league_id: leagueId,
        src_roster_id: fromRosterId,
        dest_roster_id: toRosterId,
        dest_league_id: toLeagueId,
      }),
    completed: (picks) =>
      picks && { type: 'league/CLONE_TOURNAMENT_PICKS_COMPLETED', ...cloning, picks },
    failed: { type: 'league/CLONE_TOURNAMENT_PICKS_ERROR', ...cloning },
    reload: getTournamentPicks(toLeagueId ?? leagueId, toRosterId),
  });
}

export function saveTournamentPick(
  leagueId: string,
  rosterId: number,
  round: number,
  gameId: string,
  team?: string,
  teamSeed?: number,
  teamBracket?: string,
) {
  // The success and failure actions share these ids, so either can be matched to the game that was
  // picked. The reload leaves out the round and so reads the entry's picks of all rounds, not just
  // this one.
  const game = { leagueId, rosterId, round, gameId };
  return serverOperation({
    request: () =>
      requests.savePickRequest({
        league_id: leagueId,
        roster_id: rosterId,
        round,
        game_id: gameId,
        team,
        team_seed: teamSeed,
        team_bracket: teamBracket,
      }),
    completed: (picks) =>
      picks && { type: 'league/SAVE_TOURNAMENT_PICK_COMPLETED', ...game, picks },
    failed: { type: 'league/SAVE_TOURNAMENT_PICK_ERROR', ...game },
    reload: getTournamentPicks(leagueId, rosterId),
  });
}
