import { useEffect } from 'react';
import { logException } from '@/core/crash';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { whenUnoccupied } from '@/utils/occupations';
import { findInterruptedCheck } from './interrupted_check';

/** Opens the identity check again that the app didn't outlive. */
export function useInterruptedCheck(): void {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  useEffect(() => {
    let isOver = false;
    async function goOn() {
      await whenUnoccupied();
      const check = isOver ? undefined : await findInterruptedCheck(userId);
      if (!check) return;
      const { isWithdrawal } = check;
      navigateMain('KYCVerificationScreen', { isWithdrawal, ignoreCurrentVerification: true });
    }
    goOn().catch(logException);
    return () => {
      isOver = true;
    };
  }, [userId]);
}
