import { useAppSelectorShallowEqual } from '@/core/store';
import { getDraftedPlayers, getDraftSlots, selectDraft } from '@/state/draft';
import { useCommishPick, useRoom } from '../room';

/** Where the auction stands, as the user's team sees it. */
export function useAuction() {
  const { draftId, slot } = useRoom();
  const isFilling = !!useCommishPick();
  return useAppSelectorShallowEqual((state) => {
    const draft = selectDraft(state, draftId);
    const {
      nominated_player_id: nominatedId = '',
      hovered_player_id: lookedAtId = '',
      nominating_slot: nominator = '',
      offering_slot: leader = '',
      highest_offer: highest = '',
      passed_slots: passed = '',
      timer_end_at: timerEnd = '',
    } = draft?.metadata ?? {};
    // Somebody who only looks on has no slot, and slots are texts.
    const own = slot > 0 ? String(slot) : 'none';
    const isNominating = !nominatedId && nominator === own;
    const chosenId = state.draft.auctionHoveredPlayerId[draftId] ?? '';
    // His own choice counts only while he may nominate, and until the player is gone.
    const isChosen =
      (isFilling || isNominating) && !(chosenId in getDraftedPlayers(state, draftId));
    const ownChoice = isChosen ? chosenId : '';
    const nameOf = (text: string) =>
      text && (getDraftSlots(state, draftId)[Number(text) - 1]?.userDisplayName || `Team ${text}`);
    return {
      status: draft?.status ?? 'pre_draft',
      isFilling,
      nominatedId,
      shownId: isFilling ? ownChoice : nominatedId || ownChoice || lookedAtId,
      ownChoice,
      isNominating,
      nominatorName: nameOf(nominator),
      leaderName: nameOf(leader),
      isLeading: leader === own,
      hasPassed: leader !== own && passed.split(',').includes(own),
      highestBid: Number(highest) || 0,
      timerEnd,
    };
  });
}

export type Auction = ReturnType<typeof useAuction>;
