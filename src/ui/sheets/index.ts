export { GestureModal, type GestureModalProps } from './gesture_modal';
export { LayerOutlet, LayerProvider } from './layers';
export { MaxModalWidth, SPACE_ABOVE_SHEET, useModalSize } from './modal_size';
export { SwipeModal, type SwipeModalProps } from './swipe_modal';
