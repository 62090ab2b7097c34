/*
 * Plays two outside fantasy providers, from signing in to copying one of their leagues. A client
 * signs in with the password or with a code sent beforehand, and gets credentials whose joined
 * form is kept in providerSessions. Listing and importing leagues both go through listLeagues,
 * which refuses credentials that are not in that set. An import creates a league by the provider's
 * rules and gives the importer one of its teams.
 */
import { mask, refuseCode, VERIFICATION_CODE } from '../accounts/contacts';
import { type Domain, Refusal, refuseIf, requireUser, type World } from '../domain';
import { announceToUser } from '../leagues/announcements';
import { addMember, createLeague } from '../leagues/create';
import { LEAGUE_SEEDS } from '../leagues/seeds/leagues';
import { BENCH } from '../leagues/slots';
import { leagueRecord } from '../leagues/state';

declare module '../domain' {
  interface WorldRecords {
    /** What the providers have given out to sign in with, and where they have sent a code. */
    providerSessions: Set<string>;
    providerCodeReceivers: Set<string>;
  }
}

/** At both providers every address has an account with this password, and the same two leagues. */
export const PROVIDER_PASSWORD = 'elsewhere1';

type Args = Record<string, string>;

/**
 * credentials names the arguments a client must send back with later requests, and leagues the two
 * it will then see.
 */
const PROVIDERS = new Map([
  ['espn', { credentials: ['s2', 'swid'], leagues: ['Office Gridiron', 'Class of 2012'] }],
  ['yahoo', { credentials: ['cookie'], leagues: ['Family Feud Football', 'The Cul-de-Sacks'] }],
]);

function findProvider({ provider }: Args) {
  const found = PROVIDERS.get(provider);
  if (!found) throw new Refusal('Leagues cannot be imported from there.', 'invalid_request');
  return found;
}

/**
 * Follows the order of the provider's list, not that of the arguments, so signing in and listing
 * build the same key. A missing credential leaves an empty piece, and such a key is not found in
 * the set.
 */
const sessionOf = (args: Args) =>
  [args.provider, ...findProvider(args).credentials.map((name) => args[name])].join('_');

function signIn(world: World, args: Args) {
  const credentials = Object.fromEntries(
    findProvider(args).credentials.map((name) => [name, world.nextId()]),
  );
  world.providerSessions.add(sessionOf({ provider: args.provider, ...credentials }));
  return credentials;
}

function receiverOf(args: Args) {
  findProvider(args);
  // The address wins over the marker. Sending and using a code must name the same one, since a
  // code sent to a marker is not found under the address.
  const address = args.email_or_phone ?? args.marker;
  refuseIf(!address && 'Where should the code go?', 'invalid_request');
  return `${args.provider}_${address}`;
}

function listLeagues(world: World, args: Args) {
  refuseIf(
    !world.providerSessions.has(sessionOf(args)) && 'Please sign in there again.',
    'forbidden',
  );
  // The index chooses the rules and the size: index 0 gives an id ending in -1 with 10 teams,
  // index 1 one ending in -2 with 12.
  return findProvider(args).leagues.map((name, index) => {
    const { sport, slots, bench, scoring } = LEAGUE_SEEDS[index];
    return {
      league_id: `${args.provider}-${index + 1}`,
      name,
      sport: sport.key,
      season: sport.season,
      total_rosters: 10 + 2 * index,
      roster_positions: [...slots, ...bench.map(() => BENCH)],
      scoring_settings: { ...sport.scorings[scoring] },
      leg: sport.usualWeek,
    };
  });
}

export const providerResolvers: Domain['resolvers'] = {
  Query: { league_sync_list_leagues: (_, args, { world }) => listLeagues(world, args) },

  Mutation: {
    /** Its cookie signs nobody in: it only carries the steps that follow. */
    league_sync_get_mask(_, args: Args, { world }) {
      findProvider(args);
      const { login_value: address } = args;
      // Whatever has no @ counts as a phone.
      const type = address.includes('@') ? 'email' : 'phone';
      // The marker can stand in for the address when the code is sent and used.
      return { type, masked_value: mask(address), marker: world.nextId(), cookie: world.nextId() };
    },

    league_sync_login(_, args: Args, { world }) {
      refuseIf(args.password !== PROVIDER_PASSWORD && 'This password is not right.', 'forbidden');
      return signIn(world, args);
    },

    league_sync_send_recovery_code(_, args: Args, { world }) {
      world.providerCodeReceivers.add(receiverOf(args));
      return {};
    },

    league_sync_use_recovery_code(_, args: Args, { world }) {
      // The code is compared first, so a wrong one leaves the receiver waiting for another try.
      // delete is true just once for each sending, so a right code cannot be used twice.
      const isRight =
        args.code === VERIFICATION_CODE && world.providerCodeReceivers.delete(receiverOf(args));
      return isRight ? signIn(world, args) : refuseCode();
    },

    /** The rules come along; the teams wait for their managers and a draft. */
    league_sync_create_league(_, { type = 0, roster_id: rosterId = 1, ...args }, context) {
      const { world } = context;
      const importer = requireUser(context);
      // args still holds the provider and its credentials, so an unknown session is refused before
      // the league is looked for.
      const theirs = listLeagues(world, args).find(
        ({ league_id }) => league_id === args.provider_league_id,
      );
      if (!theirs) throw new Refusal('There is no such league.', 'not_found');
      // The provider's id is dropped, and the team count and week move into settings; the rest
      // passes to createLeague unchanged.
      const { league_id: _id, total_rosters: teamCount, leg, ...rules } = theirs;
      // Checked before anything is created, so a refusal leaves no league behind. With 10 teams, 1
      // and 10 pass while 0 and 11 are refused; the ! on the roster below leans on this.
      refuseIf((rosterId < 1 || rosterId > teamCount) && 'There is no such team.', 'not_found');
      const state = createLeague(world, {
        ...rules,
        settings: { type, num_teams: teamCount, leg },
      });
      addMember(state, importer, { is_owner: true });
      state.rosters.get(rosterId)!.owner_id = importer.user_id;
      // Told after the importer has a team, so that listeners find the owner in place.
      world.tell('league_created', { state });
      announceToUser(world, importer.user_id, state, 'league_created');
      return leagueRecord(state, importer);
    },
  },
};
