export { getErrorText } from './form/error_text';
export { COLUMN, Step, StepButton, type StepProps } from './form/step';
export { SecondChoice } from './form/text_link';
export { useCodeRequest } from './form/use_code_request';
export { useFormRequest } from './form/use_form_request';
export { signOut } from './sign_out';
