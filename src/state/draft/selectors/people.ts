import { createSelector } from 'reselect';
import { appStore, type RootState } from '@/core/store';
import {
  type DraftUser,
  getCurrentDraftingSlotDataHelper,
  getDisplayDataFromRosterSlot,
  getDraftPicksTradedMap,
  invertDraftOrder,
  orderRostersBySlot,
  type PickHolder,
} from '@/rules/draft';
import type { Roster } from '@/state/league';
import { generateMap } from '@/utils/lists';
import {
  draftField,
  getDraftPickTrades,
  type InLeague,
  NONE,
  type OfDraft,
  selectDraft,
  selectRosters,
  selectSeating,
} from './inputs';

export const selectOwnDraftUser = ({ auth: { user } }: RootState): DraftUser | undefined =>
  user
    ? { user_id: user.user_id, user_display_name: user.display_name, user_avatar: user.avatar }
    : undefined;

export const getUserIdMapBySlot = createSelector([draftField('draft_order')], invertDraftOrder);

export const getUsersInDraftMap = createSelector([draftField('usersInDraft')], (users) =>
  generateMap(users, 'user_id'),
);

/** By slot index. One without a `userId` is open. */
export const getDraftSlots = createSelector(
  [draftField('settings'), getUserIdMapBySlot, getUsersInDraftMap],
  (settings, userIds, users) =>
    Array.from({ length: settings?.teams ?? 0 }, (_, index) => {
      const userId = userIds[index + 1];
      return { userId, userDisplayName: users[userId ?? '']?.user_display_name ?? undefined };
    }),
);

type OfUser = [...OfDraft, userId: string | undefined];

export const getIsUserJoinedDraft = (...[state, draftId, userId = '']: OfUser) =>
  userId in getUsersInDraftMap(state, draftId);

export const getIsCommish = (...[state, draftId, userId = '']: OfUser) =>
  selectDraft(state, draftId)?.creators?.includes(userId) ?? false;

type AsCommish = [...OfDraft, isCommish: boolean];

const isWithoutLeague = (...ofDraft: OfDraft) => {
  const draft = selectDraft(...ofDraft);
  return draft !== undefined && !draft.league_id;
};

/** A league's draft comes and goes with its league. Of any other, guests leave; its host deletes. */
export const getCanLeaveDraft = (...[state, draftId, isCommish]: AsCommish) =>
  !isCommish &&
  isWithoutLeague(state, draftId) &&
  getIsUserJoinedDraft(state, draftId, state.auth.user?.user_id);

export const getCanDeleteDraft = (...[state, draftId, isCommish]: AsCommish) =>
  isCommish && isWithoutLeague(state, draftId);

/**
 * The league's rosters by slot index, each owned by whoever holds that slot; none while a league's
 * draft has no order. In a league's mock draft slot n stands for roster n.
 */
export const getRosterListByDraftOrder = createSelector(
  [
    selectSeating,
    selectRosters,
    (...[, , , isLeagueMock]: [...InLeague, isLeagueMock?: boolean]) => Boolean(isLeagueMock),
  ],
  (seating, rosters, isLeagueMock): readonly Roster[] => {
    const { draft_order: order } = seating;
    if (!order && !isLeagueMock) return NONE;
    const userIds = invertDraftOrder(order);
    return orderRostersBySlot(isLeagueMock ? undefined : seating, rosters).map((roster, index) => {
      const owner_id = userIds[index + 1] ?? null;
      return roster.owner_id === owner_id ? roster : { ...roster, owner_id };
    });
  },
);

/** Who is on the clock, traded picks considered; an empty record when nobody is. */
export function getCurrentDraftingSlotData(...[state, draftId, leagueId]: InLeague): PickHolder {
  const draft = selectDraft(state, draftId);
  const rosters = state.league.rostersInLeagueMap[leagueId ?? ''] ?? {};
  const trades = getDraftPickTrades(state, draftId, leagueId);
  return getCurrentDraftingSlotDataHelper(
    draft,
    getUserIdMapBySlot(state, draftId),
    getUsersInDraftMap(state, draftId),
    draft && getDraftPicksTradedMap(state, draft, rosters, trades),
  );
}

/** For callers outside of a view's selectors: it reads the store itself. */
export function getDisplayDataFromDraftId(
  slotIndex: number,
  draftId: string,
  leagueId?: string | null,
) {
  const state = appStore.getState();
  const slot = getDraftSlots(state, draftId)[slotIndex];
  const shown = getDisplayDataFromRosterSlot(slotIndex, slot, selectDraft(state, draftId));
  const member = state.league.usersInLeagueMap[leagueId ?? '']?.[slot?.userId ?? ''];
  return { ...shown, avatar: member?.metadata?.avatar || shown.avatar };
}
