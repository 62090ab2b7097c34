import { useAppNavigation } from '@/navigation';
import { useCloseWithSheets } from '@/ui/hooks';
import { OverlayModal, SwipeModal } from '@/ui/sheets';
import { leaveScreen } from '@/utils/leave_screen';
import { PicksPlayerProjection, type PlayerProjectionParams } from './picks_player_projection';

const LABEL = 'Play a line';

/** A player's lines over the screen from which they were opened. */
export function PicksPlayerProjectionModal(params: PlayerProjectionParams) {
  const navigation = useAppNavigation();
  const close = () => leaveScreen(navigation);
  return (
    <OverlayModal label={LABEL}>
      <PicksPlayerProjection {...params} onClose={close} />
    </OverlayModal>
  );
}

interface MultipleModalProps extends PlayerProjectionParams {
  visible: boolean;
  onClose: () => void;
}

/** The same above a sheet, kept in the state of a view. */
export function PicksPlayerProjectionMultipleModal({
  visible,
  onClose,
  ...params
}: MultipleModalProps) {
  useCloseWithSheets(onClose);
  return (
    <SwipeModal
      hasGrip={false}
      isBottomAlign
      isFluidHeight
      label={LABEL}
      onClose={onClose}
      visible={visible}
    >
      <PicksPlayerProjection {...params} onClose={onClose} />
    </SwipeModal>
  );
}
