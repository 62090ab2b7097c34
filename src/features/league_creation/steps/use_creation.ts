import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import type { League } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { createNewLeague, type NewLeague } from '../create_league';

/** The last press of the way to a new league. Until it is through, another one does nothing. */
export function useCreation() {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const create = (choices: NewLeague, copied?: League) =>
    send({
      request: () => dispatch(createNewLeague(choices, copied)),
      onSuccess: ({ open }, isHere) => isHere && open?.(),
      news: `${choices.name ?? 'Your league'} has been created`,
      onErrors([reason = 'unknown'], { isLost }) {
        const title = choices.sport === 'lounge' ? 'Squad creation failed' : 'Error';
        showToast({ icon: 'error', text: isLost ? reason : `${title}: ${reason}` });
      },
    });
  return { create, isCreating: loading };
}
