import { useAppSelectorShallowEqual } from '@/core/store';
import { USUAL_NOMINATION_TIMER } from '@/rules/draft';
import { selectDraft } from '@/state/draft';
import { useRoom } from '../room';

/** What the pick clock goes by, and with how many seconds it begins. */
export function useClock() {
  const { draftId, type } = useRoom();
  return useAppSelectorShallowEqual((state) => {
    const draft = selectDraft(state, draftId);
    const { pick_timer: pickTimer = 0, nomination_timer: toNominate = USUAL_NOMINATION_TIMER } =
      draft?.settings ?? {};
    const isAuction = type === 'auction';
    const isNominating = isAuction && !draft?.metadata?.nominated_player_id;
    const offerTimerEnd = isAuction && (draft?.metadata?.timer_end_at ?? '');
    return {
      pickTimer,
      lastPickTime: draft?.last_picked,
      offerTimerEnd,
      status: draft?.status ?? 'pre_draft',
      total: isNominating ? toNominate : pickTimer,
      hasLimit: isAuction ? Boolean(offerTimerEnd) : pickTimer > 0,
    };
  });
}
