/*
 * Sample parameters for opening the invite screens in the demo, mostly taken from leagues found by
 * name.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { inviteScreens } from './screens';

const OPEN_LEAGUE = 'Back Porch Bowl';

export const inviteSamples = {
  LeagueInviteScreen: inLeague(OPEN_LEAGUE),
  RecruitLeagueMembersScreen: async (demo) => ({
    ...(await inLeague('Summoned Friends')(demo)),
    sport: 'lcs',
  }),
  // Indexes serve as user ids here: drawing the rows needs them only to be distinct.
  league_pending_invite: async (demo) => ({
    ...(await inLeague(OPEN_LEAGUE)(demo)),
    pendingInvites: ['carlawinslow', 'dmitriosgood', 'ivokestrel'].map((name, index) => ({
      userId: String(index),
      name,
      avatar: null,
    })),
  }),
} satisfies TourSamples<typeof inviteScreens>;
