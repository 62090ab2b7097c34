import { useDeferredValue } from 'react';

/**
 * False in a view's first drawing, and true right after it. The effects of a screen that a press
 * opens run before anything is painted: those that only refresh what is held wait for this.
 */
export const useHasShown = (): boolean => useDeferredValue(true, false);
