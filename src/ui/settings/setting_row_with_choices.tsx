/*
 * Shows a title and a capsule of buttons of which one is highlighted. The row keeps the choice in
 * its own state, so the highlight moves at once on a press, and `onSelected` then tells the owner.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { Row } from '../layout';
import { OptionPressable } from '../options';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAccent } from '../theme';

interface SettingRowWithChoicesProps<Value> {
  title: string;
  /**
   * Values are compared with `===` and keyed by `String(value)`, so their texts must differ: 1 and
   * "1" in one list would share a key.
   */
  items: readonly { value: Value; abbr: string }[];
  onSelected: (value: Value) => void;
  /** Counts only when the row is created. */
  selectedValue?: Value;
  buttonStyle?: StyleProp<ViewStyle>;
  selectedBackgroundColor?: string;
}

/** A setting by its name, with its few values side by side. */
export function SettingRowWithChoices<Value>(props: SettingRowWithChoicesProps<Value>) {
  const styles = themed.useThemedStyles();
  const accent = useAccent();
  // The default is the accent at a quarter of its opacity. It colours just the chosen button, and
  // `buttonStyle` comes after it, so a background there hides the highlight.
  const { selectedBackgroundColor: backgroundColor = hexToRbgWithOpacity(accent, 0.25) } = props;
  // To show a value that changed elsewhere, the owner has to give the row a new `key`.
  const [selected, setSelected] = useState(props.selectedValue);

  return (
    <Row style={styles.row}>
      <AppText style={styles.title}>{props.title}</AppText>
      <Row accessibilityLabel={props.title} accessibilityRole="radiogroup" style={styles.capsule}>
        {props.items.map(({ value, abbr }) => (
          <OptionPressable
            key={String(value)}
            onPress={() => {
              // The highlight doesn't wait for the owner, and stays on the new choice even if the
              // owner fails to save it.
              setSelected(value);
              props.onSelected(value);
            }}
            selected={value === selected}
            style={[styles.button, value === selected && { backgroundColor }, props.buttonStyle]}
          >
            <AppText style={styles.label}>{abbr}</AppText>
          </OptionPressable>
        ))}
      </Row>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { minHeight: 52, gap: 12, paddingLeft: 22, paddingRight: 16 },
  title: { flex: 1, fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 14, color: theme.primaryText },
  capsule: { gap: 2, borderRadius: 100, overflow: 'hidden' },
  button: {
    width: 78,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 13, color: theme.gray200 },
}));
