export {
  type AlertButton,
  type AlertEvent,
  type AlertRecord,
  alertReason,
  ask,
  type Question,
  showAlert,
} from './alerts';
export {
  type BusEvent,
  type BusEvents,
  type MessageBusEvent,
  messageStream,
} from './message_stream';
export {
  closeGlobalFullModal,
  closeGlobalModal,
  type GlobalFullModalRecord,
  type GlobalModalName,
  type GlobalModalRecord,
  hideGlobalModal,
  type ModalHostParams,
  openGlobalFullModal,
  openGlobalModal,
  openGlobalModalUntilGone,
  type Sheets,
  showGlobalModal,
} from './modals';
export {
  hideToast,
  showNetworkActionFailureToastIfNeeded,
  showReasonIfFailed,
  showReasons,
  showToast,
  showToastAfterLeaving,
  showToastModal,
  type ToastRecord,
} from './toasts';
