/*
 * Supplies the parameters with which a tour opens each roster screen and sheet. The `satisfies`
 * clause checks them against rosterScreens, which is imported as a type only.
 */
import type { TourSamples } from '@/navigation';
import { ownTeam } from '@/navigation/routes/tour_samples';
import { createRosterSectionsSelector } from './roster_sections';
import type { rosterScreens } from './screens';
import { getMoveTargets } from './slot_move/move_targets';

export const rosterSamples = {
  LeagueRosterScreen: {
    redraft: ownTeam(),
    dynasty: ownTeam('The Long Haul'),
    bestball: ownTeam('Set and Forget'),
    basketball: ownTeam('Hardwood Social'),
    lockIn: ownTeam('Paint Job'),
    // Takes the next roster id, so own team 1 gives opponent 2.
    opponent: async ({ loadLeague }) => {
      const { leagueId, rosterId } = await loadLeague();
      return { leagueId, rosterId: rosterId + 1, week: 1 };
    },
  },
  league_roster_player_switch: async ({ loadLeague, getState }) => {
    const { league, leagueId, rosterId } = await loadLeague();
    const week = league.settings.leg ?? 1;
    // The selector gives undefined without a league and roster in the store, so loadLeague must be
    // awaited first.
    const sections = createRosterSectionsSelector()(getState(), { leagueId, rosterId, week })!;
    const [row] = sections.starters;
    return {
      player: row.player,
      slotPosition: row.slotPosition,
      itemIndex: 0,
      options: getMoveTargets(sections, row, league),
      // Resolves without saving, so a choice in the tour changes no lineup.
      onSelect: async () => undefined,
      sport: league.sport,
      leagueId,
      week,
    };
  },
  league_roster_filter: ownTeam(),
} satisfies TourSamples<typeof rosterScreens>;
