import { crown, medal } from '../art/prizes';

/** The awards of the weekly report. */
export const weeklyReportImages = {
  best_winner: medal('trophy', 'gold'),
  highest_loser: medal('heart-dislike', 'purple'),
  lowest_winner: medal('dice', 'green'),
  narrow_winner: medal('contract', 'aqua'),
  worst_manager: medal('thumbs-down', 'orange'),
  worst_team: medal('trash', 'red'),
  podium_winner: crown(40),
  top_pick_dark: medal('trending-up', 'mint'),
  top_pick_light: medal('trending-up', 'mint', 'light'),
  worst_pick_dark: medal('trending-down', 'salmon'),
  worst_pick_light: medal('trending-down', 'salmon', 'light'),
} as const;
