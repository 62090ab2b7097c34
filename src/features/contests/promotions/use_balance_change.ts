import { useEffect, useEffectEvent, useRef } from 'react';
import { useWalletBalance } from '@/state/wallet';

/** Tells when the user's money has become more or less, which loading it for the first time is not. */
export function useBalanceChange(onChange: () => void): void {
  const balance = useWalletBalance();
  const before = useRef(balance);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    const hasChanged = before.current !== undefined && before.current !== balance;
    before.current = balance;
    if (hasChanged) tell();
  }, [balance]);
}
