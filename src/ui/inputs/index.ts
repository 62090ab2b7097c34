export { LabeledTextInput } from './labeled_text_input';
export { PrefixedTextInput } from './prefixed_text_input';
export type { Focusable } from './use_text_field';
