import { showToast, type ToastRecord } from '@/core/message_bus';

/** Every change of screens hides the toast, so one for the screen that comes back has to wait. */
export const showToastAfterLeaving = (toast: ToastRecord) =>
  void setTimeout(() => showToast(toast), 150);
