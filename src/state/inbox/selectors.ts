import { createSelector } from 'reselect';
import { defaultWithEmptyObject, type RootState } from '@/core/store';
import type { ParentType } from '@/state/comment';
import type { ById } from '@/utils/records';

/** The server leaves out what somebody blocked has written; what is held may be older than the block. */
export const getVisibleMentions = createSelector(
  ({ inbox }: Pick<RootState, 'inbox'>) => inbox.mentions,
  ({ localData }: Pick<RootState, 'localData'>) => localData.blockedUserIds,
  (mentions, blocked) =>
    mentions.some(({ metadata }) => blocked[metadata.author_id])
      ? mentions.filter(({ metadata }) => !blocked[metadata.author_id])
      : mentions,
);

/** By the server's count: of the unread ones, only a page is held. */
export const getUnreadMentionCount = ({ auth }: Pick<RootState, 'auth'>) =>
  auth.user?.notifications?.unread_mentions ?? 0;

/** In the order in which a parent of unknown kind is looked for. */
const PARENTS = {
  league: (state: RootState) => state.league.leaguesMap,
  dm: (state: RootState) => state.dm.dmsMap,
  topic: (state: RootState) => state.topic.topicsMap,
  draft: (state: RootState) => state.draft.draftsMap,
};

type ParentOf<Type extends ParentType> = ReturnType<(typeof PARENTS)[Type]>[string];

/** Any of the four kinds of parent; empty while the record is not loaded. */
export type ChatParentData = Partial<ParentOf<ParentType>> & { last_read_id?: string | null };

const parentIn =
  <Parent extends object>(getMap: (state: RootState) => ById<Parent>) =>
  (state: RootState, parentId: string) =>
    defaultWithEmptyObject<Partial<Parent>>(getMap(state)[parentId]);

export const getLeagueParentData = parentIn(PARENTS.league);
export const getDmParentData = parentIn(PARENTS.dm);
export const getTopicParentData = parentIn(PARENTS.topic);
export const getDraftParentData = parentIn(PARENTS.draft);

export const getDefaultParentData = (state: RootState, parentId: string) =>
  defaultWithEmptyObject<ChatParentData>(
    Object.values(PARENTS)
      .map((getMap) => getMap(state)[parentId])
      .find(Boolean),
  );

export const getParentDataForChat = (
  state: RootState,
  parentType: ParentType | null | undefined,
  parentId: string,
) =>
  parentType
    ? defaultWithEmptyObject<ChatParentData>(PARENTS[parentType](state)[parentId])
    : getDefaultParentData(state, parentId);

export function getSelectedInboxParentData(state: RootState) {
  const { parentType, parentId } = state.inbox.selected;
  return parentType && parentId ? PARENTS[parentType](state)[parentId] : undefined;
}
