export { AlertHost } from './alert_host';
export { RetryNotice } from './retry_notice';
export { SplashLoader } from './splash_loader';
export { EmptyView, FailedView, LoadingView } from './status_views';
export { FOOT_BUTTON_HEIGHT, useToastClearance } from './toast_clearance';
export { ToastHost, ToastModal } from './toast_host';
