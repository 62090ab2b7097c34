/*
 * Takes a league back to `pre_draft`, for a supplemental draft during the season or for a fresh
 * start before it. Both mutations share `redraft`, which makes the common checks, runs the step
 * peculiar to each and only then changes the status and tells the world that a draft is wanted.
 */
import { type Happenings, Refusal, type Resolver, requireUser, type World } from '../domain';
import { announceLeague, announceRoster } from './announcements';
import { createRoster, isPool } from './create';
import { findManagedLeague, leagueRecord } from './state';
import type { LeagueState } from './types';

/** A commissioner takes the league back to the time before a draft. */
const redraft =
  (
    kind: Happenings['draft_wanted']['kind'],
    prepare: (world: World, state: LeagueState) => void,
  ): Resolver =>
  (_parent, args, context) => {
    const { world } = context;
    const viewer = requireUser(context);
    const state = findManagedLeague(world, args.league_id, viewer);
    if (isPool(state.league)) throw new Refusal('A pool has no draft.');
    if (state.league.status === 'drafting') throw new Refusal('The draft is still running.');
    // This has to precede the new status: the supplemental step still reads `in_season` here, and
    // a refusal from either step leaves the status as it was.
    prepare(world, state);
    state.league.status = 'pre_draft';
    world.tell('draft_wanted', { state, kind });
    announceLeague(world, state, 'league_updated');
    return leagueRecord(state, viewer);
  };

export const redraftMutations: Record<string, Resolver> = {
  create_supplemental_draft: redraft('supplemental', (_world, { league }) => {
    if (league.status !== 'in_season') {
      throw new Refusal('A supplemental draft is held after the draft and before the playoffs.');
    }
  }),

  reset_to_startup_draft: redraft('startup', (world, state) => {
    if (state.league.settings.last_scored_leg) throw new Refusal('The season has already begun.');
    state.legs.clear();
    for (const roster of state.rosters.values()) {
      // A new roster is made only for its five player lists. They are copied onto the existing
      // object, so the team keeps its owner, settings and metadata.
      const { players, starters, reserve, taxi, keepers } = createRoster(
        state.league,
        roster.roster_id,
      );
      announceRoster(world, Object.assign(roster, { players, starters, reserve, taxi, keepers }));
    }
  }),
};
