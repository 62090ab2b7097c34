import { createContext, type RefObject } from 'react';
import { Animated } from 'react-native';

/** The position of the bottom bar, shared by all screens of one tab navigator. */
export interface BarAnimation {
  /** 0 = fully shown, 1 = moved down by its whole height. */
  animation: Animated.Value;
  /** Where it is, or is going: the value itself tells only those who were listening. */
  isAwayRef: RefObject<boolean>;
  /** While true, scrolling does not move the bar. */
  animationBlockRef: RefObject<boolean>;
  /** While "hide", only force shows the bar. */
  animationScreenLockRef: RefObject<'hide' | undefined>;
}

export function createBarAnimation(): BarAnimation {
  return {
    animation: new Animated.Value(0),
    isAwayRef: { current: false },
    animationBlockRef: { current: false },
    animationScreenLockRef: { current: undefined },
  };
}

export const BottomTabBarAnimatedValueContext = createContext<BarAnimation | undefined>(undefined);

export const checkIsBarAway = ({ isAwayRef }: BarAnimation) => isAwayRef.current;

export function markBarAway({ isAwayRef }: BarAnimation, isAway: boolean): void {
  isAwayRef.current = isAway;
}

export function lockBarAnimation(
  { animationScreenLockRef }: BarAnimation,
  isLocked: boolean,
): void {
  animationScreenLockRef.current = isLocked ? 'hide' : undefined;
}

/** How long a tab press keeps the bar in place while the other tab's list settles. */
const BLOCK_DURATION = 1000;

export function blockBarAnimation({ animationBlockRef }: BarAnimation): void {
  animationBlockRef.current = true;
  setTimeout(() => {
    animationBlockRef.current = false;
  }, BLOCK_DURATION);
}
