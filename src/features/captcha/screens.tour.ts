/*
 * Gives sample params for the captcha sheet, checked by type against the screens of
 * captchaScreens.
 */
import type { TourSamples } from '@/navigation';
import type { captchaScreens } from './screens';

export const captchaSamples = {
  recaptcha_modal: () => ({
    modalTitle: '🤖 To Proceed',
    modalDescription: "Please verify that you're not a robot",
  }),
} satisfies TourSamples<typeof captchaScreens>;
