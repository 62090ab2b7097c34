export { DragScrollView, type DragScrollViewProps } from './drag_scroll_view';
export type { SnapPoint } from './snap_points';
export { SnapView, type SnapViewHandle, type SnapViewProps } from './snap_view';
