/*
 * Gives the tour its parameters for the bracket settings, all from one demo pool.
 */
import type { TourSamples } from '@/navigation';
import { type Demo, inLeague, ownTeam } from '@/navigation/routes/tour_samples';
import { ownTeamSamples } from '../../league_settings/own_team/screens.tour';
import type { bracketSettingsScreens } from './screens';

const POOL = 'Office Pool';

export const bracketSettingsSamples = {
  // Turns the delete row on, which is hidden by default.
  BracketSettingsScreen: async (demo: Demo) => ({
    ...(await ownTeam(POOL)(demo)),
    showDeleteOption: true,
  }),
  EditLeagueTeamScreen: ownTeamSamples.EditLeagueTeamScreen,
  // Sets `isCommish` so that the remove buttons show.
  BracketMemberScreen: async (demo: Demo) => ({ ...(await inLeague(POOL)(demo)), isCommish: true }),
} satisfies TourSamples<typeof bracketSettingsScreens>;
