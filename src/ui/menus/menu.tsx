/*
 * Builds a popover menu from a trigger, an optional header and a set of options. `Menu` gives the
 * popover a function that draws the panel, and provides a choosing function to the options through
 * context. A pressed `Option` passes its value to that function, which hands the popover's `close`
 * and the `onSelect` call to `closeThen`. Options can therefore sit at any depth inside
 * `optionsComponent` without being given a handler.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { createContext, type ReactNode, use } from 'react';
import {
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Touchable, type TouchableProps } from '../buttons';
import { DashedRule } from '../decoration/dashed_rule';
import { Icon } from '../icons';
import { Picture, type PictureSource } from '../images';
import { closeThen } from '../sheets';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';
import { Popover, type PopoverControls, type PopoverProps } from '../tooltips';

export interface MenuProps<Value>
  extends PopoverControls,
    Partial<Pick<PopoverProps, 'placement' | 'preferredPlacement'>> {
  /** What opens the menu when it is pressed. */
  wrappedComponent: ReactNode;
  wrappedStyle?: StyleProp<ViewStyle>;
  wrappedContentContainerStyle?: StyleProp<ViewStyle>;
  /** For a trigger without a text. */
  accessibilityLabel?: string;
  headerComponent?: ReactNode;
  optionsComponent: ReactNode;
  /**
   * `Value` is not checked against the options, which arrive as ready-made nodes. Their values
   * must be of the type this handler expects.
   */
  onSelect?: (value: Value) => void;
}

/**
 * Typed as unknown because one context serves menus of every value type; `Menu` casts the value
 * back. The default does nothing, so an `Option` outside a `Menu` ignores presses.
 */
const Choose = createContext<(value: unknown) => void>(() => {});

/** A small menu that pops up at its trigger. */
export function Menu<Value>({
  wrappedComponent,
  wrappedStyle,
  wrappedContentContainerStyle,
  accessibilityLabel,
  headerComponent,
  optionsComponent,
  onSelect,
  preferredPlacement = 'bottom',
  ...popover
}: MenuProps<Value>) {
  const theme = useAppTheme();
  // The header stands outside the `ScrollView` and stays in place while the options scroll. With
  // "handled", a tap on an option counts even when the keyboard is up.
  const renderContent = (close: () => void) => (
    <LinearGradient
      colors={[theme.backgroundCard, theme.gray600]}
      end={{ x: 0.75, y: 1 }}
      start={{ x: 0.25, y: 0 }}
      style={styles.panel}
    >
      {headerComponent}
      <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
        <Choose value={(value) => closeThen(close, () => onSelect?.(value as Value))}>
          {optionsComponent}
        </Choose>
      </ScrollView>
    </LinearGradient>
  );
  // The popover falls back to the label "Menu", but the trigger gets just the label that was
  // passed, if there was one.
  return (
    <Popover
      label={accessibilityLabel ?? 'Menu'}
      preferredPlacement={preferredPlacement}
      renderContent={renderContent}
      style={wrappedStyle}
      triggerProps={{ accessibilityLabel }}
      {...popover}
    >
      <View style={wrappedContentContainerStyle}>{wrappedComponent}</View>
    </Popover>
  );
}

interface HeaderProps extends ViewProps {
  text: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  borderColor?: string;
}

export function Header({ text, textColor, textStyle, borderColor, style, ...view }: HeaderProps) {
  const theme = useAppTheme();
  return (
    <View style={[styles.header, style]} {...view}>
      <AppText
        role="heading"
        style={[styles.heading, { color: textColor ?? theme.primaryText }, textStyle]}
      >
        {text}
      </AppText>
      <DashedRule color={borderColor} />
    </View>
  );
}

export interface MenuOption<Value> extends TouchableProps {
  value: Value;
  text: string;
  icon?: PictureSource;
  /** Takes the place of `icon`. */
  iconComponent?: ReactNode;
  /**
   * Like `iconTintColor`, this reaches the picture made from `icon`. An `iconComponent` has to
   * bring its own look.
   */
  iconStyle?: StyleProp<ImageStyle>;
  iconTintColor?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Given, the row ends in a check mark or in the room for one. */
  selected?: boolean;
}

/**
 * The remaining props are spread last, so an `onPress` given here replaces the choosing, and a
 * given label or role wins too. `style` is taken out first, so that it joins the row's own styles
 * instead of replacing them.
 */
export function Option<Value>({
  value,
  text,
  icon,
  iconComponent,
  iconStyle,
  iconTintColor,
  textColor,
  textStyle,
  selected,
  style,
  ...touchable
}: MenuOption<Value>) {
  const choose = use(Choose);
  const theme = useAppTheme();
  const color = textColor ?? theme.primaryText;
  // `selected` has three states. Undefined gives a button without a mark; true gives a checked
  // radio. False gives an unchecked radio whose mark has opacity 0 but still takes its 16 points,
  // so labels keep the same width across the choices.
  return (
    <Touchable
      accessibilityLabel={text}
      accessibilityRole={selected === undefined ? 'button' : 'radio'}
      aria-checked={selected}
      onPress={() => choose(value)}
      style={[styles.option, touchable.disabled && styles.disabled, style]}
      {...touchable}
    >
      {iconComponent ?? (
        <Picture size={16} source={icon} style={iconStyle} tintColor={iconTintColor} />
      )}
      <AppText numberOfLines={1} style={[styles.label, { color }, textStyle]}>
        {text}
      </AppText>
      {selected !== undefined && (
        <Icon color={color} name="checkmark" size={16} style={!selected && styles.unseen} />
      )}
    </Touchable>
  );
}

/**
 * `maxHeight` is what makes a long list scroll, and the hidden overflow cuts the content to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  panel: {
    minWidth: 180,
    maxHeight: 310,
    paddingVertical: 8,
    borderRadius: 12,
    overflow: 'hidden',
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.35)',
  },
  header: { paddingHorizontal: 16, paddingBottom: 4 },
  heading: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 10, marginTop: 4, marginBottom: 10 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  label: { flexGrow: 1, flexShrink: 1, fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 12 },
  disabled: { opacity: 0.4 },
  unseen: { opacity: 0 },
});
