export { CarouselTabBar } from './bars/carousel_tab_bar';
export { IconTabBar } from './bars/icon_tab_bar';
export { NeonTabBar } from './bars/neon_tab_bar';
export { PillTabBar } from './bars/pill_tab_bar';
export { SliderTabBar } from './bars/slider_tab_bar';
export { useDeepLinkSubTabKeyNavigation, useDeepLinkTabKeyNavigation } from './deep_link_tabs';
export { InnerKeyProvider, useInnerTabViewContext } from './inner_key';
export { useTabViewContext } from './tab_context';
export { TabView } from './tab_view';
