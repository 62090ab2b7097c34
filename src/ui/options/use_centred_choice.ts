import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** How a row lies for which `useCentredChoice` reckons. */
export const CENTRED_ROW = { gap: 8, paddingHorizontal: 12 };

/**
 * For a row of choices that scrolls sideways: whichever is chosen, by whatever way, comes to its middle.
 * `choices` are all that stand there, in their order.
 */
export function useCentredChoice(choices: readonly string[], chosen = '') {
  const row = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  // Their places would be out of date: browsers tell only of views that take another size.
  const widths = useRef(new Map<string, number>());

  const centre = () => {
    const index = choices.indexOf(chosen);
    const sizes = choices.slice(0, index + 1).map((choice) => widths.current.get(choice));
    if (index < 0 || !rowWidth.current || sizes.includes(undefined)) return;
    const end = sizes.reduce<number>((sum, width = 0) => sum + width + CENTRED_ROW.gap, 0);
    const middle = CENTRED_ROW.paddingHorizontal + end - CENTRED_ROW.gap - (sizes[index] ?? 0) / 2;
    row.current?.scrollTo({ x: Math.max(middle - rowWidth.current / 2, 0) });
  };
  const onChosen = useEffectEvent(centre);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice is brought to the middle
  useEffect(() => onChosen(), [chosen]);

  return {
    row,
    onRowLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      rowWidth.current = nativeEvent.layout.width;
      centre();
    },
    /** The chosen one may take another width, and with it those before it. */
    onChoiceLayout: (choice: string, { nativeEvent }: LayoutChangeEvent) => {
      widths.current.set(choice, nativeEvent.layout.width);
      centre();
    },
  };
}
