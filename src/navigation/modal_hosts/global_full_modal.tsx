import type { ModalHostParams } from '@/core/message_bus';
import { AppWindowDimensions } from '@/ui/hooks';
import { GestureModal, useModalSize } from '@/ui/sheets';
import { ColorsV2 } from '@/ui/theme';
import { type ModalTable, NO_MODAL } from './modal_state';
import { useGlobalModal } from './use_global_modal';

/** Shows the full-screen layers that any code opens by name. */
export function GlobalFullModal({ contents }: { contents: ModalTable }) {
  const { content, modalParams, animation, opening, close, visible, label } = useGlobalModal(
    'global_full_modal',
    contents,
  );
  const size = useModalSize();
  if (opening === NO_MODAL.opening) return null;

  const { backdropColor, backdropOpacity = 0.9 }: ModalHostParams = modalParams;
  const backdrops = {
    fade: { backdropColor, backdropOpacity, statusBarColor: ColorsV2.LEFT_PANEL_BACKGROUND },
    none: { backdropOpacity: 0.5 },
  };

  return (
    <GestureModal
      {...backdrops[animation]}
      animation={animation}
      contentContainerStyle={size}
      key={opening}
      label={label}
      onClose={close}
      position="center"
      visible={visible}
    >
      <AppWindowDimensions.Provider {...size}>
        {content && <content.component onClose={close} {...modalParams} />}
      </AppWindowDimensions.Provider>
    </GestureModal>
  );
}
