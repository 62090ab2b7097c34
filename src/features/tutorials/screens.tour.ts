/*
 * Gives sample parameters for some of the tutorial screens, one function for each state worth
 * showing; satisfies checks them against tutorialScreens and keeps their exact types.
 */
import type { TourSamples } from '@/navigation';
import type { tutorialScreens } from './screens';
import { getTutorialVideoUrl } from './videos/tutorial_videos';

export const tutorialSamples = {
  VideoScreen: () => ({ title: 'Tavolen Dynasty 101', videoUrl: getTutorialVideoUrl('dynasty') }),
  tutorial_swiper: {
    plain: () => ({}),
    // Waits for a league to take its name, avatar and team count from; username stays undefined
    // while the store has no user.
    invited: async ({ getState, loadLeague }) => {
      const { league } = await loadLeague();
      return {
        invitedUser: true,
        username: getState().auth.user?.display_name,
        leagueName: league.name,
        leagueAvatar: league.avatar,
        subDescription: `${league.total_rosters} teams`,
      };
    },
  },
  league_intro_video: { basketball: () => ({ sport: 'nba' }), lol: () => ({ sport: 'lec' }) },
} satisfies TourSamples<typeof tutorialScreens>;
