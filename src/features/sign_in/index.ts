export { RoundStepButton, Step, type StepProps } from './form/step';
export { useCodeRequest } from './form/use_code_request';
export { useFormRequest } from './form/use_form_request';
