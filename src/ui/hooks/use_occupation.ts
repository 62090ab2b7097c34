import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useSyncExternalStore } from 'react';
import { Duration } from '@/utils/duration';
import { followOccupations, isWindowTaken, occupy } from '@/utils/occupations';

const GIVEN_UP_AFTER = Duration.minutes(30);

/**
 * While active, nothing fills the window by itself, and no update starts the app anew. With a title, a
 * push, a link or a press beside the page asks before it leads away.
 */
export function useOccupation(isActive: boolean, title?: string, message = ''): void {
  const page = useContext(NavigationContext);
  useEffect(() => {
    if (!isActive) return;
    const question = title ? { title, message } : undefined;
    return occupy({ question, isOnTop: () => page?.isFocused() ?? true });
  }, [isActive, title, message, page]);
}

/**
 * The same for what only a new start forgets, such as a step that led here: what fills the window may
 * come first. Unless `progress` changes, it is given up after a while: a word that was left in a field
 * must not keep an urgent update away for days.
 */
export function useRestartHold(isActive: boolean, progress?: unknown): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever gets on with it has not given up
  useEffect(() => {
    if (!isActive) return;
    const end = occupy({ isWay: true });
    const timer = setTimeout(end, GIVEN_UP_AFTER);
    return () => {
      clearTimeout(timer);
      end();
    };
  }, [isActive, progress]);
}

/** For a form whose "SAVE" has not been pressed yet. Its way back drops the changes without a word. */
export function useUnsavedChanges(isChanged: boolean): void {
  useOccupation(isChanged, 'Leave without saving?', 'Your changes will be lost.');
}

/** For what would fill the window, or come over it, without having been asked for. */
export const useIsWindowTaken = () => useSyncExternalStore(followOccupations, isWindowTaken);
