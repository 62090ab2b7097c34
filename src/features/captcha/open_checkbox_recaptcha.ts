/*
 * Opens the checkbox captcha sheet by way of the message bus and returns a promise of its end. The
 * token does not come with that promise: it reaches the caller through onReceiveToken, which
 * travels to the sheet among the modal's params.
 */
import { openGlobalModalUntilGone } from '@/core/message_bus';
import type { CheckboxRecaptchaProps } from './checkbox_recaptcha';

interface Opening extends Pick<CheckboxRecaptchaProps, 'onReceiveToken' | 'onError'> {
  captchaTitle?: string;
  captchaDescription?: string;
  loadCaptchaFailedDescription?: string;
}

/** Resolves when the sheet is gone, solved or not. */
export function openCheckboxRecaptcha({
  captchaTitle: modalTitle = '🤖 To Proceed',
  captchaDescription: modalDescription = "Please verify that you're not a robot",
  loadCaptchaFailedDescription = 'Captcha failed. Please try disabling your VPN, or make sure all traffic is allowed through your network.',
  ...listeners
}: Opening = {}): Promise<void> {
  // The rest object puts in only the listeners that were given.
  return openGlobalModalUntilGone({
    modal: 'recaptcha_modal',
    modalParams: { modalTitle, modalDescription, loadCaptchaFailedDescription, ...listeners },
  });
}
