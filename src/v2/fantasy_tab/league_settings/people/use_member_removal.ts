import type { Question } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { removeLeagueUser } from '@/state/league';
import { useSending } from '@/ui/hooks';

/** Takes a member out of the league, once that has been confirmed. */
export function useMemberRemoval(leagueId: string) {
  const dispatch = useAppDispatch();
  const { send } = useSending();
  return (userId: string, ask: Question, onSuccess?: () => void) =>
    send({
      ask: { ...ask, isDestructive: true },
      request: () => dispatch(removeLeagueUser(leagueId, userId)),
      onSuccess,
      toast: { icon: 'success', text: 'Done!' },
    });
}
