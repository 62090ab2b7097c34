/*
 * Gives the carousel modal sample parameters: one set without a game, and others with a running or
 * a coming game.
 */
import { gameOf } from '@/features/scores/screens.tour';
import type { TourSamples } from '@/navigation';
import type { linesCarouselScreens } from './screens';

export const linesCarouselSamples = {
  player_lines_carousel: {
    everybody: () => ({ sport: 'nba', noGameSelected: true }),
    running: gameOf('nba', 'in_game'),
    ahead: gameOf('nfl', 'pre_game'),
  },
} satisfies TourSamples<typeof linesCarouselScreens>;
