import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { useKeyboardHeight } from '@/ui/hooks';
import { SwipeModal } from '@/ui/sheets';
import { AddDropPlayerSheet, type AddDropPlayerSheetProps } from './add_drop_player_sheet';
import { LolSwapPlayerModal } from './lol_swap_player_modal';

const SPACE_ABOVE = 16;

/** The add sheet as high as the window allows. */
function HighSheet(props: AddDropPlayerSheetProps) {
  const bars = useAppSelector(
    ({ device }) => device.statusBarHeightIncludingNotch + device.softMenuBarHeight,
  );
  const { keyboardHeight } = useKeyboardHeight();
  const height = useWindowDimensions().height - bars - SPACE_ABOVE - keyboardHeight;
  return (
    <View style={[styles.box, { height }]}>
      <AddDropPlayerSheet {...props} />
    </View>
  );
}

/** The sheet that adds a player, in the form that his sport has for it. */
export const LeagueAddPlayerModal = (props: AddDropPlayerSheetProps) =>
  isLeagueOfLegends(props.sport) ? <LolSwapPlayerModal {...props} /> : <HighSheet {...props} />;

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
