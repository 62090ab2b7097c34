/*
 * Finds the active leagues with messages that the user has not read, and offers them as a count,
 * as an action and as read receipts. All of these go through one memoized selector, so they agree
 * for the same state.
 */
import { createSelector } from 'reselect';
import { type ActionOf, appStore, type Operation, type RootState } from '@/core/store';
import { isGreaterThan } from '@/utils/ids';

/**
 * Only the league slice is needed, so callers may pass less than the whole state.
 */
type State = Pick<RootState, 'league'>;

/**
 * Recomputed only when the order or the map of leagues changes. An id without an entry in the map
 * reaches isGreaterThan as undefined instead of throwing.
 */
const getUnreadLeagues = createSelector(
  (state: State) => state.league.sortedActiveLeagues,
  (state: State) => state.league.leaguesMap,
  (ids, leagues) =>
    ids
      .map((id) => leagues[id])
      .filter((league) => isGreaterThan(league?.last_message_id, league?.last_read_id)),
);

export const getNumberOfUnreadLeagues = (state: State) => getUnreadLeagues(state).length;

/** The same as a read through dispatch, for callers that hold no state. */
export const countUnreadLeagues =
  (): Operation<ActionOf<'notification/GET_NUM_UNREAD_LEAGUES'>> => (dispatch, getState) =>
    dispatch({
      type: 'notification/GET_NUM_UNREAD_LEAGUES',
      numUnread: getNumberOfUnreadLeagues(getState()),
    });

/** League id → the read receipt that would mark its chat as read. */
export const getUnreadLeagueData = (state: State = appStore.getState()) =>
  Object.fromEntries(
    getUnreadLeagues(state).map((league) => [
      league.league_id,
      {
        parentType: 'league' as const,
        parentId: league.league_id,
        messageId: league.last_message_id,
        channelId: null,
        topicId: null,
        debugText: league.last_message_text,
      },
    ]),
  );
