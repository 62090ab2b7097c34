import { triggerHaptic } from '@/platform/haptics';
import { tellRoom } from '../room';

/** A press on a button that moves a queued player, or takes him off. */
export function changeQueue(
  action: 'moveUp' | 'moveDown' | 'remove',
  draftId: string,
  playerId: string,
): void {
  triggerHaptic('impactLight');
  tellRoom({ type: 'draft_queue', action, draftId, playerId });
}
