import { useAppSelector } from '@/core/store';
import { AppWindowDimensions } from '../hooks/window_dimensions';
import { GestureModal, type GestureModalProps } from './gesture_modal';
import { GrabHandle } from './grab_handle';
import { SPACE_ABOVE_SHEET, useModalSize } from './modal_size';

type Shared =
  | 'visible'
  | 'onClose'
  | 'label'
  | 'dragEnabled'
  | 'coverScreen'
  | 'avoidKeyboard'
  | 'onModalShow'
  | 'children';

export interface SwipeModalProps extends Pick<GestureModalProps, Shared> {
  isBottomAlign?: boolean;
  /** Nearly the whole window, unless given. */
  height?: number | '100%';
  /** As high as its content, in place of `height`. */
  isFluidHeight?: boolean;
  /** What a bottom sheet leaves free below the status bar. */
  marginTop?: number;
  androidStatusBarColor?: string;
  /** A bottom sheet has one, unless its content draws a top edge of its own. */
  hasGrip?: boolean;
}

/** A sheet that a screen keeps in its own state. Its content brings its own background. */
export function SwipeModal({
  isBottomAlign = false,
  isFluidHeight = false,
  height: givenHeight,
  marginTop = 0,
  androidStatusBarColor = '#111',
  hasGrip = isBottomAlign,
  children,
  ...modal
}: SwipeModalProps) {
  const device = useAppSelector((state) => state.device);
  const { width } = useModalSize();
  // On Android both are the same bar.
  const below = Math.max(device.safeAreaBottom, device.softMenuBarHeight);
  const height = givenHeight ?? device.height - SPACE_ABOVE_SHEET - below;

  return (
    <GestureModal
      {...modal}
      backdropOpacity={0.5}
      contentContainerStyle={isFluidHeight ? { width } : { width, height }}
      position={isBottomAlign ? 'bottom' : 'center'}
      statusBarColor={androidStatusBarColor}
      style={isBottomAlign && { paddingTop: device.statusBarHeightIncludingNotch + marginTop }}
    >
      <AppWindowDimensions.Provider height={height === '100%' ? undefined : height} width={width}>
        {children}
        {hasGrip && <GrabHandle />}
      </AppWindowDimensions.Provider>
    </GestureModal>
  );
}
