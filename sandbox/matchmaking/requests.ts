import {
  getGameKey,
  MATCHMAKING_REQUEST_TYPE,
  MOST_APPLICATIONS_A_DAY,
  wasRequestSentToday,
} from '@/rules/matchmaking';
import { type Person, refuseIf, type World } from '../domain';
import { admit } from '../leagues/invitations';
import { findLeague, findManagedLeague, isCommissioner } from '../leagues/state';
import type { Parties, RequestKind } from '../requests/kinds';
import { closeRequests, findRequests } from '../requests/state';
import { findOpenLobby, findPreferences, lobbyRecord } from './state';

const { REQUEST, INVITE } = MATCHMAKING_REQUEST_TYPE;

/** Whichever way somebody gets in, nothing else between him and the lobby stays open. */
export function enterLobby(world: World, lobbyId: string, person: Person) {
  admit(world, lobbyId, person);
  closeRequests(world, { request_type: REQUEST, type_id: lobbyId, requester_id: person.user_id });
  closeRequests(world, { request_type: INVITE, type_id: lobbyId, requestee_id: person.user_id });
}

/** Either side of a request sees the lobby, and the wishes of whoever would join. */
function describe(
  world: World,
  lobbyId: string,
  newcomer: Person,
  role: 'requester' | 'requestee',
) {
  const lobby = lobbyRecord(world, findOpenLobby(world, lobbyId));
  const state = findLeague(world, lobbyId);
  refuseIf(
    state.members.has(newcomer.user_id) && `${newcomer.display_name} is in this league already.`,
  );
  const wishes = findPreferences(world, newcomer.user_id, state.league);
  return {
    type_name: state.league.name,
    type_metadata: {
      lobby_id: lobbyId,
      game: lobby.game,
      game_bucket: lobby.game_bucket,
      sport: state.league.sport,
      lobby_display_name: lobby.title,
      lobby_display_icon: lobby.display_icon,
      lobby_tags: lobby.tags,
      lobby_custom_tags: lobby.custom_tags,
      [`${role}_message`]: wishes?.message ?? '',
      [`${role}_tags`]: wishes?.tags ?? {},
      [`${role}_custom_tags`]: wishes?.custom_tags ?? [],
    },
  };
}

function countOtherApplicationsToday(world: World, { requester, typeId }: Parties) {
  const gameOf = (leagueId: string) => {
    const league = world.leagues.get(leagueId)?.league;
    return league && getGameKey(league);
  };
  return findRequests(world, { request_type: REQUEST, requester_id: requester.user_id })
    .filter(({ type_id }) => type_id !== typeId && gameOf(type_id) === gameOf(typeId))
    .filter((request) => wasRequestSentToday(request, world.now())).length;
}

export const lobbyApplication: RequestKind = {
  isApplication: true,
  ask(world, parties) {
    const { requester, requestee, typeId } = parties;
    const isDecider = isCommissioner(findLeague(world, typeId), requestee);
    refuseIf(!isDecider && 'An application goes to the commissioner.', 'invalid_request');
    const isSpent = countOtherApplicationsToday(world, parties) >= MOST_APPLICATIONS_A_DAY;
    refuseIf(isSpent && 'You have no requests left today.');
    return {
      ...describe(world, typeId, requester, 'requester'),
      type_description: `${requester.display_name} would like to join this league`,
    };
  },
  accept(world, { requester, requestee, typeId }) {
    findManagedLeague(world, typeId, requestee);
    enterLobby(world, typeId, requester);
  },
};

export const lobbyInvitation: RequestKind = {
  ask(world, { requester, requestee, typeId }) {
    const { league } = findManagedLeague(world, typeId, requester);
    const isLooking = findPreferences(world, requestee.user_id, league)?.is_open;
    refuseIf(!isLooking && `${requestee.display_name} is not looking for a league.`);
    return {
      ...describe(world, typeId, requestee, 'requestee'),
      type_description: `${requester.display_name} invites you to this league`,
    };
  },
  accept: (world, { requestee, typeId }) => enterLobby(world, typeId, requestee),
};
