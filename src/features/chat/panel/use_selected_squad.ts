import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getOverUnderLeagues } from '@/state/league';
import { type FriendRequest, getPicksInviteRequests } from '@/state/request';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';

/** What an invitation says of the squad that it leads into. */
export const readInvitedSquad = (invitation?: FriendRequest) =>
  (invitation?.type_metadata ?? {}) as { league_id?: string; name?: string; avatar?: string };

/** The squad that was chosen; before that, one that has invited the user, or else their first. */
export function useSelectedSquadLeagueId() {
  const dispatch = useAppDispatch();
  const chosenId = useAppSelector((state) => state.sharedNavParams.selectedSquadLeagueId);
  const firstId = useAppSelector(
    (state) =>
      readInvitedSquad(getPicksInviteRequests(state)[0]).league_id ??
      getOverUnderLeagues(state)[0]?.league_id,
  );
  useEffect(() => {
    if (!chosenId && firstId) dispatch(setSharedNavSelectedSquadLeagueId(firstId));
  }, [dispatch, chosenId, firstId]);

  return {
    leagueId: chosenId ?? firstId ?? '',
    setSquadLeagueId: (id: string) => dispatch(setSharedNavSelectedSquadLeagueId(id)),
  };
}
