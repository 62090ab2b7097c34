export { LeaguesIndexScreen } from './league_experience';
export { FantasyTabScreensInterface } from './screens';
