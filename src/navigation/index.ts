export * from './content_panel';
export { DefaultHeader, type DefaultHeaderProps } from './headers/default_header';
export { IndexScreenHeader, type IndexScreenHeaderProps } from './headers/index_screen_header';
export { type LazyComponent, lazyScreen } from './lazy_screen';
export { CustomModalCardStyleInterpolator } from './main_stack/card_options';
export { MainStackNavigator } from './main_stack/main_stack_navigator';
export { useInitialSelectedLeagueId, useInitialTab } from './main_stack/remembered_place';
export { GlobalModalHost } from './modal_hosts/global_modal_host';
export { GlobalModals } from './modal_hosts/global_modals';
export type { ModalContent, ModalTable } from './modal_hosts/modal_state';
export { NAV_THEME } from './nav_theme';
export * from './navigation_service';
export * from './navigation_state';
export type { RootNavigatorName, RouteName, TabName } from './route_names';
export {
  createRouteRenderer,
  type NavigationRouteRegistry,
  type RouteRenderer,
} from './route_registry';
export type { ScreenDeclarer, ScreenInterface, ScreenSlot } from './screen_interface';
export {
  BASE_BOTTOM_TAB_BAR_HEIGHT,
  useBottomTabBarControls,
  useReliableBottomTabBarHeight,
} from './tab_bars/use_bottom_tab_bar_controls';
export { TabletModalCompat } from './tablet_modal_compat';
export { type AppNavigationProps, withAppNavigation } from './with_app_navigation';
export { withTabIndexScreenControls } from './with_tab_index_screen_controls';
