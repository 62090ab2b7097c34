/*
 * Shows the bid editor for one claim in an overlay and hands it a close function that leaves this
 * screen, on dismissal as well as after a saved bid.
 */
import { useAppNavigation } from '@/navigation';
import type { Transaction } from '@/state/league';
import { OverlayModal } from '@/ui/sheets';
import { leaveScreen } from '@/utils/leave_screen';
import { WaiverBidEditor } from './waiver_bid_editor';

export function EditFaabOverlayModal({ transaction }: { transaction: Transaction }) {
  const navigation = useAppNavigation();
  const close = () => leaveScreen(navigation);
  return (
    <OverlayModal indicator="arrow" label="Edit FAAB">
      <WaiverBidEditor onClose={close} transaction={transaction} />
    </OverlayModal>
  );
}
