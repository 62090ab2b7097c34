import { useIsFocused } from '@react-navigation/native';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import type { Animated } from 'react-native';
import { useAppState } from '@/ui/hooks';

const Sight = createContext(true);

interface SightProps {
  /** How far the page has scrolled, and from where on the drawing is out of sight. */
  offset: Animated.Value;
  end: number;
  children: ReactNode;
}

/** Tells a drawing whether anybody can see it, so that nothing moves for nobody. */
export function CastSight({ offset, end, children }: SightProps) {
  const [isAway, setIsAway] = useState(false);
  const isFocused = useIsFocused();
  const isActive = useAppState() !== 'background';
  useEffect(() => {
    const id = offset.addListener(({ value }) => setIsAway(value >= end));
    return () => offset.removeListener(id);
  }, [end, offset]);
  return <Sight value={!isAway && isFocused && isActive}>{children}</Sight>;
}

const useIsInSight = () => use(Sight);

/** Whether a drawing moves: only while somebody sees it, and never again once he has looked away. */
export function useIsMoving(isNew = true): boolean {
  const isInSight = useIsInSight();
  const [isMoving, setIsMoving] = useState(isNew && isInSight);
  if (isMoving && !isInSight) setIsMoving(false);
  return isMoving && isInSight;
}
