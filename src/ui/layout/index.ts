export { AndroidBackHandler } from './android_back_handler';
export { AndroidStatusBarPadding } from './android_status_bar_padding';
export { Held } from './held';
export { Center, FlexFill, Row } from './layout_views';
export { SafeAreaBottomContainer } from './safe_area_bottom_container';
