import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { Touchable } from '@/ui/buttons';
import { useDidUpdateEffect } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { tellRoom, useCommishPick, useRoom, useRoomEvents } from '../room';

const DIGITS = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
];

/** Types an amount. It covers tabs and lists; the player and the offer stay in sight. */
export function AuctionNumPad() {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const { draftId } = useRoom();
  const [isShown, setIsShown] = useState(false);
  // Then the room has a footer.
  const keyStyle = [styles.key, !!useCommishPick() && styles.low];
  const status = useAppSelector((state) => selectDraft(state, draftId)?.status);
  useDidUpdateEffect(() => setIsShown(false), [status]);
  useRoomEvents('auction_draft', {
    show_num_pad() {
      setIsShown(true);
      tellRoom({ type: 'draftboard_panel', action: 'default', draftId });
    },
    hide_num_pad: () => setIsShown(false),
  });
  if (!isShown) return null;

  const enter = (num: number) =>
    tellRoom({ type: 'auction_draft', action: 'num_pad_entry', draftId, num });
  const digit = (num: number) => (
    <Touchable key={num} onPress={() => enter(num)} style={[keyStyle, styles.digit]}>
      <AppText style={styles.number}>{num}</AppText>
    </Touchable>
  );
  return (
    <View style={styles.pad}>
      {DIGITS.map((row) => (
        <Row key={row[0]} style={styles.row}>
          {row.map(digit)}
        </Row>
      ))}
      <Row style={styles.row}>
        <Touchable
          onPress={() => tellRoom({ type: 'auction_draft', action: 'hide_num_pad', draftId })}
          style={keyStyle}
        >
          <AppText style={styles.cancel}>CANCEL</AppText>
        </Touchable>
        {digit(0)}
        <Touchable
          accessibilityLabel="Delete"
          onPress={() => tellRoom({ type: 'auction_draft', action: 'num_pad_back', draftId })}
          style={keyStyle}
        >
          <Icon color={primaryText} name="backspace-outline" size={24} />
        </Touchable>
      </Row>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  pad: {
    position: 'absolute',
    inset: 0,
    gap: 4,
    paddingTop: 4,
    backgroundColor: theme.backgroundDark,
  },
  row: { justifyContent: 'space-around', paddingHorizontal: 24 },
  key: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  low: { height: 44 },
  digit: { borderRadius: 28, backgroundColor: theme.backgroundCard },
  number: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 24, color: theme.primaryText },
  cancel: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, color: theme.secondaryText },
}));
