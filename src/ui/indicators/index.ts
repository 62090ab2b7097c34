export { AnimatedProgressBar } from './animated_progress_bar';
export { CountBadge, formatUnread } from './count_badge';
export { CountdownDigits } from './countdown_digits';
export { CountdownTimer } from './countdown_timer';
export { LevelBar } from './level_bar';
export { LiveIndicator } from './live_indicator';
export { TimerRing, type TimerRingControls } from './timer_ring';
export { TriangleArrow } from './triangle_arrow';
export { useCountdown } from './use_countdown';
