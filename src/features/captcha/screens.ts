/*
 * Declares the captcha sheet under the name that openCheckboxRecaptcha asks for.
 */
import { declareScreens, modal } from '@/navigation';

export const captchaScreens = declareScreens({
  sheets: {
    recaptcha_modal: modal(() => import('./recaptcha_modal'), 'ReCaptchaModal', {
      label: 'Captcha',
    }),
  },
});
