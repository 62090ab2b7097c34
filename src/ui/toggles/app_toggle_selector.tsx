/*
 * Draws a row of equal options with a highlight behind the chosen one and reports presses to the
 * owner, who holds the value. The measured width of the row gives the share of one option, and the
 * animated index of the chosen option times that share places the highlight. A press moves nothing
 * by itself: the highlight slides once the owner passes the new `value`.
 */
import { type ReactNode, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { OptionPressable } from '../options';
import { createThemedStyleSheet } from '../theme';

export interface ToggleOption<Value> {
  value: Value;
  render: () => ReactNode;
}

interface AppToggleSelectorProps<Value> extends ViewProps {
  options: readonly ToggleOption<Value>[];
  value: Value;
  onChangeValue: (value: Value) => void;
}

const INSET = 4;

/** Two or more options in a row, with a highlight that slides to the one its owner names. */
export function AppToggleSelector<Value>({
  options,
  value,
  onChangeValue,
  style,
  onLayout,
  ...view
}: AppToggleSelectorProps<Value>) {
  const styles = themed.useThemedStyles();
  const [width, setWidth] = useState(0);
  // A row 300 wide with three options gives 100: the highlight is 100 - 2 * 4 = 92 wide and is
  // shifted by 0, 100 or 200. Before the first layout the width is 0, and the `Math.max` below
  // stops the highlight's width from being -8.
  const share = width / options.length;
  // A value that no option has gives -1, which is raised to 0, so the first option looks chosen.
  const chosen = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );
  const position = useDerivedValue(() => withTiming(chosen, { duration: 150 }));
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: share * position.get() }] }));

  return (
    <View
      role="radiogroup"
      {...view}
      onLayout={(event) => {
        // The caller's `onLayout` is taken out of the other props and called after this, or one
        // handler would displace the other.
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
      style={[styles.row, style]}
    >
      <Animated.View style={[styles.highlight, { width: Math.max(0, share - 2 * INSET) }, place]} />
      {options.map((option, index) => (
        <OptionPressable
          activeOpacity={0.85}
          selected={index === chosen}
          key={index}
          onPress={() => onChangeValue(option.value)}
          style={styles.option}
        >
          {option.render()}
        </OptionPressable>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    height: 40,
    borderRadius: 20,
    backgroundColor: `${theme.lavender}1a`,
  },
  highlight: {
    position: 'absolute',
    top: INSET,
    bottom: INSET,
    left: INSET,
    borderRadius: 16,
    backgroundColor: theme.backgroundWhite,
  },
  option: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
}));
