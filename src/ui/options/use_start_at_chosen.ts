import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const ROOM_BEFORE_CHOSEN = 48;

/**
 * For a row of choices that scrolls sideways, so that it starts at the chosen one, whose view hears
 * of its place by `reveal`. From then on the row stays where the user leaves it.
 */
export function useStartAtChosen() {
  const row = useRef<ScrollView>(null);
  const started = useRef<ScrollView>(null);
  const reveal = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (started.current === row.current) return;
    started.current = row.current;
    row.current?.scrollTo({ x: layout.x - ROOM_BEFORE_CHOSEN, animated: false });
  };
  return { row, reveal };
}
