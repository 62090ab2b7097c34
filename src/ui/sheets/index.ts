export { GestureModal, type GestureModalProps } from './gesture_modal';
export { Layer, LayerOutlet, LayerProvider } from './layers';
export { MaxModalWidth, SPACE_ABOVE_SHEET, useModalSize } from './modal_size';
export { SwipeModal, type SwipeModalProps } from './swipe_modal';
export { BottomSheetModal, type BottomSheetModalProps } from './bottom_sheet_modal';
export { OverlayModal, type OverlayModalProps } from './overlay_modal';
export { PromptDialogStyles } from './prompt_dialog_styles';
