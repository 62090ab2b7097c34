/*
 * Shows nine digit keys and compares everything typed so far with the developer code on each
 * press. A match dispatches the unlocking; otherwise the digit is added to what was typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildSettings } from '@/core/config';
import { useAppDispatch } from '@/core/store';
import { unlockDeveloperMenu } from '@/state/debug';
import { OutlineButton } from '@/ui/buttons';
import { ColorsV2 } from '@/ui/theme';

/**
 * Without a zero key, only a code made of the digits 1 to 9 can be entered.
 */
const ROWS = ['123', '456', '789'];

/** Nothing typed can be taken back: after a wrong digit the screen must be opened anew. */
export function UnlockKeypad() {
  const dispatch = useAppDispatch();
  const [sledge, setSledge] = useState('');

  const press = (digit: string) => {
    // The whole input must match, not just its end: for a code of 258, typing 9258 unlocks
    // nothing.
    if (sledge + digit === buildSettings.developerCode) dispatch(unlockDeveloperMenu(true));
    else setSledge(sledge + digit);
  };

  return (
    <View style={styles.keypad}>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          {[...row].map((digit) => (
            <OutlineButton
              borderColor={
                sledge.includes(digit) ? ColorsV2.APP_AQUAMARINE : ColorsV2.MASCOT_ORANGE
              }
              height={50}
              key={digit}
              onPress={() => press(digit)}
              style={styles.key}
              text={digit}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  keypad: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingBottom: 64 },
  row: { flexDirection: 'row', gap: 16 },
  key: { width: 72 },
});
