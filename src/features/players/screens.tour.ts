import type { Demo, TourSamples } from '@/navigation';
import type { playerScreens } from './screens';

export const playerSamples = {
  PlayersSearchModal: async (demo: Demo) => ({ leagueId: (await demo.loadLeague()).leagueId }),
} satisfies TourSamples<typeof playerScreens>;
