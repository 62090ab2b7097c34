import { chatSamples } from '@/features/chat/screens.tour';
import { leagueDmSamples } from '@/features/direct_messages/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import type { leagueHomeScreens } from './screens';

const inLeague = (name?: string) => async (demo: Demo) => ({
  leagueId: (await demo.loadLeague(name)).leagueId,
});

export const leagueHomeSamples = {
  ...leagueDmSamples,
  ...chatSamples,
  LeagueChatScreen: inLeague(),
  'LeaguesDetailScreen:Screen': { season: inLeague(), draft: inLeague('Back Porch Bowl') },
} satisfies TourSamples<typeof leagueHomeScreens>;
