/*
 * Keeps the typed text and whether Cancel shows, and slides that button in beside the field. Focus
 * brings it; the keyboard's closing, the left panel's opening or the owner's setting
 * `isShowKeyboard` to false takes it away, unless `alwaysShowCancel` holds it. A full cancel comes
 * from the button, the back button or the message bus, and it also blurs the field, empties the
 * text and tells the owner.
 */
import { useRef, useState } from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
} from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '../buttons';
import { useBusActions, useDidUpdateEffect, useKeyboardHidden, useMessageBus } from '../hooks';
import { AndroidBackHandler } from '../layout';
import { useAnimatedTo } from '../motion';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { SearchField } from './search_field';
import type { SearchProps } from './search_props';

const schemes = {
  dark: {
    backgroundColor: '#2C3649',
    textInputBackgroundColor: '#222A45',
    searchIconColor: '#FFFFFF',
    placeholderColor: '#A2BBD3',
    textColor: '#FFFFFF',
  },
  light: {
    backgroundColor: '#FFFFFF',
    textInputBackgroundColor: '#e9edf2',
    searchIconColor: '#8ea7bd',
    placeholderColor: '#8ea7bd',
    textColor: '#343F53',
  },
};
type SchemeColors = typeof schemes.dark;

interface SearchHeaderProps extends SearchProps, Partial<SchemeColors> {
  /**
   * Only `dark` picks the dark scheme; any other string gives the light one.
   */
  type: string;
  /** Whether the owner is searching: the back button then cancels, and its end ends the search. */
  isShowKeyboard?: boolean;
  /** Once it has come, Cancel stays. */
  alwaysShowCancel?: boolean;
  /**
   * Does no more than trim the padding around Cancel, from 12 to 8 at the left and from 4 to 0 at
   * the right.
   */
  isLeftPanelSearch?: boolean;
  cancelButtonTextStyle?: StyleProp<TextStyle>;
  paddingHorizontal?: number;
}

const SLIDE = 60;
const SLIDE_TIME = Platform.OS === 'ios' ? 160 : 85;

/** A search field with a Cancel button that slides in when the field gets the focus. */
export function SearchHeader({
  value = '',
  isShowKeyboard = false,
  cancelButtonText = localize(KEYS.common.Cancel),
  cancelButtonTextStyle = styles.cancelText,
  tintColor = ColorsV2.APP_MINT,
  autoCapitalize = 'words',
  paddingHorizontal = 0,
  ...props
}: SearchHeaderProps) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(value);
  // While this is false the Cancel box stays mounted but is transparent, closed to presses and
  // hidden from screen readers. Being mounted, it can be measured before the first focus needs its
  // width.
  const [showsCancel, setShowsCancel] = useState(false);
  // Measured, since the word is of another length in each language.
  const [cancelWidth, setCancelWidth] = useState(0);
  // Opacity and shift are both taken from this one value, so they can't drift apart.
  const reveal = useAnimatedTo(showsCancel ? 1 : 0, SLIDE_TIME);
  // A colour passed as a prop wins singly: giving just `backgroundColor` leaves the other four to
  // the scheme.
  const color = (name: keyof SchemeColors) =>
    props[name] ?? schemes[props.type === 'dark' ? 'dark' : 'light'][name];
  const { alwaysShowCancel = false } = props;

  // Can take Cancel away but never bring it: a hidden button stays hidden even with
  // `alwaysShowCancel`, and a shown one stays only with it. The updater reads the current state,
  // so a call from an older subscription still works on the right value.
  const hideCancel = () => setShowsCancel((shows) => shows && alwaysShowCancel);
  const leave = () => {
    hideCancel();
    input.current?.blur();
  };
  // Reports only real changes. Cancelling with `a` in the field sends an empty `onSearch` and then
  // `onCancel`; cancelling an empty field sends `onCancel` alone.
  const change = (next: string) => {
    setText(next);
    if (next !== text) props.onSearch?.(next);
  };
  const cancel = () => {
    leave();
    change('');
    props.onCancel?.();
  };

  // Skips the first render, so the default of false doesn't blur a field that has `autoFocus`. If
  // the owner sets the prop to false in answer to `onCancel`, `leave` runs a second time, which
  // does no harm: it touches neither the text nor `onCancel`.
  useDidUpdateEffect(() => {
    if (!isShowKeyboard) leave();
  }, [isShowKeyboard]);
  useKeyboardHidden(hideCancel);
  // `hideCancel` closes over `alwaysShowCancel`, hence the dependency: without it the subscription
  // would go on using the old setting. The text is left as it is.
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === 'drawer_menu' && action === 'opening_left_panel')
        .subscribe(hideCancel),
    [alwaysShowCancel],
  );
  // Closing from elsewhere does the same as pressing Cancel, but only while the button shows;
  // before any focus it does nothing.
  useBusActions('search_header', 'id', undefined, { close: () => showsCancel && cancel() });

  // At 0 the button stands 60 to the right of its place and at 1 it is there; halfway it is 30
  // off, at half opacity.
  const translateX = reveal.interpolate({ inputRange: [0, 1], outputRange: [SLIDE, 0] });
  return (
    <View style={[styles.header, { backgroundColor: color('backgroundColor'), paddingHorizontal }]}>
      <SearchField
        autoCapitalize={autoCapitalize}
        autoFocus={props.autoFocus}
        backgroundColor={color('textInputBackgroundColor')}
        iconColor={color('searchIconColor')}
        onBlur={() => props.onBlur?.()}
        onChangeText={change}
        onFocus={() => {
          setShowsCancel(true);
          props.onFocus?.();
        }}
        placeholder={props.placeholder}
        placeholderTextColor={color('placeholderColor')}
        ref={input}
        selectionColor={tintColor}
        style={showsCancel && { marginRight: cancelWidth }}
        submitBehavior={props.submitBehavior}
        textColor={color('textColor')}
        value={text}
      />
      <Animated.View
        aria-hidden={!showsCancel}
        onLayout={({ nativeEvent }) => setCancelWidth(nativeEvent.layout.width)}
        style={[
          styles.cancelBox,
          { right: paddingHorizontal, opacity: reveal, transform: [{ translateX }] },
          !showsCancel && styles.gone,
        ]}
      >
        <Touchable
          disabled={!showsCancel}
          onPress={cancel}
          style={[styles.cancel, props.isLeftPanelSearch && styles.narrow]}
        >
          <AppText color={tintColor} style={cancelButtonTextStyle}>
            {cancelButtonText}
          </AppText>
        </Touchable>
      </Animated.View>
      <AndroidBackHandler
        handleBack={isShowKeyboard}
        name="backhandler-search-bar"
        onBackTriggered={cancel}
      />
    </View>
  );
}

/**
 * `cancelBox` is outside the flow and takes no room from the field. The field's right margin, set
 * to the measured width while Cancel shows, keeps the two from overlapping. `overflow` clips
 * whatever part of the shifted button lies beyond the header's edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingVertical: 8, overflow: 'hidden' },
  cancelBox: { position: 'absolute', top: 0, bottom: 0 },
  gone: { pointerEvents: 'none' },
  cancel: { flex: 1, justifyContent: 'center', paddingLeft: 12, paddingRight: 4 },
  narrow: { paddingLeft: 8, paddingRight: 0 },
  cancelText: { fontFamily: Fonts.POPPINS_MEDIUM, fontSize: 15 },
});
