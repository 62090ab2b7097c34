import { chooseRootNavigator } from './root_choice';

const signedOut = {
  isShowInviteScreens: false,
  isShowLoggedInScreens: false,
  isShowNewUserOnboadingScreens: false,
  hasRequiredLegalAgreements: false,
  isShowMainNavigatorScreens: false,
};

it('shows the main screens only with a session', () => {
  expect(chooseRootNavigator(signedOut)).toBe('AuthNavigator');
  expect(chooseRootNavigator({ ...signedOut, isShowLoggedInScreens: true })).toBe('MainNavigator');
});
