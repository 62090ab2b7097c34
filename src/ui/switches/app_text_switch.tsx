/*
 * Draws two words over the track of a `KnobSwitch`, which keeps the selection and calls back with
 * it to have the words coloured anew.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppText } from '../text';
import { Fonts } from '../theme';
import { KnobSwitch, type SwitchProps } from './knob_switch';

export interface TextSwitchOption {
  text: string;
  colorToggleActive: string;
  colorTextActive: string;
  colorTextInactive: string;
  textStyle?: StyleProp<TextStyle>;
}

interface AppTextSwitchProps extends SwitchProps {
  options: readonly [TextSwitchOption, TextSwitchOption];
}

/** A switch with a word on each half. */
export function AppTextSwitch({ options, height = 30, width = 100, ...props }: AppTextSwitchProps) {
  // The knob covers half the width, as does each label through `flex: 1`: 50 of 100 without a
  // border. The default label joins both words, as in "Off / On", and stands before the spread so
  // that a caller's own replaces it.
  return (
    <KnobSwitch
      accessibilityLabel={options.map(({ text }) => text).join(' / ')}
      {...props}
      height={height}
      knobWidth={width / 2}
      options={options}
      renderOptions={(selected) =>
        options.map((option, index) => (
          <AppText
            color={index === selected ? option.colorTextActive : option.colorTextInactive}
            key={index}
            numberOfLines={1}
            style={[styles.label, option.textStyle]}
          >
            {option.text}
          </AppText>
        ))
      }
      width={width}
    />
  );
}

const styles = StyleSheet.create({
  label: { ...Fonts.Styles.Body3Bold, flex: 1, textAlign: 'center' },
});
