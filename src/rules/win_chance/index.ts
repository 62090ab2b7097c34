export { getBestballWinChance } from './best_ball_chance';
export { getPlayerVariance, prob } from './player_outcomes';
export { getWinProbability, winPercentage } from './win_probability';
