export { AndroidBackHandler } from './android_back_handler';
export { AndroidStatusBarPadding } from './android_status_bar_padding';
export { AnimatedHeaderContainer } from './animated_header_container';
export { Held } from './held';
export { InTurn } from './in_turn';
export { LateRow } from './late_row';
export { Center, CLIPPED, FlexFill, Row } from './layout_views';
export { PageFoot } from './page_foot';
export { SafeAreaBottomContainer } from './safe_area_bottom_container';
