/*
 * Supplies the parameters with which the tour opens each people screen and the sheet, using
 * leagues of the demo session. Where a screen looks different to a commissioner and a member, or
 * for an owned and a free team, it has one named sample for each.
 */
import type { Demo, TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { getTeamOwner, getUsersWithoutRoster } from '@/state/league';
import type { peopleSettingsScreens } from './screens';

/**
 * Takes the team first and returns the loader that the tour runs later. The league is loaded
 * before the selectors are called, as they read from the state it fills.
 */
const ofTeam =
  (rosterIdSelected: number) =>
  async ({ loadLeague, getState }: Demo) => {
    const { leagueId } = await loadLeague('Finders Keepers');
    return {
      leagueId,
      rosterIdSelected,
      user: getTeamOwner(getState(), leagueId, rosterIdSelected),
      usersWithoutRoster: getUsersWithoutRoster(getState(), leagueId),
    };
  };

/**
 * With satisfies the names are checked against the declared screens while the object keeps its
 * exact type.
 */
export const peopleSettingsSamples = {
  EditLeagueCommissionerScreen: { commissioner: inLeague(), member: inLeague('The Long Haul') },
  EditLeagueCoOwnersScreen: inLeague(),
  EditLeagueMembersScreen: inLeague(),
  EditLeagueMembersAssignScreen: {
    commissioner: inLeague('Finders Keepers'),
    member: inLeague('The Long Haul'),
  },
  EditLeagueMembersRemoveScreen: inLeague('Finders Keepers'),
  league_member_edit: { owner: ofTeam(2), 'free team': ofTeam(8) },
} satisfies TourSamples<typeof peopleSettingsScreens>;
