import { useAppNavigation } from '@/navigation';
import type { Transaction } from '@/state/league';
import { OverlayModal } from '@/ui/sheets';
import { WaiverBidEditor } from './waiver_bid_editor';

export function EditFaabOverlayModal({ transaction }: { transaction: Transaction }) {
  const navigation = useAppNavigation();
  // The panel may have been pulled away while its bid was on the way.
  const close = () => navigation.isFocused() && navigation.goBack();
  return (
    <OverlayModal indicator="arrow" label="Edit FAAB">
      <WaiverBidEditor onClose={close} transaction={transaction} />
    </OverlayModal>
  );
}
