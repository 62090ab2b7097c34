import { SwipeModal } from '@/ui/sheets';
import { ScoreBreakdown, type ScoreBreakdownProps } from './score_breakdown';

export const ScoreBreakdownModalContent = ScoreBreakdown;

/** The breakdown as a sheet that a screen keeps in its own state. */
export function ScoreBreakdownModal({
  visible,
  ...props
}: ScoreBreakdownProps & { visible: boolean }) {
  return (
    <SwipeModal
      hasGrip={false}
      isBottomAlign
      isFluidHeight
      label="Score breakdown"
      onClose={props.onClose}
      visible={visible}
    >
      <ScoreBreakdown {...props} />
    </SwipeModal>
  );
}
