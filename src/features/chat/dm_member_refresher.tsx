import { getDmMembers } from '@/state/dm';
import { AppStateHandler } from '@/ui/conditions';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing, and keeps the members of a conversation fresh. */
export function DmMemberRefresher({ dmId }: { dmId: string }) {
  const { retry } = useLoadWhenMissing(
    `members of conversation ${dmId}`,
    (dispatch) => dispatch(getDmMembers(dmId)),
    !!dmId,
  );
  return <AppStateHandler onComingBackFromBackground={retry} />;
}
