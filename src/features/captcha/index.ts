export { CheckboxRecaptcha } from './checkbox_recaptcha';
export { type CaptchaAction, InvisibleRecaptcha } from './invisible_recaptcha';
export { openCheckboxRecaptcha } from './open_checkbox_recaptcha';
export { isCaptchaRefusal, useCaptcha } from './use_captcha';
