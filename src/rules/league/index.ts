export { type FirstRoundMatch, getPlayoffBracketConfiguration } from './playoff_bracket';
export { getPredraftRewardData, type PredraftReward } from './predraft_rewards';
export { sortRostersByLeagueStanding } from './standing';
