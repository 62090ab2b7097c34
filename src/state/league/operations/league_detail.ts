/*
 * Loads a league: its basic record, the full detail behind its tabs, and the open transactions of
 * leagues not yet opened. getLeagueDetail can first show a copy kept on the device, then asks for
 * everything in one query, stores a new copy and dispatches the answer. Both it and
 * getOpenTransactions finish with catchUpOnDecisions, which compares the open transactions just
 * listed with those held and fetches the weeks of any that have dropped out. That comparison makes
 * sense only with a list that really came from the server.
 */
import { sendQuery } from '@/core/api';
import { logException } from '@/core/crash';
import { accountCache } from '@/core/storage';
import {
  type ActionOf,
  getStoreCacheData,
  keepingLiveChanges,
  type Operation,
  type Outcome,
  serverOperation,
} from '@/core/store';
import { OPEN_STATUSES } from '@/rules/league';
import { askForLineups } from '@/state/ask_for_lineups';
import { getLeagueRequest } from '../requests/leagues';
import { matchupLegsField } from '../requests/matchups';
import { leagueUsersField } from '../requests/members';
import { leagueRostersField, playoffFields } from '../requests/rosters';
import { transactionsField } from '../requests/transactions';
import { filterLeagueIdTransactions } from '../selectors/transactions';
import type { Transaction } from '../types';
import { readRounds, roundFields } from './rounds';
import { getAllLeagueTransactions } from './transaction_lists';

const fetchLeague = (leagueId: string) =>
  serverOperation({
    request: () => getLeagueRequest({ league_id: leagueId }),
    completed: (answer) => {
      if (!answer) return undefined;
      // The flag is taken off the league and counts as true when absent. It also picks the time
      // stamp: getLeague checks freshness under the bare league id, so a fetch filed under
      // visited_ never makes the league look fresh there.
      const { is_listed: isListed = true, ...league } = answer;
      // A visitor isn't told all: once he has joined, the league is asked for anew.
      const timeStampPath = [isListed ? leagueId : `visited_${leagueId}`];
      return { type: 'league/GET_LEAGUE_COMPLETED', league, isListed, timeStampPath };
    },
    failed: { type: 'league/GET_LEAGUE_ERROR' },
  });

/** Resolves to the held league when it is the user's and was fetched less than two minutes ago. */
export const getLeague =
  (leagueId: string, force = false): Operation<Promise<Outcome<'league/GET_LEAGUE_COMPLETED'>>> =>
  async (dispatch, getState) => {
    const type = 'league/GET_LEAGUE_COMPLETED';
    const { leagues, leaguesMap } = getState().league;
    const isListed = leagues.includes(leagueId);
    // A league outside the user's own list is fetched whatever its time stamp says.
    const isFresh = isListed && getStoreCacheData(type, [leagueId], 2).withinTimeLimit;
    if (force || !isFresh) return dispatch(fetchLeague(leagueId));
    // Built by hand in the shape of the completed action but not dispatched, so callers get the
    // same result either way and the store isn't touched.
    return { type, league: leaguesMap[leagueId], isListed };
  };

interface DetailOptions {
  /** Shows what the device keeps from the last time while the server is asked. */
  loadFromCache?: boolean;
  onCompleteFromCache?: (action: ActionOf<'league/GET_LEAGUE_DETAIL_DATA_COMPLETED_CACHE'>) => void;
}

