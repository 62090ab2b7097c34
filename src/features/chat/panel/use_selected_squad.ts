import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getOverUnderLeagues } from '@/state/league';
import { type FriendRequest, getPicksInviteRequests } from '@/state/request';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';

/** What an invitation says of the squad that it leads into. */
export const readInvitedSquad = (invitation?: FriendRequest) =>
  (invitation?.type_metadata ?? {}) as { league_id?: string; name?: string; avatar?: string };

/** The open invitation into a squad. */
export const useSquadInvitation = (leagueId: string): FriendRequest | undefined =>
  useAppSelector((state) =>
    getPicksInviteRequests(state).find((one) => readInvitedSquad(one).league_id === leagueId),
  );

interface Squads {
  /** Those that have invited the user, the newest invitation first; missing until that is known. */
  invited?: readonly string[];
  own: readonly string[];
}

/** The selection to store in place of the present one; nothing while that is right. */
function findCorrection(chosenId: string | null, { invited, own }: Squads, before?: Squads) {
  const defaultId = invited?.[0] ?? own[0] ?? '';
  if (chosenId === '' && defaultId) return defaultId;
  // The first list of invitations brings old ones.
  if (invited && before?.invited && invited.length > before.invited.length) return invited[0];
  const joined = before && own.find((id) => !before.own.includes(id));
  if (joined) return joined;
  const isThere = !chosenId || !invited || invited.includes(chosenId) || own.includes(chosenId);
  return isThere ? undefined : defaultId;
}

/**
 * The squad that was chosen; before that, one that has invited the user, or else their first. A new
 * invitation or squad is chosen by itself, and one that is gone gives way to another.
 */
export function useSelectedSquadLeagueId() {
  const dispatch = useAppDispatch();
  const chosenId = useAppSelector((state) => state.sharedNavParams.selectedSquadLeagueId);
  const requests = useAppSelector(getPicksInviteRequests);
  const areRequestsKnown = useAppSelector((state) => !!state.request.league.inbounds);
  const leagues = useAppSelector(getOverUnderLeagues);
  const invited = requests.flatMap((request) => readInvitedSquad(request).league_id ?? []);
  const own = leagues.map(({ league_id: id }) => id);
  const previous = useRef<Squads>(undefined);

  useEffect(() => {
    const squads = { invited: areRequestsKnown ? invited : undefined, own };
    const correction = findCorrection(chosenId, squads, previous.current);
    previous.current = squads;
    if (correction !== undefined && correction !== chosenId) {
      dispatch(setSharedNavSelectedSquadLeagueId(correction));
    }
  }, [dispatch, chosenId, areRequestsKnown, invited, own]);

  return {
    leagueId: chosenId ?? invited[0] ?? own[0] ?? '',
    setSquadLeagueId: (id: string) => dispatch(setSharedNavSelectedSquadLeagueId(id)),
  };
}
