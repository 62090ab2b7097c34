/*
 * Gives sample parameters for the sheet, covering the three scoring tables and a plain
 * description.
 */
import type { TourSamples } from '@/navigation';
import type { wagerInfoScreens } from './screens';

export const wagerInfoSamples = {
  wager_type_info_modal: {
    football: () => ({ sport: 'nfl', wagerType: 'fantasy_points' }),
    basketball: () => ({ sport: 'nba', wagerType: 'fantasy_points' }),
    baseball: () => ({ sport: 'mlb', wagerType: 'fantasy_points' }),
    // Not fantasy points, so the sheet shows a text instead of a table.
    oneKind: () => ({ sport: 'nfl', wagerType: 'kicking_points' }),
  },
} satisfies TourSamples<typeof wagerInfoScreens>;
