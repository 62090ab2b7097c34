import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useKeyboardHeight } from '@/ui/hooks';
import { SwipeModal } from '@/ui/sheets';
import { AddDropPlayerSheet, type AddDropPlayerSheetProps } from './add_drop_player_sheet';

const SPACE_ABOVE = 16;

/** The add sheet as high as the window allows. */
export function LeagueAddPlayerModal(props: AddDropPlayerSheetProps) {
  const bars = useAppSelector(
    ({ device }) => device.statusBarHeightIncludingNotch + device.softMenuBarHeight,
  );
  const { keyboardHeight } = useKeyboardHeight();
  const lift = Platform.OS === 'android' ? keyboardHeight : 0;
  const height = useWindowDimensions().height - bars - SPACE_ABOVE - lift;
  return (
    <View style={[styles.box, { height }]}>
      <AddDropPlayerSheet {...props} />
    </View>
  );
}

/** The same above another sheet, which the global one would replace. */
export function LeagueAddPlayerMultipleModal({
  visible,
  ...sheet
}: AddDropPlayerSheetProps & { visible: boolean }) {
  return (
    <SwipeModal
      hasGrip={false}
      isBottomAlign
      isFluidHeight
      label="Add player"
      onClose={sheet.onClose}
      visible={visible}
    >
      <LeagueAddPlayerModal {...sheet} />
    </SwipeModal>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1 } });
