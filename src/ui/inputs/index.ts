export { AddressAutocompleteInput, type AddressControls } from './address_autocomplete_input';
export { AppCodeInput } from './app_code_input';
export { AppTextInput, type AppTextInputProps } from './app_text_input';
export { BirthdateTextInput } from './birthdate_text_input';
export { LabeledTextInput } from './labeled_text_input';
export { PrefixedTextInput } from './prefixed_text_input';
export { RowTextInput } from './row_text_input';
export { SSNTextInput } from './ssn_text_input';
export type { Focusable } from './use_text_field';
