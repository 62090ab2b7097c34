import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { getDraftedPlayers, getDraftSlots, getIsTeamFull, selectDraft } from '@/state/draft';
import { useCommishPick, useRoom } from '../room';

/** Whom the user means to nominate, or to assign: until the player is gone. */
export function getOwnChoice(
  state: RootState,
  { draftId, slot }: { draftId: string; slot: number },
  isFilling: boolean,
): string {
  const { nominated_player_id, nominating_slot, hovered_player_id } =
    selectDraft(state, draftId)?.metadata ?? {};
  const isNominating = !nominated_player_id && nominating_slot === String(slot);
  if (!isFilling && !isNominating) return '';
  // After a new start only the server remembers whom he means to nominate.
  const remembered = isFilling ? undefined : hovered_player_id;
  const chosenId = state.draft.auctionHoveredPlayerId[draftId] ?? remembered ?? '';
  return chosenId in getDraftedPlayers(state, draftId) ? '' : chosenId;
}

/** Where the auction stands, as the user's team sees it. */
export function useAuction() {
  const room = useRoom();
  const isFilling = !!useCommishPick();
  return useAppSelectorShallowEqual((state) => {
    const { draftId, slot } = room;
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
    // Somebody who only looks on has slot 0, which is nobody's.
    const own = String(slot);
    const ownChoice = getOwnChoice(state, room, isFilling);
    const nameOf = (text: string) =>
      text && (getDraftSlots(state, draftId)[Number(text) - 1]?.userDisplayName || `Team ${text}`);
    return {
      status: draft?.status ?? 'pre_draft',
      isFilling,
      nominatedId,
      shownId: isFilling ? ownChoice : nominatedId || ownChoice || lookedAtId,
      ownChoice,
      isNominating: !nominatedId && nominator === own,
      nominatorName: nameOf(nominator),
      leaderName: nameOf(leader),
      isLeading: leader === own,
      isFull: getIsTeamFull(state, draftId, slot),
      hasPassed: leader !== own && passed.split(',').includes(own),
      highestBid: Number(highest) || 0,
      timerEnd,
    };
  });
}

export type Auction = ReturnType<typeof useAuction>;
