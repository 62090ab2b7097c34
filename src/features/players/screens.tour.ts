import type { Demo, TourSamples } from '@/navigation';
import type { playerScreens } from './screens';

const inLeague = async (demo: Demo) => ({ leagueId: (await demo.loadLeague()).leagueId });

export const playerSamples = {
  PlayerNewsModal: inLeague,
  PlayersSearchModal: inLeague,
} satisfies TourSamples<typeof playerScreens>;
