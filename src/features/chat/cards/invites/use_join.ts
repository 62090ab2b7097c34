import { useAppDispatch } from '@/core/store';
import { type Invite, type InviteMetadata, redeemCode } from '@/state/invite';
import { getLeague } from '@/state/league';
import { useFormSending } from '@/ui/hooks';

/** What the join button of an invitation needs. */
export function useJoin(
  invite: Invite,
  toast: string,
  onJoined?: (metadata: InviteMetadata) => void,
) {
  const dispatch = useAppDispatch();
  const { loading, errors, send } = useFormSending();

  async function request() {
    const outcome = await dispatch(redeemCode(invite.code));
    const { league_id: leagueId } = invite.metadata;
    // If the league can't be loaded the button stays: joining twice does no harm.
    return outcome.errors || !leagueId ? outcome : dispatch(getLeague(leagueId));
  }

  return {
    loading,
    error: errors?.[0],
    onPress: () =>
      send({
        request,
        toast: { icon: 'success', text: toast },
        onSuccess: () => onJoined?.(invite.metadata),
      }),
  };
}
