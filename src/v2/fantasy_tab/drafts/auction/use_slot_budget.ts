import { useAppSelectorShallowEqual } from '@/core/store';
import { getAuctionBudget, tallyAuction } from '@/rules/draft';
import { selectDraft } from '@/state/draft';
import { useRoom } from '../room';

/** What a team may still offer for one player, and what it has left. */
export function useSlotBudget(slot: number) {
  const { draftId } = useRoom();
  return useAppSelectorShallowEqual((state) => {
    const { settings, draftPicks = [] } = selectDraft(state, draftId) ?? {};
    const own = draftPicks.filter((pick) => Number(pick?.metadata?.slot) === slot);
    const { spent, bought } = tallyAuction(own);
    return getAuctionBudget(settings, slot, spent[slot], bought[slot]);
  });
}
