import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { isLessThan } from '@/utils/ids';
import { indexBy } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import { isDmFoundBy, isDmUnread, pickShownUsers } from './facts';
import type { Dm } from './types';

const NO_DM: Partial<Dm> = {};

const isVisible = ({ hidden_at: hiddenAt, last_message_id: lastId }: Dm) =>
  !hiddenAt || isLessThan(hiddenAt, lastId);

/** An empty record while the conversation is not loaded. */
export const getDmById = ({ dm }: RootState, dmId: string | undefined): Partial<Dm> =>
  dm.dmsMap[dmId ?? ''] ?? NO_DM;

export const getIsDmUnread = (state: RootState, dmId: string) => isDmUnread(getDmById(state, dmId));

/** The conversations that are not hidden, in the order of the list. */
export const getDms = createSelector(
  [({ dm }: RootState) => dm.dms, ({ dm }: RootState) => dm.dmsMap],
  (ids, records) => sameList(ids.flatMap((id) => records[id] ?? []).filter(isVisible)),
);

export const getDmsSortedByUnread = createSelector([getDms], (dms) => [
  ...dms.filter(isDmUnread),
  ...dms.filter((dm) => !isDmUnread(dm)),
]);

export const getDisplayDmIds = createSelector(
  [(state: RootState, count?: number) => sameList(getDms(state).slice(0, count))],
  (dms) => dms.map((dm) => dm.dm_id),
);

const selectByLeague = (isWithin: boolean) =>
  createSelector(
    [
      getDms,
      ({ league }: RootState, leagueId: string) => league.usersInLeague[leagueId],
      (_: RootState, _leagueId: string, onlyUnread?: boolean) => onlyUnread,
    ],
    (dms, members, onlyUnread) => {
      const memberIds = new Set(members?.map((member) => member.user_id));
      const found = dms.filter(
        ({ recent_users: users = [] }) =>
          users.every((user) => memberIds.has(user.user_id)) === isWithin,
      );
      const unread = found.filter(isDmUnread).reverse();
      return sameList(onlyUnread ? unread : [...unread, ...found.filter((dm) => !isDmUnread(dm))]);
    },
  );

/** Conversations among members of the league alone, the unread ones first. */
export const getLeagueDms = selectByLeague(true);

/** Conversations with somebody from outside the league, the unread ones first. */
export const getOtherLeagueDms = selectByLeague(false);

/** Conversations whose title, or the name of one of whose people, begins with the text. */
export const getDmsBySearch = createSelector(
  [getDms, (_: RootState, text: string | undefined) => text],
  (dms, text) => (text ? dms.filter((dm) => dm.recent_users?.length && isDmFoundBy(dm, text)) : []),
);

/** Whose names and pictures stand for a conversation in the eyes of that user. */
export const getDmOtherMembers = createSelector(
  [
    (state: RootState, dmId: string) => getDmById(state, dmId).recent_users,
    (_: RootState, _dmId: string, userId: string | undefined) => userId,
  ],
  pickShownUsers,
);

export const getMembersMap = createSelector(
  [({ dm }: RootState, dmId: string) => dm.members[dmId]],
  (members = []) => indexBy(members, (member) => member.user_id),
);
