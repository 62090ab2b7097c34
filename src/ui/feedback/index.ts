export { AlertHost } from './alert_host';
export { EmptyView, FailedView, LoadingView } from './status_views';
export { ToastHost, ToastModal } from './toast_host';
