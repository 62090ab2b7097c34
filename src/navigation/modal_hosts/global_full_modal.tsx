import { View } from 'react-native';
import { AppWindowDimensions } from '@/ui/hooks';
import { GestureModal, useModalSize } from '@/ui/sheets';
import type { ModalTable } from './modal_state';
import { useGlobalModal } from './use_global_modal';

const BACKDROP_OPACITY = 0.9;

/** Shows the full-screen layers that any code opens by name. */
export function GlobalFullModal({ contents }: { contents: ModalTable }) {
  const { content, modalParams, opening, close, visible } = useGlobalModal(
    'global_full_modal',
    contents,
  );
  const size = useModalSize();
  const { backdropColor, backdropOpacity = BACKDROP_OPACITY } = modalParams as {
    backdropColor?: string;
    backdropOpacity?: number;
  };

  return (
    <GestureModal
      animation="fade"
      backdropColor={backdropColor}
      backdropOpacity={backdropOpacity}
      onClose={close}
      position="center"
      label="Sheet"
      contentContainerStyle={size}
      visible={visible}
    >
      <AppWindowDimensions.Provider {...size}>
        <View style={size}>
          {content && <content.component key={opening} onClose={close} {...modalParams} />}
        </View>
      </AppWindowDimensions.Provider>
    </GestureModal>
  );
}
