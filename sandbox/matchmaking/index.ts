import { LONGEST_NOTE, MATCHMAKING_JOIN_TYPE, MATCHMAKING_REQUEST_TYPE } from '@/rules/matchmaking';
import { hasBlocked } from '../accounts/blocks';
import { requirePerson } from '../accounts/people';
import { enterChat } from '../chat/kinds';
import { postMessage } from '../chat/post';
import { type Domain, Refusal, refuseIf, requireUser } from '../domain';
import { findLeague, findManagedLeague, findOwnLeague, leagueRecord } from '../leagues/state';
import { ask } from '../requests/kinds';
import { requestRecord, requireReachable } from '../requests/state';
import { enterLobby } from './requests';
import { seedMatchmaking } from './seeds';
import {
  findOpenLobby,
  findPreferences,
  fits,
  lobbyRecord,
  preferencesRecord,
  saveLobby,
  savePreferences,
  takesMembers,
} from './state';

const pageOf = <Entry>(entries: Entry[], { from = 0, size = entries.length }) =>
  entries.slice(from, from + size);

function checkNote(message?: string) {
  const isTooLong = (message ?? '').trim().length > LONGEST_NOTE;
  refuseIf(isTooLong && `A note has at most ${LONGEST_NOTE} characters.`, 'invalid_request');
}

const queries: Domain['resolvers'][string] = {
  get_user_matchmaking_preferences: (_, __, context) =>
    [...context.world.matchmakingPreferences.values()]
      .filter(({ user_id }) => user_id === requireUser(context).user_id)
      .map((preferences) => preferencesRecord(context.world, preferences)),

  /** A closed lobby is for its league's members only. */
  get_matchmaking_league(_, { league_id: leagueId }, context) {
    const { world } = context;
    const lobby = world.lobbies.get(leagueId);
    const isMember = findLeague(world, leagueId).members.has(requireUser(context).user_id);
    return lobby && (lobby.is_open || isMember) ? lobbyRecord(world, lobby) : null;
  },

  /** Nobody enters contests here yet. */
  get_matchmaking_league_activity(_, { league_id: leagueId }, { world }) {
    const lobby = world.lobbies.get(leagueId);
    return lobby && { since: lobby.created, totals: { contests_entered: 0 } };
  },

  search_matchmaking_leagues(_, args, { world }) {
    const found = [...world.lobbies.values()].filter(
      (lobby) => takesMembers(world, lobby) && fits(world, lobby, args),
    );
    return pageOf(found, args).map((lobby) => lobbyRecord(world, lobby));
  },

  search_matchmaking_league_users(_, args, context) {
    const { world } = context;
    const viewer = requireUser(context);
    findOwnLeague(world, args.league_id, viewer);
    const lobby = findOpenLobby(world, args.league_id);
    const found = [...world.matchmakingPreferences.values()]
      .filter((wishes) => wishes.is_open && fits(world, lobby, wishes))
      .filter(({ user_id }) => !hasBlocked(world, requirePerson(world, user_id), viewer.user_id));
    return pageOf(found, args).map((preferences) => preferencesRecord(world, preferences));
  },
};

const mutations: Domain['resolvers'][string] = {
  set_user_league_matchmaking_preferences(_, args, context) {
    const { sport, season, season_type } = args;
    refuseIf(!(sport && season && season_type) && 'Please name the game.', 'invalid_request');
    checkNote(args.message);
    return preferencesRecord(
      context.world,
      savePreferences(context.world, requireUser(context).user_id, args),
    );
  },

  set_league_matchmaking(_, { league_id: leagueId, ...changes }, context) {
    findManagedLeague(context.world, leagueId, requireUser(context));
    checkNote(changes.message);
    return lobbyRecord(context.world, saveLobby(context.world, leagueId, changes));
  },

  send_matchmaking_request(
    _,
    { request_type: type, requestee_id: userId, type_id: typeId },
    context,
  ) {
    const { world } = context;
    const isKnown = Object.values(MATCHMAKING_REQUEST_TYPE).includes(type);
    refuseIf(!isKnown && 'There is no such kind of request.', 'invalid_request');
    const requester = requireUser(context);
    const requestee = requireReachable(world, requester, userId);
    return requestRecord(world, ask(world, type, { requester, requestee, typeId }));
  },

  /** Any member may put a name forward, in the league's chat. */
  suggest_matchmaking_user(_, { requestee_id: userId, league_id: leagueId }, context) {
    const { world, person: author, parent } = enterChat(context, leagueId, 'write');
    const { display_name: name } = requireReachable(world, author, userId);
    const wishes = findPreferences(world, userId, findLeague(world, leagueId).league);
    if (!wishes?.is_open) throw new Refusal(`${name} is not looking for a league.`);
    postMessage(world, parent, {
      author,
      text: `${name} is looking for a league. How about an invitation?`,
    });
    return preferencesRecord(world, wishes);
  },

  join_matchmaking_league(_, { lobby_id: lobbyId }, context) {
    const { world } = context;
    const person = requireUser(context);
    const isGuarded = findOpenLobby(world, lobbyId).join_type === MATCHMAKING_JOIN_TYPE.REQUEST;
    refuseIf(isGuarded && 'The commissioner decides who joins this league.', 'forbidden');
    enterLobby(world, lobbyId, person);
    return leagueRecord(findLeague(world, lobbyId), person);
  },
};

export const matchmakingDomain: Domain = {
  directory: __dirname,
  records: { lobbies: () => new Map(), matchmakingPreferences: () => new Map() },
  seed: seedMatchmaking,
  resolvers: { Query: queries, Mutation: mutations },
};
