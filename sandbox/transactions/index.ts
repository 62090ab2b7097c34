import { SECOND } from '../clock';
import type { Domain } from '../domain';
import { findLeague } from '../leagues/state';
import { pickMutations } from './draft_picks';
import { freeAgentMutations } from './free_agents';
import { noteNewStarters, statusMutations } from './player_statuses';
import { queries } from './queries';
import { moveTrades } from './trades/command';
import { countVetoes, followReviewTime, releaseTeam } from './trades/course';
import { tradeMutations } from './trades/offers';
import { runWaiversAfterWeek, scheduleRun, settleClaims } from './waiver_run';
import { waiverMutations } from './waivers';

/** How players, picks and budgets change hands. The records are those of the leagues. */
export const transactionsDomain: Domain = {
  directory: __dirname,
  hears: {
    poll_voted: countVetoes,
    settings_changed: followReviewTime,
    team_lost: releaseTeam,
    starters_entered: noteNewStarters,
    league_week_ended: runWaiversAfterWeek,
    player_status_changed(world, { state, status: { settings }, before }) {
      const { waiver_clears_at: clearsAt } = settings;
      if (clearsAt && clearsAt !== before.settings.waiver_clears_at) {
        scheduleRun(world, state, clearsAt * SECOND);
      }
    },
  },
  resolvers: {
    Query: queries,
    Mutation: {
      ...freeAgentMutations,
      ...waiverMutations,
      ...tradeMutations,
      ...pickMutations,
      ...statusMutations,
    },
  },
  commands: {
    trades: moveTrades,
    /** Decides the pending claims of one league, or of all. */
    waivers: (world, { league_id: leagueId }: { league_id?: string }) => {
      for (const state of leagueId ? [findLeague(world, leagueId)] : world.leagues.values()) {
        settleClaims(world, state);
      }
    },
  },
};
