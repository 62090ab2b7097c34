import { useRef } from 'react';
import { useAppDispatch } from '@/core/store';
import { reloadAccount, verifyContactInfoUpdate } from '@/state/auth';

/**
 * Links the address that a code was sent to. Resolves to why it couldn't, or to nothing. A code
 * counts once: after a lost answer the same one is refused, though the address is linked.
 */
export function useContactCode() {
  const dispatch = useAppDispatch();
  const isLost = useRef(false);

  async function isLinkedAlready(): Promise<boolean> {
    if (!isLost.current) return false;
    const { errors, user } = await dispatch(reloadAccount());
    return !errors && !user?.verification;
  }

  return async (code: string): Promise<string | undefined> => {
    const outcome = await dispatch(verifyContactInfoUpdate(code));
    if (outcome.isLost) isLost.current = true;
    if (!outcome.errors || (await isLinkedAlready())) return undefined;
    return outcome.errors[0] ?? 'Error validating your code';
  };
}
