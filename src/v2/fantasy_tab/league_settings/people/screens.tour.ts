import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { getTeamOwner, getUsersWithoutRoster } from '@/state/league';
import type { peopleSettingsScreens } from './screens';

export const peopleSettingsSamples = {
  EditLeagueCommissionerScreen: { commissioner: inLeague(), member: inLeague('The Long Haul') },
  EditLeagueCoOwnersScreen: inLeague(),
  EditLeagueMembersScreen: inLeague(),
  EditLeagueMembersAssignScreen: {
    commissioner: inLeague('Back Porch Bowl'),
    member: inLeague('The Long Haul'),
  },
  EditLeagueMembersRemoveScreen: inLeague('Back Porch Bowl'),
  league_member_edit: async ({ loadLeague, getState }) => {
    const { leagueId } = await loadLeague();
    return {
      leagueId,
      rosterIdSelected: 2,
      user: getTeamOwner(getState(), leagueId, 2),
      usersWithoutRoster: getUsersWithoutRoster(getState(), leagueId),
    };
  },
} satisfies TourSamples<typeof peopleSettingsScreens>;
