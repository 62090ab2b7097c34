import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { ModalHostParams } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { AppWindowDimensions } from '@/ui/hooks';
import { GestureModal, GrabHandle, SPACE_ABOVE_SHEET, useModalSize } from '@/ui/sheets';
import { useGetTheme } from '@/ui/theme';
import { type ModalTable, NO_MODAL } from './modal_state';
import { useGlobalModal } from './use_global_modal';

const BACKDROP_OPACITY = 0.4;
const LANDSCAPE_BACKDROP_OPACITY = 0.8;

/** Shows the sheets that any code opens by name. */
export function GlobalModalHost({ contents }: { contents: ModalTable }) {
  const { content, modalParams, modalPosition, opening, close, ...sheet } = useGlobalModal(
    'global_modal',
    contents,
  );
  const { width, height } = useModalSize();
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  if (opening === NO_MODAL.opening) return null;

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
      // Each opening starts afresh, and above whatever has opened since the last.
      key={opening}
      label={sheet.label}
      contentContainerStyle={{
        width,
        maxHeight: sheet.modalMaxHeight ?? height - (content?.fillsWindow ? 0 : SPACE_ABOVE_SHEET),
      }}
      style={content?.fillsWindow && styles.wholeWindow}
      visible={sheet.visible}
    >
      <AppWindowDimensions.Provider height={height} width={width}>
        {hasHandle && params.showTopShadow && <TopShadow />}
        {content && <content.component {...modalParams} onClose={closeFromContent} />}
        {hasHandle && <GrabHandle />}
      </AppWindowDimensions.Provider>
    </GestureModal>
  );
}

function TopShadow() {
  const { modalShadowColorStart, modalShadowColorEnd } = useGetTheme();
  return (
    <LinearGradient colors={[modalShadowColorStart, modalShadowColorEnd]} style={styles.shadow} />
  );
}

const styles = StyleSheet.create({
  wholeWindow: { paddingTop: 0 },
  // It reaches under the sheet's round corners.
  shadow: { position: 'absolute', top: -28, left: 0, right: 0, height: 48 },
});
