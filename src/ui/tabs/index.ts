export * as AppTabView from './app_tab_view';
export { SportTabBarWithFilters } from './bars/sport_tab_bar_with_filters';
export type { DeepLinkTabParams } from './deep_link_tabs';
export { DeferredFreeze } from './deferred_freeze';
export { useTabViewContext } from './tab_context';
export { AppTabViewCustom, type TabViewHandle, type TabViewProps } from './tab_view';
export type * from './types';
