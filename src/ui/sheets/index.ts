export { BottomSheetModal, type BottomSheetModalProps, SHEET_LOOK } from './bottom_sheet_modal';
export { closeThen } from './close_then';
export { GestureModal, type GestureModalProps } from './gesture_modal';
export { GrabHandle } from './grab_handle';
export {
  Layer,
  LayerOutlet,
  LayerOwner,
  LayerProvider,
  useCoverLayers,
  useIsCovered,
} from './layers';
export { MaxModalWidth, SPACE_ABOVE_SHEET, useModalSize } from './modal_size';
export { OverlayModal, type OverlayModalProps } from './overlay_modal';
export { PromptDialogStyles } from './prompt_dialog_styles';
export { SafeBlurView } from './safe_blur_view';
export { SHEET_HEADER_HEIGHT, SheetCard } from './sheet_card';
export { SwipeModal, type SwipeModalProps } from './swipe_modal';
export { useSelfOpening } from './use_self_opening';
