import { getDmMembers } from '@/state/dm';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';

/** Draws nothing, and keeps the members of a conversation fresh. */
export function DmMemberRefresher({ dmId }: { dmId: string }) {
  useLoadWhenMissing(
    `members of conversation ${dmId} ${useReturns()}`,
    (dispatch) => dispatch(getDmMembers(dmId)),
    !!dmId,
  );
  return null;
}
