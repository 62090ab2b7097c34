/*
 * Lists hockey's counts; one of zero, even goals against, gives no chip.
 */
import { count } from './tables';

export const HOCKEY_CHIPS = [
  count('GA', 'goalie_goals_against'),
  count('SV', 'goalie_saves'),
  count('G', 'goals'),
  count('A', 'assists'),
  count('S', 'shots'),
  count('PPP', 'powerplay_points'),
  count('BKS', 'blocked_shots'),
];
