export { FadeContainer } from './fade_container';
export { PulsingWrapper } from './pulsing_wrapper';
export { useAnimatedFromZero } from './use_animated_from_zero';
export { useAnimatedTo } from './use_animated_to';
export { PulsesRest, usePulse } from './use_pulse';
