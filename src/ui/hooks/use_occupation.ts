import { useEffect, useSyncExternalStore } from 'react';
import { followOccupations, isWindowTaken, occupy } from '@/utils/occupations';

/**
 * While active, nothing fills the window by itself, and no update starts the app anew. With a title, a
 * push, a link or a press beside the page asks before it leads away.
 */
export function useOccupation(isActive: boolean, title?: string, message = ''): void {
  useEffect(() => {
    if (isActive) return occupy({ question: title ? { title, message } : undefined });
  }, [isActive, title, message]);
}

/**
 * The same for what only a new start forgets, such as a step that led here: what fills the window may
 * come first.
 */
export function useRestartHold(isActive: boolean): void {
  useEffect(() => {
    if (isActive) return occupy({ isWay: true });
  }, [isActive]);
}

/** For a form whose "SAVE" has not been pressed yet. Its way back drops the changes without a word. */
export function useUnsavedChanges(isChanged: boolean): void {
  useOccupation(isChanged, 'Leave without saving?', 'Your changes will be lost.');
}

/** For what would fill the window, or come over it, without having been asked for. */
export const useIsWindowTaken = () => useSyncExternalStore(followOccupations, isWindowTaken);
