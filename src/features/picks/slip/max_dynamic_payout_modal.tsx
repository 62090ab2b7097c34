import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { getMaxDynamicMultipierOdds } from '@/rules/picks';
import { addDismissal } from '@/state/user';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { SelectedLine } from './picks_events';
import { MAX_PAYOUT_DISMISSAL, selectLine } from './select_line';
import { SlipNotice } from './slip_notice';

interface MaxDynamicPayoutModalProps {
  isVisible: boolean;
  /** With true, the slip is to be shown. */
  onClose: (showSlip: boolean) => void;
  /** The line that was held back. */
  selectedLineInfo: SelectedLine | undefined;
}

/** Asks whether a line is wanted that can't raise the payout any more. */
export function MaxDynamicPayoutModal({ isVisible, onClose, ...line }: MaxDynamicPayoutModalProps) {
  return (
    <BottomSheetModal
      {...SHEET_LOOK}
      icon={undefined}
      isVisible={isVisible}
      label="Max payout reached"
      onClose={() => onClose(false)}
      padding={24}
      title={undefined}
    >
      <Notice {...line} onClose={onClose} />
    </BottomSheetModal>
  );
}

function Notice({
  onClose,
  selectedLineInfo: line,
}: Omit<MaxDynamicPayoutModalProps, 'isVisible'>) {
  const dispatch = useAppDispatch();
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const [isLast, setIsLast] = useState(false);
  const most = getMaxDynamicMultipierOdds();

  const leave = (showSlip: boolean) => {
    if (isLast) dispatch(addDismissal(MAX_PAYOUT_DISMISSAL, 'true'));
    onClose(showSlip);
  };
  const add = () => {
    leave(false);
    if (line) dispatch(selectLine(line, true));
  };

  return (
    <SlipNotice
      current={`${most}x payout`}
      icon="wallet"
      onClose={() => leave(false)}
      text={`Entry is already at the max payout of ${most}x. Adding this line will not increase payout.`}
      title="Max payout reached"
    >
      <OptionPressable
        kind="checkbox"
        onPress={() => setIsLast(!isLast)}
        selected={isLast}
        style={styles.choice}
      >
        <Icon
          color={isLast ? MARK : theme.primaryText}
          name={isLast ? 'checkmark-circle' : 'ellipse-outline'}
          size={24}
        />
        <AppText style={styles.words}>{"Don't show me this again"}</AppText>
      </OptionPressable>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <OutlineButton
            borderColor={theme.primaryText}
            height={48}
            onPress={add}
            text="ADD LINE"
          />
        </View>
        <View style={styles.button}>
          <GradientButton
            gradient={theme.gradients.lilac}
            onPress={() => leave(true)}
            text="View entry"
          />
        </View>
      </View>
    </SlipNotice>
  );
}

const MARK = '#BD65FF';

const themed = createThemedStyleSheet((theme) => ({
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  words: { ...Fonts.Styles.Body2, color: theme.primaryText },
  buttons: { flexDirection: 'row', gap: 16, paddingTop: 8 },
  button: { flex: 1 },
}));
