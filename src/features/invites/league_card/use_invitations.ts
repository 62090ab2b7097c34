/*
 * Hooks behind a league's invitations: one gathers who is pending and who can be suggested, the
 * others send or withdraw a request once the user has confirmed. The gathered lists are worked out
 * from the store at each render, so they follow the requests recorded there.
 */
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getRandomizeFriends, listAllFriends } from '@/state/friend';
import { cancelRequest, getAllRequests, RequestType, sendRequest } from '@/state/request';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { findInvitees, type Person } from './tiles';

const NOBODY: readonly never[] = [];
const message = 'Please confirm you want to do this!';

/** Who of the user's friends has been or could be invited to a league. */
export function useInvitees(leagueId: string) {
  const sent = useAppSelector(({ request }) => request.league.outbounds) ?? NOBODY;
  const friends = useAppSelector((state) => getRandomizeFriends(state, undefined));
  // Members are read but not loaded here. The caller has to see to that, since without them no
  // friend is left out as a member.
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]) ?? {};
  // The key names no league, because both loads cover all of the user's friends and requests;
  // findInvitees picks the league's part.
  const { loading } = useLoadWhenMissing('invitees', (load) =>
    Promise.all([load(listAllFriends()), load(getAllRequests())]),
  );
  return { loading, ...findInvitees({ leagueId, sent, friends, members }) };
}

export function useInvitation(leagueId: string) {
  const dispatch = useAppDispatch();
  const { send, loading } = useSending();
  const invite = ({ userId, name }: Person) =>
    send({
      ask: { title: `Invite ${name}`, message },
      request: () => dispatch(sendRequest(RequestType.LEAGUE, userId, leagueId)),
    });
  return { loading, invite };
}

/** For a list of its own, `onSuccess` takes the person off it. */
export function useWithdrawal(leagueId: string) {
  const dispatch = useAppDispatch();
  const { send, loading } = useSending();
  const withdraw = ({ userId }: Person, onSuccess?: () => void) =>
    send({
      ask: { title: 'Withdraw Invite', message, cancel: 'No', confirm: 'Yes' },
      request: () => dispatch(cancelRequest(RequestType.LEAGUE, userId, leagueId)),
      onSuccess,
    });
  return { loading, withdraw };
}