/** Everything that a league's tabs open with, in one request. */
export function getLeagueDetail(
  leagueId: string,
  rounds: readonly number[],
  includePlayoffs: boolean,
  sport: string,
  { loadFromCache, onCompleteFromCache }: DetailOptions = {},
): Operation {
  return keepingLiveChanges(async (dispatch, getState) => {
    // A function rather than a value, because the user may have changed by the time the stored
    // copy is read.
    const readUserId = () => getState().auth.user?.user_id;
    const userId = readUserId();
    // The common start of the keys of this user's copies of this league, whatever the rounds. For
    // user 9, league 77, rounds 3 and 4, with playoffs and sport s, the full key is
    // getLeagueDetail__user9__77__3,4__true__s; clearing by the shorter part drops the copies for
    // other rounds too.
    const copiesOfLeague = `getLeagueDetail__user${userId}__${leagueId}__`;
    const cacheKey = copiesOfLeague + [rounds.join(','), includePlayoffs, sport].join('__');
    let isAnswered = false;

    if (loadFromCache) {
      accountCache.getItem(cacheKey).then((stored) => {
        // The read isn't awaited and races the request. A copy that comes after the answer would
        // put old data over new, and one read for a previous user must not reach the next one's
        // store.
        if (!stored || isAnswered || readUserId() !== userId) return;
        const type = 'league/GET_LEAGUE_DETAIL_DATA_COMPLETED_CACHE';
        // The copy was stored with the type of a server answer; placing type last replaces it, so
        // the store can tell the two apart.
        const copy: ActionOf<typeof type> = { ...JSON.parse(stored), type };
        dispatch(copy);
        onCompleteFromCache?.(copy);
      });
    }

    const { data = {}, errors } = await askForLineups(getState, () =>
      sendQuery('get_league_detail', {
        rosters: leagueRostersField(leagueId, true),
        users: leagueUsersField(leagueId),
        transactions: transactionsField(leagueId, { statuses: OPEN_STATUSES }),
        ...(includePlayoffs ? playoffFields(leagueId) : {}),
        ...roundFields(rounds, (round) => matchupLegsField(leagueId, round)),
      }),
    );
    isAnswered = true;
    // Leaving here keeps the stored copy, and also keeps the empty default for transactions away
    // from catchUpOnDecisions, which would take all held open ones for decided.
    if (errors) return dispatch({ type: 'league/GET_LEAGUE_DETAIL_DATA_ERROR', errors });

    // The bracket has no default, so playoff stays undefined when no bracket was returned.
    const { rosters = [], users = [], transactions = [], bracket, loserBracket = [] } = data;
    const completed = {
      type: 'league/GET_LEAGUE_DETAIL_DATA_COMPLETED',
      leagueId,
      rosters,
      users,
      transactions,
      matchups: readRounds(data, rounds),
      rounds,
      playoff: bracket && { bracket, loserBracket },
      sport,
    } as const;
    // A league opens with one week: the earlier ones' copies would only fill the device.
    if (loadFromCache) accountCache.clear(copiesOfLeague).catch(logException);
    accountCache.setItem(cacheKey, JSON.stringify(completed));
    const action = dispatch(completed);
    await dispatch(catchUpOnDecisions(leagueId, transactions));
    return action;
  });
}

/** For leagues that haven't been opened: their pages bring them too. */
export const getOpenTransactions = (leagueIds: readonly string[]): Operation<Promise<unknown>> =>
  keepingLiveChanges(async (dispatch) => {
    const fieldOf = (id: string) => transactionsField(id, { statuses: OPEN_STATUSES });
    const { data = {}, errors } = await sendQuery(
      'open_transactions',
      Object.fromEntries(leagueIds.map((id) => [id, fieldOf(id)])),
    );
    for (const leagueId of leagueIds) {
      const transactions = data[leagueId];
      // A league without an answer is skipped rather than treated as having no open transactions,
      // which would send catchUpOnDecisions after all that are held.
      if (!transactions) continue;
      dispatch({ type: 'league/GET_LEAGUE_TRANSACTIONS_COMPLETED', transactions, leagueId });
      await dispatch(catchUpOnDecisions(leagueId, transactions));
    }
    return { errors };
  });

/** What is held as open and no longer listed so was decided while the device wasn't listening. */
const catchUpOnDecisions =
  (leagueId: string, open: readonly Transaction[]): Operation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const openIds = new Set(open.map(({ transaction_id }) => transaction_id));
    // With t1 and t2 held as open in week 3 and t3 in week 5, a list naming just t3 leaves weeks 3
    // and 3. The Set below makes that a single 3, so the week is asked for once.
    const weeks = filterLeagueIdTransactions(getState(), leagueId)
      .filter(
        ({ status, transaction_id }) =>
          OPEN_STATUSES.includes(status) && !openIds.has(transaction_id),
      )
      .map(({ leg }) => leg);
    // Nothing has dropped out in the usual case, and then no further request is made.
    if (weeks.length)
      await dispatch(getAllLeagueTransactions(leagueId, [], [], [...new Set(weeks)]));
  };
