export { ChangeGlow } from './change_glow';
export { ChannelLoadingView } from './channel_loading_view';
export { HighlightPulse } from './highlight_pulse';
export { LeagueLoadingView, LeagueRosterLoadingView } from './league_loading_views';
export { LegacyLeagueLoadingView } from './legacy_league_loading_view';
export {
  ChatLoadingView,
  ContactsLoadingView,
  DmListLoadingView,
  PostListLoadingView,
} from './list_loading_views';
export { CenteredLoader, LoadingContainer, RefreshLoader } from './loaders';
export { LoadingFadeOverlay } from './loading_fade_overlay';
export { ShimmerPlaceholder } from './shimmer_placeholder';
export { SkeletonRows, type SkeletonShape } from './skeleton_rows';
