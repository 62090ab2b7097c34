import type { TextInputProps } from 'react-native';

/** What both kinds of search take. */
export interface SearchProps
  extends Pick<TextInputProps, 'placeholder' | 'autoCapitalize' | 'autoFocus' | 'submitBehavior'> {
  /** The text at first. */
  value?: string;
  /** With the whole text, after each change. */
  onSearch?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onCancel?: () => void;
  cancelButtonText?: string;
  /** Of the Cancel button and the caret. */
  tintColor?: string;
  backgroundColor?: string;
}
