/*
 * Pairs the player screens with `inLeague()` samples, their names checked against `playerScreens`
 * by `satisfies`.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { playerScreens } from './screens';

export const playerSamples = {
  PlayerNewsModal: inLeague(),
  PlayersSearchModal: inLeague(),
} satisfies TourSamples<typeof playerScreens>;
