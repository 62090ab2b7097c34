export { ChannelLoadingView } from './channel_loading_view';
export { FadingSkeleton, type FadingSkeletonProps } from './fading_skeleton';
export { HighlightPulse } from './highlight_pulse';
export { CenteredLoader, LoadingContainer, RefreshLoader } from './loaders';
export { ShimmerPlaceholder } from './shimmer_placeholder';
