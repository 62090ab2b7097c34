/*
 * Supplies samples of the hints: two that open on a press, a sequence of three steps, and the card
 * by itself. The steps share the key `picks`, and the start button dispatches a count of 1 under
 * that key to the store.
 */
import { useAppDispatch } from '@/core/store';
import { setTooltipCounter } from '@/state/native_popup';
import { OutlineButton } from '../buttons';
import { Icon } from '../icons';
import { Row } from '../layout';
import { LONG_TEXT, noAction, SampleRow, type Samples } from '../samples';
import { SequentialTabTooltip, Tooltip, TooltipCard } from '.';

const words = { tooltipTitle: 'Invitations', tooltipText: LONG_TEXT };
/**
 * Serves both as the sequence told to each tooltip and as the list that draws them, so a step's
 * number is bound to occur in its sequence.
 */
const STEPS = [1, 2, 3];

/**
 * Keeps no state of its own and works through the store's dispatch, so it has to be drawn inside
 * the store's provider.
 */
function Sequence() {
  const dispatch = useAppDispatch();
  return (
    <>
      <Row style={{ justifyContent: 'space-between' }}>
        {STEPS.map((step) => (
          <SequentialTabTooltip
            key={step}
            tooltipKey="picks"
            tooltipSequence={STEPS}
            tooltipSequenceNumber={step}
            tooltipText={LONG_TEXT}
            tooltipTitle={`Step ${step}`}
          >
            <Icon name="star" size={32} />
          </SequentialTabTooltip>
        ))}
      </Row>
      <OutlineButton onPress={() => dispatch(setTooltipCounter('picks', 1))} text="START" />
    </>
  );
}

/**
 * The card is given step 3, the last of `STEPS`, so it shows the end of a sequence.
 */
export const samples: Samples = {
  'On a press': () => (
    <SampleRow>
      <Tooltip accessibilityLabel="Pop-over" {...words}>
        <Icon name="help-circle" />
      </Tooltip>
      <Tooltip accessibilityLabel="Box" {...words} height={120} useModalTooltipWrapper width={260}>
        <Icon name="information-circle" />
      </Tooltip>
    </SampleRow>
  ),
  'One after the other': Sequence,
  'The card': () => (
    <TooltipCard
      {...words}
      onPressClose={noAction}
      tooltipSequence={STEPS}
      tooltipSequenceNumber={3}
    />
  ),
};
