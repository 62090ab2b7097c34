/*
 * Works out, once when the module loads, where the links that leave the app lead. An address comes
 * from its own build variable or, where that is undefined, from a path on the main web host or
 * under the help center. The articles have no variable of their own and move with
 * `HELP_CENTER_URL`.
 */
import { buildSettings } from './build_settings';

const page = (path: string) => `https://${buildSettings.domains.mainWeb}/${path}`;

// Pages that open outside the app. A build that names none leads to the platform's own web host.
export const PARTNER_SITE_URL = process.env.EXPO_PUBLIC_PARTNER_SITE_URL ?? page('partner');
/**
 * Expo puts the values of `EXPO_PUBLIC_` variables into the bundle where the full name is written
 * out, so these reads can't be folded into a helper that computes the name.
 */
export const PARTNER_CHAT_SERVER_URL =
  process.env.EXPO_PUBLIC_PARTNER_CHAT_URL ?? page('partner/chat');
export const NBA_LOCK_IN_YOUTUBE_VIDEO =
  process.env.EXPO_PUBLIC_LOCK_IN_VIDEO_URL ?? page('videos/lock-in');
export const NBA_GAME_PICK_YOUTUBE_VIDEO =
  process.env.EXPO_PUBLIC_GAME_PICK_VIDEO_URL ?? page('videos/game-pick');
/**
 * The articles append paths that begin with a slash, so a value set here should not end in one.
 */
const HELP_CENTER_URL =
  process.env.EXPO_PUBLIC_HELP_CENTER_URL ?? `https://${buildSettings.domains.mainWeb}`;
export const POSTPONED_GAMES_ARTICLE = `${HELP_CENTER_URL}/help/postponed-games-in-game-pick-mode`;
export const LIVE_DRAFT_ARTICLE = `${HELP_CENTER_URL}/draftboards/why-you-should-use-tavolen-draftboards-for-your-live-draft`;
export const ppURL = `${HELP_CENTER_URL}/help/privacy-policy`;
export const tacURL = `${HELP_CENTER_URL}/help/terms-of-use`;
export const BESTBALL_VIDEO =
  process.env.EXPO_PUBLIC_BEST_BALL_VIDEO_URL ?? page('videos/best-ball');
export const DRAFT_VIDEO = process.env.EXPO_PUBLIC_DRAFT_VIDEO_URL ?? page('videos/draft-room');
export const AUCTION_VIDEO = process.env.EXPO_PUBLIC_AUCTION_VIDEO_URL ?? page('videos/auction');
export const DYNASTY_VIDEO = process.env.EXPO_PUBLIC_DYNASTY_VIDEO_URL ?? page('videos/dynasty');
export const NBA_VIDEO = process.env.EXPO_PUBLIC_NBA_VIDEO_URL ?? page('videos/basketball');
export const DAILY_DRAFTS_VIDEO =
  process.env.EXPO_PUBLIC_DAILY_DRAFTS_VIDEO_URL ?? page('videos/daily-drafts');
export const PICKS_VIDEO = process.env.EXPO_PUBLIC_PICKS_VIDEO_URL ?? page('videos/picks');
export const COOKIE_GIVEAWAY_URL = process.env.EXPO_PUBLIC_GIVEAWAY_URL ?? page('giveaway');
export const ACCOUNT_DELETION_ARTICLE = `${HELP_CENTER_URL}/help/delete-account`;

/** Where people find help whose play worries them. */
const playHelp = (topic: string) => `${HELP_CENTER_URL}/help/play-${topic}`;
/**
 * Each member falls back by itself, so a build may name some and leave the rest to the help
 * center, where `chat` becomes `/help/play-chat`. `phone` is a number to call, not an address, so
 * its fallback can't come from `playHelp`.
 */
export const PLAY_HELP = {
  council: process.env.EXPO_PUBLIC_PLAY_COUNCIL_URL ?? playHelp('council'),
  councilChat: process.env.EXPO_PUBLIC_PLAY_COUNCIL_CHAT_URL ?? playHelp('chat'),
  /** The council's helpline. */
  phone: process.env.EXPO_PUBLIC_PLAY_COUNCIL_PHONE ?? '1-800-555-0142',
  forum: process.env.EXPO_PUBLIC_PLAY_FORUM_URL ?? playHelp('forum'),
  guide: process.env.EXPO_PUBLIC_PLAY_GUIDE_URL ?? playHelp('guide'),
  blocker: process.env.EXPO_PUBLIC_PLAY_BLOCKER_URL ?? playHelp('blocker'),
};
