export { BannerUI } from './banner';
export { CardLink } from './card_link';
export { LeagueSectionCard } from './league_section_card';
