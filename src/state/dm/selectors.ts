import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { isLessThan } from '@/utils/ids';
import { indexBy } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import type { Dm, DmUser } from './types';

const NO_DM: Partial<Dm> = {};

const isVisible = ({ hidden_at: hiddenAt, last_message_id: lastId }: Dm) =>
  !hiddenAt || isLessThan(hiddenAt, lastId);

const isUnread = (dm: Partial<Dm>) => isLessThan(dm.last_read_id, dm.last_message_id);

/** An empty record while the conversation is not loaded. */
export const getDmById = ({ dm }: RootState, dmId: string | undefined): Partial<Dm> =>
  dm.dmsMap[dmId ?? ''] ?? NO_DM;

export const getIsDmUnread = (state: RootState, dmId: string) => isUnread(getDmById(state, dmId));

/** The conversations that are not hidden, in the order of the list. */
export const getDms = createSelector(
  [({ dm }: RootState) => dm.dms, ({ dm }: RootState) => dm.dmsMap],
  (ids, records) => sameList(ids.flatMap((id) => records[id] ?? []).filter(isVisible)),
);

export const getDmsSortedByUnread = createSelector([getDms], (dms) => [
  ...dms.filter(isUnread),
  ...dms.filter((dm) => !isUnread(dm)),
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
      const unread = found.filter(isUnread).reverse();
      return sameList(onlyUnread ? unread : [...unread, ...found.filter((dm) => !isUnread(dm))]);
    },
  );

/** Conversations among members of the league alone, the unread ones first. */
export const getLeagueDms = selectByLeague(true);

/** Conversations with somebody from outside the league, the unread ones first. */
export const getOtherLeagueDms = selectByLeague(false);

/** Conversations whose title, or the name of one of whose people, begins with the text. */
export const getDmsBySearch = createSelector(
  [getDms, (_: RootState, text: string | undefined) => text?.toLowerCase()],
  (dms, text) => {
    if (!text) return [];
    const matches = (name: string | null) => name?.toLowerCase().startsWith(text);
    return dms.filter(
      ({ title, recent_users: users = [] }) =>
        users.length > 0 &&
        (matches(title) || users.some((user) => !user.is_bot && matches(user.display_name))),
    );
  },
);

/** Whose names and pictures stand for a conversation in the eyes of that user. */
export const getDmOtherMembers = createSelector(
  [
    (state: RootState, dmId: string) => getDmById(state, dmId).recent_users,
    (_: RootState, _dmId: string, userId: string | undefined) => userId,
  ],
  (users = [], userId): readonly DmUser[] => {
    const others = users.filter((user) => user.user_id !== userId && !user.is_bot);
    return others.length > 0 ? others : users.slice(0, 1);
  },
);

export const getMembersMap = createSelector(
  [({ dm }: RootState, dmId: string) => dm.members[dmId]],
  (members = []) => indexBy(members, (member) => member.user_id),
);
