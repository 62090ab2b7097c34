import { useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { GradientButton } from '../buttons';
import { useTimeout } from '../hooks/use_timeout';
import { AppTextInput } from '../inputs';
import { BottomSheetModal, SHEET_LOOK } from '../sheets';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';
import { INPUT_DELAY } from './input_prompt_modal';

interface TextPromptDialogProps {
  title: string;
  placeholder?: string;
  defaultValue?: string;
  /** Its owner hides it, after either answer. */
  visible: boolean;
  textInputProps?: Pick<TextInputProps, 'keyboardType' | 'autoCorrect'>;
  submitText?: string;
  /** For an owner who keeps what was typed beyond a cancelling. */
  onChangeText?: (text: string) => void;
  onCancel: () => void;
  onSubmit: (text: string) => void;
}

/** Asks for one line of text, of any length. */
export const TextPromptDialog = (props: TextPromptDialogProps) => (
  <BottomSheetModal
    {...SHEET_LOOK}
    isVisible={props.visible}
    onClose={props.onCancel}
    title={props.title}
  >
    <Form {...props} />
  </BottomSheetModal>
);

function Form({
  title,
  placeholder,
  defaultValue = '',
  onSubmit,
  ...props
}: TextPromptDialogProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const [text, setText] = useState(defaultValue);
  const input = useRef<TextInput>(null);
  useTimeout(() => input.current?.focus(), INPUT_DELAY);
  return (
    <>
      <AppTextInput
        {...props.textInputProps}
        accessibilityLabel={placeholder ?? title}
        ref={input}
        onChangeText={(typed) => {
          setText(typed);
          props.onChangeText?.(typed);
        }}
        onSubmitEditing={() => onSubmit(text)}
        placeholder={placeholder}
        placeholderTextColor={secondaryText}
        selectTextOnFocus
        style={styles.input}
        value={text}
      />
      <GradientButton
        height={48}
        onPress={() => onSubmit(text)}
        text={props.submitText ?? 'SUBMIT'}
      />
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  input: {
    ...Fonts.Styles.Body1,
    height: 52,
    marginVertical: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.gray500,
    color: theme.primaryText,
  },
}));
