import { DrawerStatusContext } from '@react-navigation/drawer';
import { use, useEffect, useId, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setTooltipCounter, type TabWithTooltips } from '@/state/native_popup';
import { LayerOwner, useIsCovered } from '../sheets';
import { useIsScreenAndTabFocused } from '../tabs/tab_context';
import { getStepAfter } from './sequence_numbers';
import { Tooltip, type TooltipProps } from './tooltip';

export interface SequentialTabTooltipProps extends TooltipProps {
  /** The area whose counter says which hint is due. */
  tooltipKey: TabWithTooltips;
  tooltipSequenceNumber: number;
  /** The steps that are shown together; the close button skips the rest of them. */
  tooltipSequence?: readonly number[];
  /** The hint's body was pressed. */
  onPress?: () => void;
  /** A press on the anchor opens it at any time. */
  allowForceOpen?: boolean;
  delay?: number;
}

/**
 * A first-use hint: it shows itself once, when its turn has come and nothing lies over its anchor, and
 * then makes the next one due.
 */
export function SequentialTabTooltip({
  tooltipKey,
  onPress,
  allowForceOpen = false,
  delay = 250,
  ...tooltip
}: SequentialTabTooltipProps) {
  const { tooltipSequenceNumber: step, tooltipSequence } = tooltip;
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(
    ({ nativePopup }) => (nativePopup.tabTooltipCounter[tooltipKey] ?? 0) === step,
  );
  const isDrawerOpen = use(DrawerStatusContext) === 'open';
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  const [isShown, setIsShown] = useState(false);
  const id = useId();
  const isCovered = useIsCovered(isShown ? id : undefined);
  const isInFront = isScreenAndTabFocused && !isDrawerOpen && !isCovered;

  useEffect(() => {
    const timer = isDue && isInFront ? setTimeout(() => setIsShown(true), delay) : undefined;
    return () => {
      clearTimeout(timer);
      setIsShown(false);
    };
  }, [isDue, isInFront, delay]);

  // A hint that was opened out of turn must neither bring back others nor skip them.
  const finishThrough = (lastStep: number) => {
    if (isDue) dispatch(setTooltipCounter(tooltipKey, getStepAfter(tooltipKey, lastStep)));
    setIsShown(false);
  };
  const dismiss = () => finishThrough(step);

  return (
    <LayerOwner value={id}>
      <Tooltip
        {...tooltip}
        menuProps={{
          ...tooltip.menuProps,
          opened: isShown && isInFront,
          onOpen: () => setIsShown(true),
          onClose: dismiss,
        }}
        onPressClose={() => finishThrough(tooltipSequence?.at(-1) ?? step)}
        onPressContent={() => {
          onPress?.();
          dismiss();
        }}
        opensOnPress={allowForceOpen}
        preferredPlacement="bottom"
      />
    </LayerOwner>
  );
}
