import { useAppSelectorShallowEqual } from '@/core/store';
import { getAuctionBudget } from '@/rules/draft';
import { getAuctionTally, selectDraft } from '@/state/draft';
import { useRoom } from '../room';

/** What a team may still offer for one player, and what it has left. */
export function useSlotBudget(slot: number) {
  const { draftId } = useRoom();
  return useAppSelectorShallowEqual((state) => {
    const { spent, bought } = getAuctionTally(state, draftId);
    return getAuctionBudget(selectDraft(state, draftId)?.settings, slot, spent[slot], bought[slot]);
  });
}
