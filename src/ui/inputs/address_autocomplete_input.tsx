/*
 * A text field that offers addresses and hands over the parsed one that is chosen. The text is
 * kept together with a flag that tells whether the user typed it, and only typed text reaches the
 * suggestions hook. Choosing a suggestion looks up its full address, writes that into the field as
 * untyped text, which ends the search, and then calls onSelectAddress. The parent can set the text
 * or dismiss the suggestions through the ref.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type AddressSuggestion, lookUpAddress, type ParsedAddress } from '@/core/api';
import { AppText } from '../text';
import { ColorsV2, Fonts, useGetTheme } from '../theme';
import { AddressSuggestionRow, SUGGESTION_HEIGHT } from './address_suggestion_row';
import { AppTextInput, type AppTextInputProps } from './app_text_input';
import { fieldColors } from './field_colors';
import { useAddressSuggestions } from './use_address_suggestions';

export interface AddressControls {
  setAddressText: (text: string) => void;
  /** Takes the suggestions away. */
  clear: () => void;
}

interface AddressAutocompleteInputProps {
  /**
   * Called after the lookup has succeeded, not at the press, and never for typing alone.
   */
  onSelectAddress: (address: ParsedAddress) => void;
  placeholder?: string;
  label?: string;
  initialValue?: string;
  /** More than these scroll. */
  numResultsToShow?: number;
  clearOnSelection?: boolean;
  /**
   * Only whether it is truthy counts: it colors the label, and its text is not shown.
   */
  error?: unknown;
  mainColor?: string;
  labelColor?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * Spread over the defaults, so it can replace the label or even the value. Its focus, blur and
   * change handlers run after the field's own instead of replacing them.
   */
  textInputProps?: AppTextInputProps;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AddressControls>;
}

/** A street address in the United States, with suggestions beneath it while it is typed. */
export function AddressAutocompleteInput({
  placeholder = 'street address',
  numResultsToShow = 5,
  label,
  initialValue,
  textInputProps,
  ref,
  ...props
}: AddressAutocompleteInputProps) {
  const theme = useGetTheme();
  // Only what the user typed is searched for.
  const [{ text, isTyped }, setEntry] = useState({ text: '', isTyped: false });
  const [hasFocus, setHasFocus] = useState(false);
  const suggestions = useAddressSuggestions(isTyped ? text : '');
  // Marks the lookup whose answer is still wanted; typing or another choice makes an earlier one
  // stale.
  const lastChosen = useRef<AddressSuggestion>(undefined);

  const setAddressText = (given: string) => setEntry({ text: given, isTyped: false });
  // Keeps the text but marks it as untyped, so the search stays off until the next keystroke.
  const clear = () => setEntry((entry) => ({ ...entry, isTyped: false }));
  useImperativeHandle(ref, () => ({ setAddressText, clear }));
  // Runs again when the prop changes, and then replaces what was typed. An empty value leaves the
  // field as it is.
  useEffect(() => {
    if (initialValue) setEntry({ text: initialValue, isTyped: false });
  }, [initialValue]);

  const choose = async (suggestion: AddressSuggestion) => {
    lastChosen.current = suggestion;
    const address = await lookUpAddress(suggestion);
    // Lookups can finish out of order. Without the comparison, a slow answer could overwrite newer
    // typing or a later choice. When a lookup finds nothing, the typed text and its suggestions
    // stay.
    if (!address || lastChosen.current !== suggestion) return;
    // An address without a street line keeps the text that was typed.
    setAddressText(props.clearOnSelection ? '' : address.address || text);
    props.onSelectAddress(address);
  };

  // Colors the label only, and only if neither labelColor nor mainColor is given. An error
  // outranks the focus.
  const stateColor = props.error ? fieldColors.error : hasFocus ? '#61D4AA' : fieldColors.resting;
  return (
    <View style={props.style}>
      {!!label && (
        <AppText color={props.labelColor ?? props.mainColor ?? stateColor} style={styles.label}>
          {label}
        </AppText>
      )}
      <AppTextInput
        accessibilityLabel={label ?? placeholder}
        placeholder={placeholder}
        placeholderTextColor="#A7BBD0"
        selectionColor={ColorsV2.APP_GREEN}
        value={text}
        {...textInputProps}
        onBlur={(event) => {
          setHasFocus(false);
          props.onBlur?.();
          textInputProps?.onBlur?.(event);
        }}
        onChangeText={(typed) => {
          // Must happen at the keystroke, so that a lookup still under way cannot replace the new
          // text.
          lastChosen.current = undefined;
          setEntry({ text: typed, isTyped: true });
          textInputProps?.onChangeText?.(typed);
        }}
        onFocus={(event) => {
          setHasFocus(true);
          props.onFocus?.();
          textInputProps?.onFocus?.(event);
        }}
        style={[
          styles.input,
          {
            color: theme.primaryTextColor,
            borderColor: hasFocus ? ColorsV2.APP_GREEN : fieldColors.resting,
          },
          textInputProps?.style,
        ]}
      />
      <ScrollView
        keyboardShouldPersistTaps="always"
        nestedScrollEnabled
        style={{ maxHeight: SUGGESTION_HEIGHT * numResultsToShow }}
      >
        {suggestions.map((suggestion) => (
          <AddressSuggestionRow
            description={suggestion.description}
            key={suggestion.place_id}
            onPress={() => choose(suggestion)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  label: Fonts.Styles.Body2,
  input: { height: 44, fontSize: 16, borderBottomWidth: 1 },
});
