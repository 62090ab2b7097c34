import { TRANSACTION_STATUS } from '@/constants/league';
import type { Change, Changes } from '@/core/store';
import { type ById, indexBy, keepEqual, withEntry } from '@/utils/records';
import {
  beginEnding,
  mergeTransactions,
  refuseEnding,
  setDraftPicks,
  takeTransaction,
} from './merge/transactions';
import type { LeagueState } from './state';
import type { LeaguePlayerStatus } from './types';

function setStatuses(state: LeagueState, leagueId: string, next: ById<LeaguePlayerStatus>) {
  const { leaguePlayersStatusMap: all, leaguePlayersWaiverStatusMap: onWaivers } = state;
  const statuses = keepEqual(all[leagueId], next);
  const waiting = Object.entries(statuses).filter(
    ([, status]) => status.settings?.waiver_clears_at,
  );
  return {
    leaguePlayersStatusMap: withEntry(all, leagueId, statuses),
    leaguePlayersWaiverStatusMap: withEntry(
      onWaivers,
      leagueId,
      keepEqual(onWaivers[leagueId], Object.fromEntries(waiting)),
    ),
  };
}

const takeStatus: Change<LeagueState, 'league/ON_LEAGUE_PLAYER_UPDATED'> = (
  state,
  { leagueId, leaguePlayerStatus: status },
) =>
  setStatuses(state, leagueId, {
    ...state.leaguePlayersStatusMap[leagueId],
    [status.player_id]: status,
  });

/** The reducer's rows for moves, offers, future picks and what a league has noted about players. */
export const transactionChanges: Changes<LeagueState> = {
  'league/GET_LEAGUE_TRANSACTIONS_COMPLETED': (state, { leagueId, transactions }) =>
    mergeTransactions(state, leagueId, transactions),
  'league/ON_LEAGUE_TRANSACTION_CREATED': takeTransaction,
  'league/ON_LEAGUE_TRANSACTION_UPDATED': takeTransaction,
  'league/ADD_DROP_PLAYERS_COMPLETED': takeTransaction,
  'league/SUBMIT_WAIVER_CLAIM_COMPLETED': takeTransaction,
  'league/UPDATE_WAIVER_CLAIM_COMPLETED': takeTransaction,
  'league/PROPOSE_TRADE_COMPLETED': takeTransaction,
  'league/ACCEPT_TRADE_COMPLETED': takeTransaction,
  'league/PROCESS_TRANSACTION_COMPLETED': takeTransaction,

  'league/CANCEL_WAIVER_CLAIM': beginEnding(TRANSACTION_STATUS.CANCELED),
  'league/CANCEL_WAIVER_CLAIM_COMPLETED': takeTransaction,
  'league/CANCEL_WAIVER_CLAIM_ERROR': refuseEnding,
  'league/REJECT_TRADE': beginEnding(TRANSACTION_STATUS.REJECTED),
  'league/REJECT_TRADE_COMPLETED': takeTransaction,
  'league/REJECT_TRADE_ERROR': refuseEnding,
  'league/FORCE_CANCEL_TRADE': beginEnding(TRANSACTION_STATUS.REJECTED),
  'league/FORCE_CANCEL_TRADE_COMPLETED': takeTransaction,
  'league/FORCE_CANCEL_TRADE_ERROR': refuseEnding,

  'league/GET_LEAGUE_DRAFT_PICKS_COMPLETED': (state, { leagueId, draftId, rosterDraftPicks }) =>
    draftId ? undefined : setDraftPicks(state, leagueId, rosterDraftPicks),

  'league/GET_LEAGUE_PLAYERS_STATUS_COMPLETED': (state, { leagueId, players }) =>
    setStatuses(
      state,
      leagueId,
      indexBy(players, (status) => status.player_id),
    ),
  'league/ON_LEAGUE_PLAYER_UPDATED': takeStatus,
  'league/ADD_LEAGUE_PLAYER_TRADE_BLOCK_COMPLETED': takeStatus,
  'league/REMOVE_LEAGUE_PLAYER_TRADE_BLOCK_COMPLETED': takeStatus,
  'league/LIKE_LEAGUE_PLAYER_COMPLETED': takeStatus,
  'league/UNLIKE_LEAGUE_PLAYER_COMPLETED': takeStatus,
  'league/ADD_LEAGUE_PLAYER_NOTE_COMPLETED': takeStatus,
  'league/REMOVE_LEAGUE_PLAYER_NOTE_COMPLETED': takeStatus,
};
