export { AlertHost } from './alert_host';
export { RetryNotice } from './retry_notice';
export { SplashLoader } from './splash_loader';
export { EmptyView, FailedView, LoadingView } from './status_views';
export { ToastHost, ToastModal } from './toast_host';
