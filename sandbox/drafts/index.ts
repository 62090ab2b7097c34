/** Snake, linear and auction drafts of leagues and for practice. */
import { chatSummary } from '../chat/state';
import type { Domain, Resolver } from '../domain';
import { seasonOf } from '../sport/sports';
import { auctionMutations } from './auction';
import { planNext, steerDraft, welcome } from './engine';
import {
  followHeir,
  followMember,
  followNewLeague,
  followPickTrades,
  followRedraft,
  followSlots,
} from './league_drafts';
import { choiceMutations, choiceQueries } from './own_choices';
import { pickMutations } from './picks';
import { draftQueries } from './queries';
import { seatMutations } from './seats';
import { seedDrafts, seedLeagueDraft } from './seeds';
import { setupMutations } from './setup';
import { maySee } from './state';

const fromChat =
  (name: string): Resolver =>
  ({ draft_id: draftId }, _args, { world, person }) =>
    chatSummary(world, draftId, person)[name];

export const draftsDomain: Domain = {
  directory: __dirname,
  records: { drafts: () => new Map() },
  seed: seedDrafts,
  hears: {
    league_created: followNewLeague,
    draft_wanted: followRedraft,
    slots_changed: followSlots,
    earlier_season_wanted: (world, { state }) => seedLeagueDraft(world, state),
    league_seeded_late: (world, { state }) => seedLeagueDraft(world, state),
    member_changed: followMember,
    team_inherited: followHeir,
    transaction_changed: followPickTrades,
    draft_changed: (world, { state }) => planNext(world, state),
  },
  resolvers: {
    Query: { ...draftQueries, ...choiceQueries },
    Mutation: {
      ...setupMutations,
      ...seatMutations,
      ...pickMutations,
      ...auctionMutations,
      ...choiceMutations,
    },
    Draft: {
      last_message_id: fromChat('last_message_id'),
      last_message_time: fromChat('last_message_time'),
    },
  },
  routes: {
    /** A pool is a week's games, and named like "nfl_regular_2026_9". */
    '/daily_drafts/player_pool/:key/team_aliases': ({ params }, { world }) => {
      const [sport, season_type, season, week] = params.key.split('_');
      const games = seasonOf(world, { sport, season_type, season })?.games;
      const teams = games
        ?.filter((game) => game.week === Number(week))
        .flatMap(({ fixture }) => [fixture.home, fixture.away]);
      return teams && [...new Set(teams)];
    },
  },
  inTopic: {
    draft: { joined: (draftId, { person }, world) => welcome(world, draftId, person.user_id) },
  },
  commands: { draft: steerDraft },
  topics: {
    draft(draftId, person, world) {
      const state = world.drafts.get(draftId);
      return state !== undefined && maySee(world, state, person);
    },
  },
};
