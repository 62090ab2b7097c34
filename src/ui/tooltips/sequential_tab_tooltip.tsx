import { DrawerStatusContext } from '@react-navigation/drawer';
import { use, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setTooltipCounter, type TabWithTooltips } from '@/state/native_popup';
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

/** A first-use hint: it shows itself once, when its turn has come, and then makes the next one due. */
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
  const isInFront = useIsScreenAndTabFocused().isScreenAndTabFocused && !isDrawerOpen;
  const [isShown, setIsShown] = useState(false);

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
  );
}
