import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { isAuthorHidden } from '@/state/local_data';
import { sameList } from '@/utils/selectors';
import { type FriendRequest, RequestFilter, type RequestFilterList } from './types';

const MOST_SQUAD_INVITATIONS = 25;

const newestFirst = (one: FriendRequest, other: FriendRequest) => other.created - one.created;

const filterNameOf = ({ request_type: kind, type_metadata: target }: FriendRequest) =>
  kind === 'league' && target?.sport === 'lounge' ? 'squad' : kind;

/** What the user is asked, but nothing by somebody whom either side has blocked. */
const getInbounds = createSelector(
  [({ request }: RootState) => request, ({ localData }: RootState) => localData],
  ({ channel: _, ...shown }, localData) =>
    Object.values(shown)
      .flatMap(({ inbounds = [] }) => inbounds)
      .filter(({ requester_id: id }) => !isAuthorHidden({ localData }, id)),
);

/** Who asks the user into a conversation, the newest first. */
export const getDmRequests = createSelector([getInbounds], (requests) =>
  sameList(
    requests
      .filter(({ request_type: kind }) => kind === 'dm_single' || kind === 'dm_group')
      .sort(newestFirst),
  ),
);

/** Those of them that a member of the league has sent. */
export const getLeagueDmRequests = (state: RootState, leagueId: string) =>
  sameList(
    getDmRequests(state).filter(({ requester_id: id }) =>
      state.league.usersInLeague[leagueId]?.some((member) => member.user_id === id),
    ),
  );

/** The newest `count` requests to the user, the oldest of them first. */
export const getVisibleNotifications = createSelector(
  [
    getInbounds,
    (_: RootState, count: number) => count,
    (_: RootState, _count: number, filter?: RequestFilterList) => filter,
  ],
  (requests, count, filter) => {
    const passed = requests
      .filter((request) => !filter || filter.includes(filterNameOf(request)))
      .sort((one, other) => one.created - other.created);
    return sameList(passed.slice(Math.max(0, passed.length - count)));
  },
);

/** Invitations into squads, the newest first. */
export const getPicksInviteRequests = createSelector(
  [
    (state: RootState) =>
      getVisibleNotifications(state, MOST_SQUAD_INVITATIONS, RequestFilter.SQUAD),
  ],
  (requests) => [...requests].sort(newestFirst),
);
