/*
 * Keeps its own copy of the text and a flag for a search in progress, and shows Cancel beside the
 * field while the flag is set. Typing passes through `change` to the owner. Every search finishes
 * in `end`: straight from the keyboard's closing, or by way of `cancel`, which empties the text
 * first, from the button and the Android back button.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Touchable } from '../buttons';
import { useDidUpdateEffect, useKeyboardHidden } from '../hooks';
import { AndroidBackHandler } from '../layout';
import { AppText } from '../text';
import { useGetTheme } from '../theme';
import { SearchField } from './search_field';
import type { SearchProps } from './search_props';

interface SearchBarProps extends SearchProps {
  placeholder: string;
  isDarkMode?: boolean;
}

/** A plain search field, for which the keyboard's closing is the end of the search. */
export function SearchBar({
  value = '',
  isDarkMode,
  cancelButtonText = 'Cancel',
  autoCapitalize = 'words',
  ...props
}: SearchBarProps) {
  const theme = useGetTheme();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(value);
  // From the focus on, not from the keyboard's coming: there may be none on the screen.
  const [isSearching, setIsSearching] = useState(false);
  const textColor = isDarkMode ? '#FFFFFF' : theme.primaryTextColor;

  const change = (next: string) => {
    setText(next);
    props.onSearch?.(next);
  };
  // The flag keeps one ending from being reported twice: the blur closes the keyboard, and the
  // keyboard listener then finds that no search is in progress.
  const end = () => {
    setIsSearching(false);
    input.current?.blur();
    props.onCancel?.();
  };
  // The owner hears an empty `onSearch` first and `onCancel` second. The empty search is sent even
  // if the text was empty already.
  const cancel = () => {
    change('');
    end();
  };

  // The keyboard may also close after use by another field; the check keeps that from reporting
  // the end of a search that never began here.
  useKeyboardHidden(() => {
    if (isSearching) end();
  });
  // A new `value` from the owner replaces the text without a call to `onSearch`. An empty one is
  // passed over, so what was typed stays.
  useDidUpdateEffect(() => {
    if (value) setText(value);
  }, [value]);

  return (
    <View style={styles.row}>
      <SearchField
        autoCapitalize={autoCapitalize}
        autoFocus={props.autoFocus}
        backgroundColor={
          props.backgroundColor ?? (isDarkMode ? '#343F53' : theme.searchTextInputBackgroundColor)
        }
        hideClear
        iconSize={23}
        onBlur={() => props.onBlur?.()}
        onChangeText={change}
        onFocus={() => {
          setIsSearching(true);
          props.onFocus?.();
        }}
        placeholder={props.placeholder}
        ref={input}
        selectionColor={props.tintColor}
        style={styles.field}
        // The search key would close the keyboard, and end the search.
        submitBehavior="submit"
        textColor={textColor}
        value={text}
      />
      {isSearching && (
        <Touchable onPress={cancel} style={styles.cancel}>
          <AppText color={props.tintColor ?? textColor}>{cancelButtonText}</AppText>
        </Touchable>
      )}
      <AndroidBackHandler
        handleBack={isSearching}
        name="backhandler-search-bar"
        onBackTriggered={cancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  field: { borderRadius: 6, paddingHorizontal: 8 },
  cancel: { justifyContent: 'center', paddingHorizontal: 12 },
});
