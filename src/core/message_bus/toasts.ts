import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { type Failure, toReasons } from '@/core/api';
import { messageStream } from './message_stream';

declare module './message_stream' {
  interface BusEvents {
    toast: { show: ToastRecord; hide: object };
    toast_modal: { show: ToastRecord };
  }
}

export interface ToastRecord {
  text: string;
  icon?: 'success' | 'error' | 'trade' | 'voice';
  /** Milliseconds on screen. */
  time?: number;
  /** Comes from the top of the screen instead of the bottom. */
  slideTop?: boolean;
  /** It outlasts the change of screens that comes with it. */
  stays?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

function postToast(type: 'toast' | 'toast_modal', record: ToastRecord): void {
  const { icon, text, time, slideTop, stays, style = {}, textStyle = {} } = record;
  const toast = { icon, text, time, slideTop, stays, style, textStyle };
  messageStream.onNext({ type, action: 'show', ...toast });
}

export const showToast = (record: ToastRecord): void => postToast('toast', record);

/** Every change of screens hides the toast, except one that is meant for the screen that comes next. */
export const showToastAfterLeaving = (toast: ToastRecord) => showToast({ ...toast, stays: true });

/** Shows the toast inside the modal that is open. */
export const showToastModal = (record: ToastRecord): void => postToast('toast_modal', record);

export const hideToast = (): void => messageStream.onNext({ type: 'toast', action: 'hide' });

/** Says that a server call failed, if it did; gives true when it said so. */
export function showNetworkActionFailureToastIfNeeded(result?: Partial<Failure>): boolean {
  const [firstError] = result?.errors ?? [];
  if (firstError === undefined) return false;
  const text =
    firstError === 'Network Error'
      ? 'Network Error, please check your internet connection and try again'
      : "We're sorry, something went wrong. Please try again";
  showToast({ icon: 'error', text: result?.isLost ? firstError : text });
  return true;
}

/** The same in the server's own words, for a change that may be refused for a good reason. */
export function showReasonIfFailed(result?: Partial<Failure>): boolean {
  if (!result?.errors) return false;
  showReasons(toReasons(result.errors));
  return true;
}

/** Why something failed, for a view whose `useSending` has no form to show it in. */
export const showReasons = (reasons: readonly string[]): void =>
  showToast({ icon: 'error', text: reasons.join(' ') });
