/*
 * Puts the taunt entry, if there is an opponent, above the mascot picker in a sheet of computed
 * height. The height follows the keyboard: the sheet shrinks by what the keyboard covers. The
 * entry reports its focus to `isWriting`, which hides the close button, and a sent taunt closes
 * the modal through `onClose`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { CloseIconButton } from '@/ui/buttons';
import { useKeyboardHeight } from '@/ui/hooks';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { LeagueMascotPicker, type LeagueMascotPickerProps } from './league_mascot_picker';
import { MascotTauntEntry } from './mascot_taunt_entry';

interface LeagueMascotPickerModalProps extends LeagueMascotPickerProps {
  /** There is an opponent to say something to. */
  showTaunt?: boolean;
  onClose: () => void;
}

const TAUNT_HEIGHT = 56;
const LEAST_HEIGHT = 300;
const GRIP_ROOM = 16;

/** Chooses how a member is represented in one week: the mascot, its mood and its taunt. */
export function LeagueMascotPickerModal(props: LeagueMascotPickerModalProps) {
  const { leagueId, round, showTaunt, onClose } = props;
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const bottom = useAppSelector(({ device }) => device.safeAreaBottom);
  const { keyboardVisible, maxKeyboardHeight } = useKeyboardHeight();
  // Follows the focus alone, so the close button returns on blur even if some text is left in the
  // entry.
  const [isWriting, setIsWriting] = useState(false);
  const covered = keyboardVisible ? maxKeyboardHeight : 0;
  // With a keyboard of 320 and a taunt, this is max(376, 300) + 56 = 432, and 112 while the
  // keyboard is up. With a height of 0 the minimum applies: 300 + 56 = 356. The grip room and the
  // safe area are added in the style below.
  const height =
    Math.max(maxKeyboardHeight + TAUNT_HEIGHT, LEAST_HEIGHT) +
    (showTaunt ? TAUNT_HEIGHT : 0) -
    covered;

  // `itemsPerRow` stands after the spread, so 4 replaces whatever the caller passed.
  return (
    <View style={[styles.sheet, { height: height + GRIP_ROOM + bottom, paddingBottom: bottom }]}>
      {showTaunt && (
        <View style={styles.taunt}>
          <View style={styles.entry}>
            <MascotTauntEntry
              leagueId={leagueId}
              leg={round}
              onFocus={setIsWriting}
              onMessageSent={onClose}
            />
          </View>
          {!isWriting && <CloseIconButton color={primaryText} onPress={onClose} size={24} />}
        </View>
      )}
      <View style={local.picker}>
        <LeagueMascotPicker {...props} itemsPerRow={4} />
      </View>
    </View>
  );
}

const local = StyleSheet.create({ picker: { flex: 1, overflow: 'hidden' } });

const themed = createThemedStyleSheet((theme) => ({
  sheet: {
    flexShrink: 1,
    paddingTop: GRIP_ROOM,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  taunt: {
    flexDirection: 'row',
    alignItems: 'center',
    height: TAUNT_HEIGHT,
    paddingLeft: 16,
    paddingRight: 8,
  },
  entry: { flex: 1 },
}));
