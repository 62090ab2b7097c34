import { useEffect, useId } from 'react';
import { keepAwake } from '@/platform/awake';
import { useAppState } from './use_app_state';

/** While active, the screen doesn't go dark by itself. */
export function useAwake(isActive: boolean): void {
  const id = useId();
  // A browser's hold ends when its page is hidden.
  const isHeld = useAppState() === 'active' && isActive;
  useEffect(() => {
    if (isHeld) return keepAwake(id);
  }, [id, isHeld]);
}
