export { LeagueCard } from './league_card';
export { CardLink } from './card_link';
