export { getBestballWinChance } from './best_ball_chance';
export { getPlayerVariance, type PlayerOutcome, prob } from './player_outcomes';
export { getWinProbability, type WinProbabilities, winPercentage } from './win_probability';
