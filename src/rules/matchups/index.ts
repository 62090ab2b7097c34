export {
  getAllStartersFromMatchupsInLeague,
  getAvgFPTS,
  getAvgStartSitAccuracy,
  getLegPoints,
  listStarters,
} from './averages';
export { calculateLeagueAverage } from './league_median';
export { getOptimalLineup, type OptimalLineup } from './optimal_lineup';
export { getLeagueTeamSummary, type LeagueTeamSummary } from './team_summary';
