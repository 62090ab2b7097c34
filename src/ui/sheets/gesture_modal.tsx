import { useState } from 'react';
import { Held } from '../layout';
import { Layer } from './layers';
import { ModalSurface, type ModalSurfaceProps } from './modal_surface';

export interface GestureModalProps extends Omit<ModalSurfaceProps, 'onModalHide'> {
  /** False keeps it within the view that it stands in. */
  coverScreen?: boolean;
  /** It has left the screen. */
  onModalHide?: () => void;
}

/**
 * The one modal under all sheets, dialogs and menus: its content comes in above a dimmed screen, has
 * the keyboard and the screen reader to itself, and stays as it was while it leaves.
 */
export function GestureModal({ coverScreen = true, onModalHide, ...props }: GestureModalProps) {
  const { visible, children } = props;
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;

  const leave = () => {
    setIsDrawn(false);
    onModalHide?.();
  };
  const surface = (
    <ModalSurface {...props} onModalHide={leave}>
      <Held isHolding={!visible}>{children}</Held>
    </ModalSurface>
  );
  return coverScreen ? <Layer>{surface}</Layer> : surface;
}
