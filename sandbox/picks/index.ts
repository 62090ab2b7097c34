import { type Domain, requireUser, type World } from '../domain';
import { findOwnLeague } from '../leagues/state';
import { hasEnded } from '../wallet/promo_codes';
import { listReferrals } from '../wallet/referrals';
import { commands } from './commands';
import { cancelEntry, type ParlayInput, placeEntry, shareEntry } from './entries';
import { describeEntry, findVisibleEntry, listEntries } from './entry_records';
import { followGames, moveByItself } from './market';
import { promotedPairs, promotionsOf } from './promoted_lines';
import { listPromosFor } from './protection';
import { routes } from './routes';
import { playEntries } from './samples';
import { gradeGames } from './settling';
import { playInSquads } from './squads';

declare module '../domain' {
  interface WorldRecords {
    hasEarlierEntries: boolean;
  }
  interface Happenings {
    /** Somebody looks at his entries: the moment to seed those that ada has played. */
    earlier_entries_wanted: object;
  }
}

/** They need the lines of two sports. Where lines stand still, tests play their own. */
function wantEarlierEntries(world: World) {
  if (!world.setup.marketPace || world.hasEarlierEntries) return;
  world.hasEarlierEntries = true;
  world.seedLate('earlier_entries_wanted', {});
}

/** Lines on players, and the paid entries that are made of them. */
export const picksDomain: Domain = {
  directory: __dirname,
  records: {
    parlays: () => new Map(),
    markets: () => new Map(),
    settledForReport: () => new Map(),
    hasEarlierEntries: () => false,
  },
  hears: {
    clock_moved(world) {
      for (const market of world.markets.values()) moveByItself(world, market);
    },
    games_changed(world, change) {
      followGames(world, change);
      gradeGames(world, change);
    },
    earlier_entries_wanted(world) {
      const [ada] = world.people.values();
      playEntries(world, ada);
      playInSquads(world);
    },
  },
  commands,
  routes,
  // How lines move is no secret.
  topics: { dfs: () => true },
  resolvers: {
    Query: {
      my_parlays(_, _args, context) {
        const { user_id } = requireUser(context);
        wantEarlierEntries(context.world);
        return listEntries(context.world, (parlay) => parlay.user_id === user_id);
      },
      my_squad_parlays(_, _args, context) {
        const { world } = context;
        const { user_id } = requireUser(context);
        wantEarlierEntries(world);
        const isInSquad = (leagueId: string) => {
          const state = world.leagues.get(leagueId);
          return state?.league.sport === 'lounge' && state.members.has(user_id);
        };
        return listEntries(
          world,
          (parlay) => parlay.user_id !== user_id && isInSquad(parlay.league_id ?? ''),
        );
      },
      league_parlays(_, { league_id: leagueId, statuses, limit }, context) {
        findOwnLeague(context.world, leagueId, requireUser(context));
        wantEarlierEntries(context.world);
        return listEntries(
          context.world,
          ({ league_id, status }) =>
            league_id === leagueId && (!statuses || statuses.includes(status)),
        ).slice(0, limit ?? undefined);
      },
      get_parlay(_, { parlay_id: parlayId }, context) {
        const parlay = findVisibleEntry(context.world, requireUser(context), parlayId);
        return describeEntry(context.world, parlay);
      },
      available_line_promotions: (_, _args, { world }) => promotionsOf(world),
      active_promotional_lines: (_, _args, { world }) =>
        promotedPairs(world).flatMap(({ usual, better }) => [better, usual]),
      list_all_active_promos: (_, _args, { world }) =>
        [...world.promos.values()].filter((promo) => !hasEnded(world, promo)),
      list_eligible_promos: (_, _args, context) =>
        listPromosFor(context.world, requireUser(context)),
      give_get_referral_claims: (_, _args, context) =>
        listReferrals(context.world, requireUser(context).user_id),
    },
    Mutation: {
      create_parlay(_, input: ParlayInput, context) {
        const parlay = placeEntry(context.world, requireUser(context), input);
        return describeEntry(context.world, parlay);
      },
      cancel_parlay: (_, { parlay_id: parlayId }, context) =>
        cancelEntry(context.world, requireUser(context), parlayId),
      update_parlay(_, { parlay_id: parlayId, league_id: leagueId }, context) {
        const person = requireUser(context);
        return describeEntry(context.world, shareEntry(context.world, person, parlayId, leagueId));
      },
    },
  },
};
