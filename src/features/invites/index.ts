export type { Invitation } from './invitation';
export { InviteFriendsSearchList } from './invite_friends_search_list';
export { useAddressBook } from './use_address_book';
export { UserSearchResults } from './user_search_results';
