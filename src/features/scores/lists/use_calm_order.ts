import { useEffect, useRef, useState } from 'react';
import { ScoreService } from '@/core/services';
import type { Game } from '@/state/score';
import { useSyncedRef } from '@/ui/hooks';

const getId = ScoreService.Identify.getFullyQualifiedIdFromScore;

type Order = readonly string[];

const readOrder = (games: readonly Game[]): Order => games.map(getId);

const areEqual = (one: Order, other: Order) =>
  one.length === other.length && one.every((id, index) => id === other[index]);

/** New games stand at the end, in their own order. */
function arrange(games: readonly Game[], order: Order): readonly Game[] {
  if (areEqual(readOrder(games), order)) return games;
  const places = new Map(order.map((id, index) => [id, index]));
  const placeOf = (game: Game) => places.get(getId(game)) ?? order.length;
  return [...games].sort((one, other) => placeOf(one) - placeOf(other));
}

/** A press is told after the finger has left. */
const AFTER_PRESS = 300;

/**
 * Games change places when one begins or ends, but never under a finger: it would open another one
 * than it came down on. Gives the games, and what the list must hear.
 */
export function useCalmOrder(games: readonly Game[]) {
  const [order, setOrder] = useState(() => readOrder(games));
  const latestRef = useSyncedRef(games);
  const isTouched = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const accept = () => {
    const next = readOrder(latestRef.current);
    setOrder((held) => (areEqual(held, next) ? held : next));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list may have a new order
  useEffect(() => {
    if (!isTouched.current) accept();
  }, [games]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const release = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      isTouched.current = false;
      accept();
    }, AFTER_PRESS);
  };
  const touches = {
    onTouchStart: () => {
      clearTimeout(timer.current);
      isTouched.current = true;
    },
    onTouchEnd: release,
    onTouchCancel: release,
  };
  return [arrange(games, order), touches] as const;
}
