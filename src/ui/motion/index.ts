export { FadeContainer } from './fade_container';
export { Pulse } from './pulse';
export { PulsingWrapper } from './pulsing_wrapper';
export { useAnimatedFromZero } from './use_animated_from_zero';
export { useAnimatedTo } from './use_animated_to';
