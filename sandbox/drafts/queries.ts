import { type Context, type Resolver, requireUser } from '../domain';
import { findVisitedLeague } from '../leagues/visitors';
import { byViewer, followLeague, maySee, participantRecord, tradesOf } from './state';
import type { Draft } from './types';

/** The drafts that whoever asks is in, newest first. */
function ownDrafts(context: Context, isWanted: (draft: Draft) => boolean): Draft[] {
  const { world } = context;
  const person = requireUser(context);
  return [...world.drafts.values()]
    .filter((state) => isWanted(state.draft) && maySee(world, state, person))
    .filter((state) => followLeague(world, state).userIds.has(person.user_id))
    .map(({ draft }) => draft)
    .reverse();
}

/** Every argument names a field that the drafts must have. */
const ownDraftsLike: Resolver = (_parent, args: Partial<Draft>, context) =>
  ownDrafts(context, (draft) =>
    Object.entries(args).every(([field, value]) => draft[field as keyof Draft] === value),
  );

export const draftQueries: Record<string, Resolver> = {
  get_draft: byViewer(({ state }) => state.draft),
  user_drafts_by_draft: byViewer(({ world, state }) =>
    [...state.userIds].map((userId) => participantRecord(world, userId)),
  ),
  draft_picks: byViewer(({ state }) =>
    [...state.picks.values()].sort((a, b) => a.pick_no - b.pick_no),
  ),
  roster_draft_picks_by_draft: byViewer(({ world, state }) => tradesOf(world, state)),
  draft_offers: byViewer<{ pick_no: number }>(({ state }, args) =>
    state.offers.filter(({ pick_no }) => pick_no === args.pick_no),
  ),

  drafts_by_league_id(_parent, args, context) {
    const { league } = findVisitedLeague(context, args.league_id);
    return [...context.world.drafts.values()]
      .filter(({ draft }) => draft.league_id === league.league_id)
      .map((state) => followLeague(context.world, state).draft)
      .reverse();
  },
  user_drafts: ownDraftsLike,
  user_drafts_by_status: ownDraftsLike,
  user_drafts_by_league_mock: (_parent, args, context) =>
    ownDrafts(context, ({ metadata }) => metadata.league_id === args.league_id),
};
