/** The navigators that can fill the window, one at a time. */
export type RootNavigatorName =
  'InviteNavigator' | 'OnboardingNavigator' | 'TermsNavigator' | 'MainNavigator' | 'AuthNavigator';

export type TabName = 'FantasyTab' | 'ScoresTab' | 'PicksTab' | 'FeedTab' | 'MinisTab';

type SkeletonName = RootNavigatorName | 'MainLeftDrawer' | 'MainBottomTabs' | TabName;

/**
 * The text by which a navigator or a screen is addressed. Features contribute most of the names,
 * so any text is allowed; the skeleton's names are listed for completion in the editor.
 */
export type RouteName = SkeletonName | (string & {});
