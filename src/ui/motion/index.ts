export { FadeContainer } from './fade_container';
export { useAnimatedTo } from './use_animated_to';
