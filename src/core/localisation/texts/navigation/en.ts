export const navigation = {
  back: 'Back',
  clearSearch: 'Clear search',
  fantasy: 'Fantasy',
  logOut: 'Log out',
  logOutQuestion: 'Log out of your account?',
  noInternet: 'NO INTERNET',
  profile: 'Profile',
  search: 'Search',
};
