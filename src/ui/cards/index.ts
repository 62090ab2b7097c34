export { BannerUI } from './banner';
export { CardLink } from './card_link';
export { LeagueCard } from './league_card';
