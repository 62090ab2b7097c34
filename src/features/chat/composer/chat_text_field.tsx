/*
 * Wraps the app's text input for chats: it reports keys, watches for pasted media and, in
 * browsers, sends on Enter. Other props go through to the input and win over the defaults set
 * here.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet, type TextInput, type TextInputKeyPressEvent } from 'react-native';
import type { PickedMedia } from '@/platform/media_picker';
import { watchPastedMedia } from '@/platform/pasted_media';
import { AppTextInput, type AppTextInputProps } from '@/ui/inputs';

interface Props extends AppTextInputProps {
  ref: RefObject<TextInput | null>;
  onKey: (key: string) => void;
  onSend: () => void;
  onPasteFile: (file: PickedMedia) => void;
}

const IS_BROWSER = Platform.OS === 'web';

/** Grows with its text. In browsers Enter sends, and Shift-Enter breaks the line. */
export function ChatTextField({ ref, onKey, onSend, onPasteFile, style, ...input }: Props) {
  // Calls the handler of the latest render, so the watcher need not be set up again whenever the
  // host passes a new function.
  const paste = useEffectEvent(onPasteFile);
  useEffect(() => watchPastedMedia(ref.current, (file) => paste(file)), [ref]);

  function onKeyPress(event: TextInputKeyPressEvent) {
    const pressed: { key: string; shiftKey?: boolean; isComposing?: boolean } = event.nativeEvent;
    onKey(pressed.key);
    // While an input method is composing, Enter confirms its candidate and must not send.
    if (!IS_BROWSER || pressed.key !== 'Enter' || pressed.shiftKey || pressed.isComposing) return;
    // Keeps the browser from adding the line break to the text.
    event.preventDefault();
    onSend();
  }

  return (
    <AppTextInput
      accessibilityLabel="Start chatting"
      autoCapitalize="sentences"
      autoCorrect
      multiline
      numberOfLines={IS_BROWSER ? 1 : undefined}
      onKeyPress={onKeyPress}
      placeholder="Start chatting"
      ref={ref}
      style={[styles.field, IS_BROWSER && ({ fieldSizing: 'content' } as object), style]}
      {...input}
    />
  );
}

/**
 * With 20 of padding and lines of 20, the field grows from one line (40) to three (80).
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    minHeight: 40,
    maxHeight: 80,
    paddingHorizontal: 16,
    paddingTop: 10,
    paddingBottom: 10,
    borderRadius: 20,
    fontSize: 14,
    lineHeight: 20,
  },
});
