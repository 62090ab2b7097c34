import { useTimeout } from '../hooks/use_timeout';
import { useIsCovered } from './layers';

/**
 * Opens something that nobody has asked for, such as a welcome, once no sheet, menu or hint has lain
 * over the caller for so many milliseconds; never without a delay. So one comes after the other, and
 * none over what the user has just opened.
 */
export function useSelfOpening(open: () => void, delay?: number | null): void {
  useTimeout(open, useIsCovered() ? null : delay);
}
