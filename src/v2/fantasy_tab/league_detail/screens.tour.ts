import { chatSamples } from '@/features/chat/screens.tour';
import { leagueDmSamples } from '@/features/direct_messages/screens.tour';
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { leagueHomeScreens } from './screens';

export const leagueHomeSamples = {
  ...leagueDmSamples,
  ...chatSamples,
  LeagueChatScreen: { contests: inLeague(), reports: inLeague('Back Porch Rift') },
  PinnedCommentsScreen: inLeague(),
  'LeaguesDetailScreen:Screen': {
    season: inLeague(),
    draft: inLeague('Back Porch Bowl'),
    pool: inLeague('Office Pool'),
    'finished pool': inLeague('Net Cutters'),
    lol: inLeague('Back Porch Rift'),
    'lol best of three': inLeague('Best of Three'),
    'lol over': inLeague('Spring Sprint'),
    'lol pool': inLeague('Rift Forecast'),
    'lol draft': inLeague('Summoned Friends'),
  },
} satisfies TourSamples<typeof leagueHomeScreens>;
