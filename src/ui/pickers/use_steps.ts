import { useRef, useState } from 'react';
import type { AccessibilityActionEvent } from 'react-native';
import { clamp, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { triggerHaptic } from '@/platform/haptics';
import type { SnapViewHandle } from '../drag';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import { useSyncedRef } from '../hooks/use_synced_ref';

interface Steps {
  count: number;
  /** From one step's offset to the next. */
  distance: number;
  index: number;
  onChange: (index: number) => void;
  /** What a screen reader calls the control, and its value. */
  label: string;
  valueText: string;
}

const movesByInput: Record<string, number> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/**
 * What a wheel and a slider's marker share: evenly spaced steps, told while they are dragged past,
 * and also taken by the arrow keys and a screen reader. `motion` goes on a `SnapView`, `control` on
 * the view that takes the focus.
 */
export function useSteps({ count, distance, index, ...steps }: Steps) {
  const view = useRef<SnapViewHandle>(null);
  const offset = useSharedValue(index * distance);
  // Steps that it passes on its way to the owner's index are nobody's choice.
  const isDragged = useSharedValue(false);
  const [passed, setPassed] = useState(index);
  const onChangeRef = useSyncedRef(steps.onChange);

  const pass = (step: number) => {
    setPassed(step);
    triggerHaptic('selection');
    onChangeRef.current(step);
  };
  useAnimatedReaction(
    () => (isDragged.get() ? clamp(Math.round(offset.get() / distance), 0, count - 1) : -1),
    (step, before) => {
      if (step >= 0 && step !== before) scheduleOnRN(pass, step);
    },
  );
  useDidUpdateEffect(() => {
    if (index === passed) return;
    isDragged.set(false);
    setPassed(index);
    view.current?.snapTo(index);
  }, [index]);

  const move = (input: string) => {
    const step = index + (movesByInput[input] ?? 0);
    if (step !== index && step >= 0 && step < count) steps.onChange(step);
  };

  return {
    motion: {
      ref: view,
      offset,
      initialIndex: index,
      points: Array.from({ length: count }, (_, step) => ({ offset: step * distance })),
      onDragStart: () => isDragged.set(true),
      onRest: (_point: unknown, step: number) => {
        // On its way to the owner's index it may rest after a newer one has come.
        if (!isDragged.get()) return;
        isDragged.set(false);
        if (step !== passed) pass(step);
      },
    },
    control: {
      accessible: true,
      role: 'slider',
      tabIndex: 0,
      'aria-label': steps.label,
      'aria-valuemin': 0,
      'aria-valuemax': count - 1,
      'aria-valuenow': index,
      'aria-valuetext': steps.valueText,
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: (event: AccessibilityActionEvent) =>
        move(event.nativeEvent.actionName),
      onKeyDown: (event: { nativeEvent: { key: string } }) => move(event.nativeEvent.key),
    } as const,
  };
}
