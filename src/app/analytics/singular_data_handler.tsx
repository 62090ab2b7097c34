import { useEffect } from 'react';
import { setServiceUserId } from '@/core/analytics';
import { useAppSelector } from '@/core/store';

/** Install attribution knows the user for as long as they are signed in. */
export function SingularDataHandler() {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  useEffect(() => {
    if (!userId) return;
    setServiceUserId('singular', userId);
    return () => setServiceUserId('singular', null);
  }, [userId]);
  return null;
}
