/*
 * Draws text tabs over a thin bar, and on the bar a coloured handle under the chosen tab. What is
 * drawn as chosen comes from a local copy of `selected`, so the control can show a press by
 * itself. A press asks the owner first and changes the copy only if the answer allows it. Bar and
 * handle are separate views that share one line style, which puts them at the same height.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLocalCopy } from '../hooks/use_local_copy';
import { Picture, type PictureSource } from '../images';
import { AppText } from '../text';
import { Fonts, type Theme, useAppTheme } from '../theme';
import type { OptionValue } from './choice';
import { OptionPressable } from './option_pressable';

/**
 * `Value` is inferred from the controls, so callbacks get the caller's own union and not just a
 * string. Values must be unique, as they serve as keys and decide which tab has the handle.
 */
export interface TabControl<Value extends OptionValue> {
  name: string;
  value: Value;
  icon?: PictureSource;
}

interface AppTabControlProps<Value extends OptionValue> {
  controls: readonly TabControl<Value>[];
  selected?: Value;
  /** Answers false to refuse the change. */
  onSelect?: (value: Value) => unknown;
  /**
   * Hides the handle along with the bar; colour and `activeTabTextStyle` then mark the chosen tab.
   */
  hideBar?: boolean;
  removeBarMargin?: boolean;
  barColor?: string;
  selectedColor?: string;
  /**
   * Replaces the app's theme as the source of the default colours.
   */
  theme?: Theme;
  /**
   * Takes the place of the name but not of the icon. Null or undefined brings back the plain name;
   * false leaves the label out.
   */
  renderLabel?: (control: TabControl<Value>, isSelected: boolean) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  controlContainerStyle?: StyleProp<ViewStyle>;
  controlStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTabTextStyle?: StyleProp<TextStyle>;
  /** Of the bar and of the handle on it. */
  barStyle?: StyleProp<ViewStyle>;
  activeBarStyle?: StyleProp<ViewStyle>;
}

/** Small text tabs over a thin bar, with a handle under the chosen one. */
export function AppTabControl<Value extends OptionValue>({
  hideBar,
  barStyle,
  ...props
}: AppTabControlProps<Value>) {
  const appTheme = useAppTheme();
  const theme = props.theme ?? appTheme;
  const [chosen, setChosen] = useLocalCopy(props.selected);
  const selectedColor = props.selectedColor ?? theme.primaryText;
  // `atBottom` comes second, so its `bottom` of 0 beats the 5 of `line`.
  const line = [styles.line, props.removeBarMargin && styles.atBottom];

  const choose = (value: Value) => {
    // A handler that returns nothing counts as consent. Null and 0 refuse just as false does,
    // while a promise is truthy, so an async handler can't refuse.
    const answer = props.onSelect?.(value);
    if (answer === undefined || answer) setChosen(value);
  };

  return (
    <View style={[styles.container, props.containerStyle]}>
      {!hideBar && (
        <View
          style={[line, { backgroundColor: props.barColor ?? theme.backgroundDark }, barStyle]}
        />
      )}
      <View accessibilityRole="tablist" style={[styles.tabs, props.controlContainerStyle]}>
        {props.controls.map((control) => {
          const isSelected = control.value === chosen;
          const color = isSelected ? selectedColor : theme.secondaryText;
          return (
            <OptionPressable
              hitSlop={10}
              key={control.value}
              kind="tab"
              onPress={() => choose(control.value)}
              selected={isSelected}
              style={[styles.tab, props.controlStyle]}
            >
              {!!control.icon && <Picture size={16} source={control.icon} tintColor={color} />}
              {props.renderLabel?.(control, isSelected) ?? (
                <AppText
                  numberOfLines={1}
                  style={[
                    styles.name,
                    { color },
                    props.textStyle,
                    isSelected && props.activeTabTextStyle,
                  ]}
                >
                  {control.name}
                </AppText>
              )}
              {isSelected && !hideBar && (
                <View
                  style={[line, { backgroundColor: selectedColor }, barStyle, props.activeBarStyle]}
                />
              )}
            </OptionPressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The tabs stretch to the row's height, so a handle placed from a tab's bottom edge meets the bar.
 * That line covers 5 to 9 from the bottom, and the tab's `paddingBottom` of 9 keeps the label
 * clear of it.
 */
const styles = StyleSheet.create({
  container: { height: 35 },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'space-around', gap: 8 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 30,
    flexShrink: 1,
    paddingBottom: 9,
  },
  name: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 10, flexShrink: 1 },
  line: { position: 'absolute', left: 0, right: 0, bottom: 5, height: 4, borderRadius: 2 },
  atBottom: { bottom: 0 },
});
