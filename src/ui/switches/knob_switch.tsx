import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons';
import { useLocalCopy } from '../hooks/use_local_copy';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { useAnimatedTo } from '../motion';
import { ColorsV2 } from '../theme';

export type SwitchIndex = 0 | 1;

/** Is told the state asked for, and runs `toggle` once the user has agreed. */
export type ConfirmSwitch = (state: 'on' | 'off', toggle: () => void) => void;

export interface SwitchProps {
  /** The option at first. Later values count only with `followsValue`. */
  value?: SwitchIndex;
  followsValue?: boolean;
  /** With `followsValue`: once a promise that it returns has settled, `value` counts again. */
  onChange?: (index: SwitchIndex) => unknown;
  confirmationFunction?: ConfirmSwitch;
  height?: number;
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
  toggleStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

interface KnobSwitchProps extends SwitchProps {
  height: number;
  width: number;
  knobWidth: number;
  options: readonly { colorToggleActive?: string }[];
  /** What lies over the track and the knob. */
  renderOptions: (selected: SwitchIndex) => ReactNode;
}

export const borderWidthOf = (style: StyleProp<ViewStyle>) =>
  StyleSheet.flatten(style)?.borderWidth ?? 0;

/** A track whose knob slides to the other end at each press. */
export function KnobSwitch({ value = 0, height, width, knobWidth, ...props }: KnobSwitchProps) {
  const { onChange, confirmationFunction, containerStyle } = props;
  const [selected, setSelected] = useLocalCopy(value, props.followsValue ? value : null);
  const travel = width - 2 * borderWidthOf(containerStyle) - knobWidth;
  const translateX = useAnimatedTo(selected * travel, 160);

  const latestValueRef = useSyncedRef(value);

  const report = (next: SwitchIndex) => {
    const saving = onChange?.(next);
    if (props.followsValue && saving instanceof Promise)
      saving.finally(() => setSelected(latestValueRef.current));
  };
  const toggle = () => {
    const next = selected ? 0 : 1;
    setSelected(next);
    // The knob is on its way before the owner's work begins.
    setTimeout(() => report(next), 0);
  };

  return (
    <Touchable
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole="switch"
      activeOpacity={1}
      aria-checked={selected === 1}
      hitSlop={10}
      onPress={
        confirmationFunction ? () => confirmationFunction(selected ? 'off' : 'on', toggle) : toggle
      }
      style={[styles.track, { height, width, borderRadius: height / 2 }, containerStyle]}
    >
      <Animated.View
        style={[
          styles.knob,
          {
            width: knobWidth,
            borderRadius: height / 2,
            backgroundColor: props.options[selected].colorToggleActive,
          },
          props.toggleStyle,
          { transform: [{ translateX }] },
        ]}
      />
      <View aria-hidden style={styles.options}>
        {props.renderOptions(selected)}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { backgroundColor: ColorsV2.APP_GREY_600, outlineOffset: 2 },
  knob: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  options: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
