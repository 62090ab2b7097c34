import { chatSamples } from '@/features/chat/screens.tour';
import { leagueDmSamples } from '@/features/direct_messages/screens.tour';
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { leagueHomeScreens } from './screens';

export const leagueHomeSamples = {
  ...leagueDmSamples,
  ...chatSamples,
  LeagueChatScreen: inLeague(),
  PinnedCommentsScreen: inLeague(),
  'LeaguesDetailScreen:Screen': { season: inLeague(), draft: inLeague('Back Porch Bowl') },
} satisfies TourSamples<typeof leagueHomeScreens>;
