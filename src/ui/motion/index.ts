export { FadeContainer } from './fade_container';
export { PulsingWrapper } from './pulsing_wrapper';
export { useAnimatedTo } from './use_animated_to';
export { usePulse } from './use_pulse';
