import { useEffect } from 'react';
import { logException } from '@/core/crash';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { findInterruptedCheck } from './interrupted_check';

/** Opens the identity check again that the app didn't outlive. */
export function useInterruptedCheck(): void {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  useEffect(() => {
    findInterruptedCheck(userId).then((check) => {
      if (!check) return;
      const { isWithdrawal } = check;
      navigateMain('KYCVerificationScreen', { isWithdrawal, ignoreCurrentVerification: true });
    }, logException);
  }, [userId]);
}
