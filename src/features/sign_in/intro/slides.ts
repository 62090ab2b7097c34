/*
 * Lists the intro's slides in the order they are shown, pairing each clip with its localized title
 * and text.
 */
import { KEYS, localize } from '@/core/localisation';
import { ChatClip } from '@/features/clips/chat_clip';
import { FeedClip } from '@/features/clips/feed_clip';
import { LineupClip } from '@/features/clips/lineup_clip';
import { LiveGameClip } from '@/features/clips/live_game_clip';
import { PicksClip } from '@/features/clips/picks_clip';
import { WelcomeClip } from './welcome_clip';

/**
 * A function and not a constant, so that the texts are looked up when the screen renders and not
 * when the module loads. The intro uses the titles as React keys, so they must differ, and it
 * divides by the list's length, so the list must not be empty.
 */
export const listSlides = () => [
  {
    Clip: WelcomeClip,
    title: localize(KEYS.introScreen.slideOne.header),
    text: localize(KEYS.introScreen.welcomeText),
  },
  {
    Clip: LineupClip,
    title: localize(KEYS.introScreen.fantasyTitle),
    text: localize(KEYS.introScreen.slideTwo.body),
  },
  {
    Clip: LiveGameClip,
    title: localize(KEYS.introScreen.liveTitle),
    text: localize(KEYS.introScreen.liveText),
  },
  {
    Clip: ChatClip,
    title: localize(KEYS.introScreen.chatTitle),
    text: localize(KEYS.introScreen.slideFour.body),
  },
  {
    Clip: PicksClip,
    title: localize(KEYS.introScreen.picksTitle),
    text: localize(KEYS.introScreen.picksText),
  },
  {
    Clip: FeedClip,
    title: localize(KEYS.introScreen.feedTitle),
    text: localize(KEYS.introScreen.feedText),
  },
];
