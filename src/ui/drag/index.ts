export { DragFreeArea } from './drag_free_area';
export { DragScrollView } from './drag_scroll_view';
export { NavigationGestureView } from './navigation_gesture_view';
export type { NavigationGesture, NavigationGestureViewProps } from './navigation_gestures';
export { SidewaysStrip } from './sideways_strip';
export type { SnapPoint } from './snap_points';
export { SnapView, type SnapViewHandle } from './snap_view';
export { ZoomCanvas, type ZoomCanvasHandle } from './zoom_canvas';
