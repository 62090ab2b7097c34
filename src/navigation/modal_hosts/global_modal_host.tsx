import { View } from 'react-native';
import type { ModalHostParams } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { AppWindowDimensions } from '@/ui/hooks';
import { GestureModal, useModalSize } from '@/ui/sheets';
import { createThemedStyleSheet } from '@/ui/theme';
import type { ModalTable } from './modal_state';
import { useGlobalModal } from './use_global_modal';

const BACKDROP_OPACITY = 0.4;
const LANDSCAPE_BACKDROP_OPACITY = 0.8;
/** What a sheet always leaves visible of the screen behind it. */
const SPACE_ABOVE_SHEET = 40;

/** Shows the sheets that any code opens by name. */
export function GlobalModalHost({ contents }: { contents: ModalTable }) {
  const { content, modalParams, modalPosition, opening, close, ...sheet } = useGlobalModal(
    'global_modal',
    contents,
  );
  const { width, height } = useModalSize();
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  const styles = themed.useThemedStyles();

  const params: ModalHostParams = modalParams;
  const { backdropColor, backdropOpacity = BACKDROP_OPACITY } = params;
  const hasHandle = modalPosition === 'bottom' && !content?.hideGrabHandle && !params.hideTopArrow;

  const closeFromContent = () => {
    if (close()) params.onClose?.();
  };

  return (
    <GestureModal
      backdropColor={backdropColor}
      backdropOpacity={isLandscape ? LANDSCAPE_BACKDROP_OPACITY : backdropOpacity}
      onClose={closeFromContent}
      position={modalPosition}
      preventClose={sheet.modalPreventClose}
      label="Sheet"
      contentContainerStyle={{
        width,
        maxHeight: sheet.modalMaxHeight ?? height - SPACE_ABOVE_SHEET,
      }}
      visible={sheet.visible}
    >
      <AppWindowDimensions.Provider height={height} width={width}>
        {hasHandle && (
          <View style={styles.handleStrip}>
            <View style={styles.handle} />
          </View>
        )}
        {content && <content.component key={opening} {...modalParams} onClose={closeFromContent} />}
      </AppWindowDimensions.Provider>
    </GestureModal>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  handleStrip: { height: 28, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 52, height: 5, borderRadius: 3, backgroundColor: theme.gray300 },
}));
