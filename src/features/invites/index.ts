export { copyInviteLink, type Invitation, shareInviteLink } from './invitation';
export { InviteFriendsSearchList } from './invite_friends_search_list';
export { InviteLinkBlock } from './invite_link_block';
export { useAddressBook } from './use_address_book';
export { UserSearchResults } from './user_search_results';
