import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import {
  getDisplayDataFromRosterSlot,
  getDraftSize,
  getSlotNumberFromPick,
  getUserNextPick,
} from '@/rules/draft';
import {
  getCurrentDraftingSlotData,
  getDraftboardData,
  getIsTeamFull,
  getUserIdMapBySlot,
  selectDraft,
} from '@/state/draft';
import { useRoom } from '../room';

/** Whoever makes the pick; in an auction whoever holds the highest offer, or nominates. */
export function useOnTheClock() {
  const { draftId, leagueId, type } = useRoom();
  return useAppSelectorShallowEqual((state) => {
    const draft = selectDraft(state, draftId);
    if (type === 'auction') {
      const { offering_slot, nominating_slot } = draft?.metadata ?? {};
      const slot = Number(offering_slot || nominating_slot || 1);
      const userId = getUserIdMapBySlot(state, draftId)[slot];
      return getDisplayDataFromRosterSlot(slot - 1, { userId }, draft);
    }
    const { settings, currentPickNumber = 0 } = draft ?? {};
    const { teams } = getDraftSize(draft);
    const slot = getSlotNumberFromPick(currentPickNumber, teams, type, settings);
    const holder = getCurrentDraftingSlotData(state, draftId, leagueId);
    return {
      displayName: holder.user_display_name ?? holder.display_name ?? `Team ${slot}`,
      avatar: holder.user_avatar ?? undefined,
    };
  });
}

/** How many others come before the user; nothing when no pick or nomination is to come. */
export function useTurnsUntilOwn(): number | undefined {
  const { draftId, leagueId, ownerId, slot, type } = useRoom();
  return useAppSelector((state) => {
    const draft = selectDraft(state, draftId);
    if (!draft || !slot) return undefined;
    if (type === 'auction') {
      if (getIsTeamFull(state, draftId, slot)) return undefined;
      // While the others bid for whom he has nominated, his next turn is a whole round away.
      const afterSale = draft.metadata?.nominated_player_id ? getDraftSize(draft).teams : 0;
      return getUserNextPick(0, slot, draft) || afterSale;
    }
    const { userUpcomingPicks } = getDraftboardData(state, draftId, leagueId, ownerId);
    const turns = userUpcomingPicks.findIndex(Boolean);
    return turns < 0 ? undefined : turns;
  });
}
