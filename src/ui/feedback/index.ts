export { AlertHost } from './alert_host';
export { SlideSheet } from './slide_sheet';
export { EmptyView, FailedView, LoadingView } from './status_views';
export { ToastHost, ToastModal } from './toast_host';
