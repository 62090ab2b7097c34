export { FadeContainer } from './fade_container';
export { PlayOnce } from './play_once';
export { Pulse } from './pulse';
export { PulsingWrapper } from './pulsing_wrapper';
export { useAnimatedFromZero } from './use_animated_from_zero';
export { useAnimatedTo } from './use_animated_to';
