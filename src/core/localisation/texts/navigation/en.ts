/**
 * Holds the English navigation labels; `noInternet` is capitalised in the text itself, not by
 * styling.
 */
export const navigation = {
  back: 'Back',
  clearSearch: 'Clear search',
  fantasy: 'Fantasy',
  feed: 'Feed',
  logOut: 'Log out',
  logOutQuestion: 'Log out of your account?',
  minis: 'Minis',
  noInternet: 'NO INTERNET',
  picks: 'VUZER',
  profile: 'Profile',
  scores: 'Scores',
  search: 'Search',
};
