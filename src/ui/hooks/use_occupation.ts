import { useEffect } from 'react';
import { occupy } from '@/utils/occupations';

/** While active, no update starts the app anew. With a title, a push or a link asks before it leads away. */
export function useOccupation(isActive: boolean, title?: string, message = ''): void {
  useEffect(() => {
    if (isActive) return occupy({ question: title ? { title, message } : undefined });
  }, [isActive, title, message]);
}
