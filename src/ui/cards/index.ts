export { LeagueCard } from './league_card';
