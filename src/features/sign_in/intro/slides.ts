import { KEYS, localize } from '@/core/localisation';
import { ChatClip } from '@/features/clips/chat_clip';
import { FeedClip } from '@/features/clips/feed_clip';
import { LineupClip } from '@/features/clips/lineup_clip';
import { LiveGameClip } from '@/features/clips/live_game_clip';
import { PicksClip } from '@/features/clips/picks_clip';
import { WelcomeClip } from './welcome_clip';

export const listSlides = () => [
  {
    Clip: WelcomeClip,
    title: localize(KEYS.introScreen.slideOne.header),
    text: 'Play with friends and enjoy multiple sports on Tavolen!',
  },
  {
    Clip: LineupClip,
    title: 'Play fantasy sports',
    text: localize(KEYS.introScreen.slideTwo.body),
  },
  {
    Clip: LiveGameClip,
    title: 'Live cast & stats',
    text: 'Get pumped up to experience the thrill of every live game like never before.',
  },
  { Clip: ChatClip, title: 'Chat with friends', text: localize(KEYS.introScreen.slideFour.body) },
  {
    Clip: PicksClip,
    title: 'Win up to 100x $$',
    text: 'Play VUZER and share contests and research with friends!',
  },
  {
    Clip: FeedClip,
    title: 'Real-time feed',
    text: 'Get the latest news and alerts and stay up to date with your favorite sports!',
  },
];
