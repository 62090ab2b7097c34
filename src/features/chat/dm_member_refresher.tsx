import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { afterFrame } from '@/platform/idle';
import { getDmMembers } from '@/state/dm';
import { AppStateHandler } from '@/ui/conditions';

/** Draws nothing, and keeps the members of a conversation fresh. */
export function DmMemberRefresher({ dmId }: { dmId: string }) {
  const dispatch = useAppDispatch();
  useEffect(
    () => (dmId ? afterFrame(() => dispatch(getDmMembers(dmId))) : undefined),
    [dispatch, dmId],
  );
  return (
    <AppStateHandler onComingBackFromBackground={() => dmId && dispatch(getDmMembers(dmId))} />
  );
}
