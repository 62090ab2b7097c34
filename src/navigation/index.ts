export {
  ChatModalDeltaYProvider,
  useChatModalContext,
  useChatModalDeltaYContext,
} from './chat_modal/drag_offsets';
export {
  PersistentModalNavigator,
  useIsModalInFront,
} from './chat_modal/persistent_modal_navigator';
export {
  getChatContainerHeight,
  getChatPanelSizes,
  getLeagueChatModalSnapPoints,
  LEAGUE_HEADER_HEIGHT,
} from './chat_modal/sizes';
export {
  navigateContent,
  navigateContentNested,
  navigatePushContent,
  resetContent,
  resetContentNested,
} from './content_panel';
export { AppCrashScreen } from './crash/app_crash_screen';
export { ErrorBoundary, ErrorBoundaryWithReporting } from './crash/error_boundary';
export { ChatHeader } from './headers/chat_header';
export { CollapsingTitleScreen, useRevealOnPage } from './headers/collapsing_title_screen';
export { DefaultHeader, type DefaultHeaderProps } from './headers/default_header';
export {
  getDarkHeaderStyleWithoutBottomBorder,
  getHeaderStyleWithoutBottomBorder,
  getScreenOptionsNoTitleWithOptionalBackbutton,
} from './headers/header_styles';
export { IndexScreenHeader, type IndexScreenHeaderProps } from './headers/index_screen_header';
export { PreferencesMenu } from './headers/preferences_menu';
export type { SearchControls } from './headers/searching_header';
export {
  openCenterPanel,
  openChannel,
  openChooseGame,
  openDraftList,
  openFriends,
  openLeague,
  openLeftPanel,
  openMentions,
  openMyFeed,
  openPicksIntro,
  openSoloOverUnder,
} from './main_area/openers';
export { CustomModalCardStyleInterpolator, FADE_OVERLAY } from './main_stack/card_options';
export { loadNavigators } from './main_stack/load_navigators';
export { MainStackNavigator } from './main_stack/main_stack_navigator';
export { MAIN_TABS } from './main_stack/main_tabs';
export { useInitialSelectedLeagueId, useInitialTab } from './main_stack/remembered_place';
export { offerBack, useClosing, useDiscardQuestion } from './main_stack/use_discard_question';
export { useSessionPersistedNavigator } from './main_stack/use_session_persisted_navigator';
export { GlobalModalHost } from './modal_hosts/global_modal_host';
export { GlobalModals } from './modal_hosts/global_modals';
export type { ModalContent, ModalTable } from './modal_hosts/modal_state';
export { DeclaredSheets, NamedSheet } from './modal_hosts/named_sheet';
export { kitScreens } from './modal_hosts/screens';
export { NAV_THEME } from './nav_theme';
export {
  dismissStack,
  getCurrentMainRouteData,
  getIsModalOpen,
  getLandscapeRightPanelNavigator,
  getMainState,
  hasLeft,
  hasUnsent,
  isDeclared,
  markPlace,
  navigateFromOutside,
  navigateMain,
  navigateMainNested,
  pushMain,
  replaceMain,
  resetMain,
  setIsModalOpen,
  setLandscapeRightPanelNavigator,
  setMainNavigator,
  trackScreenMobile,
} from './navigation_service';
export {
  findRouteFromNavigationStateRecursive,
  focusedRoute,
  getActiveRouteFromNavigationStateRecursive,
  getActiveTab,
  getActiveTabRoute,
  getLeagueIdFromParams,
  isOnFocusedChain,
  type RouteNode,
  routeNamed,
  type StateNode,
} from './navigation_state';
export { handleUnhandledAction, notePanelMove, windowHistory } from './panels';
export { DeclaredStack } from './routes/declared_routes';
export { DeferredRoutes, useRoutes } from './routes/deferred_routes';
export { getFirstRoute, getRootNavigator } from './routes/gate_navigators';
export { LazyModule, lazyScreen, useLazyModule } from './routes/lazy_screen';
export type * from './routes/route_names';
export {
  createRouteRenderer,
  type NavigationRouteRegistry,
  type RouteRenderer,
} from './routes/route_registry';
export {
  declareScreens,
  type GateSlotName,
  modal,
  type RouteOptions,
  type ScreenEntry,
  type ScreenInterface,
  type StackOptions,
  screen,
  stack,
} from './routes/screen_interface';
export type * from './routes/tour_samples';
export { type AppNavigation, useAppNavigation } from './routes/use_app_navigation';
export {
  BASE_BOTTOM_TAB_BAR_HEIGHT,
  useBottomTabBarControls,
  useReliableBottomTabBarHeight,
  withReliableBottomTabBarHeight,
} from './tab_bars/use_bottom_tab_bar_controls';
export { TabletModalCompat } from './tablet_modal_compat';
export { type AppNavigationProps, withAppNavigation } from './with_app_navigation';
export { findTabNavigation, withTabIndexScreenControls } from './with_tab_index_screen_controls';
