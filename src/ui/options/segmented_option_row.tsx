/*
 * Draws a titled row of small buttons of which at most one is chosen, provided the values differ.
 * The owner holds the choice: a press only calls `onSelected`, and the look changes once
 * `selectedValue` does.
 */
import { View } from 'react-native';
import { Row } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAccent } from '../theme';
import type { Option, OptionValue } from './choice';
import { OptionPressable } from './option_pressable';

interface SegmentedOptionRowProps<Value extends OptionValue> {
  title: string;
  items: readonly Option<Value>[];
  /**
   * If it is missing or matches no item, no button is marked.
   */
  selectedValue?: Value;
  onSelected: (value: Value) => void;
  /** Of the chosen button's border, and faintly of its ground. */
  selectedColor?: string;
}

/** A title, and at its right a small button for each of a few options. */
export function SegmentedOptionRow<Value extends OptionValue>({
  title,
  items,
  selectedValue,
  onSelected,
  ...props
}: SegmentedOptionRowProps<Value>) {
  const styles = themed.useThemedStyles();
  const accent = useAccent();
  // The default comes from a hook, so it can't stand in the parameter list with the other props.
  const { selectedColor = accent } = props;
  // Appending `40` makes `#33CC99` into `#33CC9940`, about a quarter opaque, so the colour must be
  // written as six hex digits. The touch area grows only up and down, as the buttons stand just 4
  // apart.
  return (
    <Row style={styles.row}>
      <AppText style={styles.title}>{title}</AppText>
      <View aria-label={title} role="radiogroup" style={styles.buttons}>
        {items.map(({ value, name }) => (
          <OptionPressable
            hitSlop={{ top: 4, bottom: 4 }}
            key={value}
            onPress={() => onSelected(value)}
            selected={value === selectedValue}
            style={[
              styles.button,
              value === selectedValue && {
                backgroundColor: `${selectedColor}40`,
                borderColor: selectedColor,
              },
            ]}
          >
            <AppText numberOfLines={2} style={styles.name}>
              {name}
            </AppText>
          </OptionPressable>
        ))}
      </View>
    </Row>
  );
}

/**
 * Buttons share the width equally up to 78 each, so three take at most 3 × 78 + 2 × 4 = 242 and
 * lie at the right. Each has a border in the colour of its ground, so choosing one changes no
 * size.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 8 },
  title: { ...Fonts.Styles.Body2Bold, width: 40, color: theme.primaryText },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 4 },
  button: {
    flex: 1,
    maxWidth: 78,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  name: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 10,
    lineHeight: 12,
    textAlign: 'center',
    color: theme.primaryText,
  },
}));
