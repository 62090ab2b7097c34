import { buildSettings } from './build_settings';

const page = (path: string) => `https://${buildSettings.domains.mainWeb}/${path}`;

// Pages that open outside the app. A build that names none leads to the platform's own web host.
export const PARTNER_SITE_URL = process.env.EXPO_PUBLIC_PARTNER_SITE_URL ?? page('partner');
export const PARTNER_CHAT_SERVER_URL =
  process.env.EXPO_PUBLIC_PARTNER_CHAT_URL ?? page('partner/chat');
export const NBA_LOCK_IN_YOUTUBE_VIDEO =
  process.env.EXPO_PUBLIC_LOCK_IN_VIDEO_URL ?? page('videos/lock-in');
export const NBA_GAME_PICK_YOUTUBE_VIDEO =
  process.env.EXPO_PUBLIC_GAME_PICK_VIDEO_URL ?? page('videos/game-pick');
const HELP_CENTER_URL =
  process.env.EXPO_PUBLIC_HELP_CENTER_URL ?? `https://${buildSettings.domains.mainWeb}`;
export const POSTPONED_GAMES_ARTICLE = `${HELP_CENTER_URL}/help/postponed-games-in-game-pick-mode`;
export const LIVE_DRAFT_ARTICLE = `${HELP_CENTER_URL}/draftboards/why-you-should-use-tavolen-draftboards-for-your-live-draft`;
export const BESTBALL_VIDEO =
  process.env.EXPO_PUBLIC_BEST_BALL_VIDEO_URL ?? page('videos/best-ball');
export const DRAFT_VIDEO = process.env.EXPO_PUBLIC_DRAFT_VIDEO_URL ?? page('videos/draft-room');
export const AUCTION_VIDEO = process.env.EXPO_PUBLIC_AUCTION_VIDEO_URL ?? page('videos/auction');
export const DYNASTY_VIDEO = process.env.EXPO_PUBLIC_DYNASTY_VIDEO_URL ?? page('videos/dynasty');
export const COOKIE_GIVEAWAY_URL = process.env.EXPO_PUBLIC_GIVEAWAY_URL ?? page('giveaway');
