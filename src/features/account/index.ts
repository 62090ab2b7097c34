export { AccountPage } from './account_page';
export { CARD_AVATAR_WIDTH, PersonCard } from './person_card';
