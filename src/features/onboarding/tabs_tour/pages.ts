import type { ComponentType } from 'react';
import { FeedClip } from '@/features/clips/feed_clip';
import { LineupClip } from '@/features/clips/lineup_clip';
import { LiveGameClip } from '@/features/clips/live_game_clip';
import { PicksClip } from '@/features/clips/picks_clip';
import { MAIN_TABS } from '@/navigation';
import type { IconName } from '@/ui/icons';

export interface TourPage {
  title: string;
  subtitle: string;
  video: ComponentType;
  color: 'mint' | 'salmon' | 'lilac' | 'aqua';
  activeIcon: IconName;
  inactiveIcon: IconName;
}

const iconsOf = (tab: keyof typeof MAIN_TABS) => ({
  activeIcon: MAIN_TABS[tab].activeIcon,
  inactiveIcon: MAIN_TABS[tab].icon,
});

export const TOUR_PAGES: readonly TourPage[] = [
  {
    title: 'FANTASY',
    subtitle: 'Fantasy NFL, NBA and Bracket Rally',
    video: LineupClip,
    color: 'mint',
    ...iconsOf('FantasyTab'),
  },
  {
    title: 'SCORES',
    subtitle: 'Live game and score updates',
    video: LiveGameClip,
    color: 'salmon',
    ...iconsOf('ScoresTab'),
  },
  {
    title: 'VUZER',
    subtitle: 'Pick more/less, win cash prizes',
    video: PicksClip,
    color: 'lilac',
    ...iconsOf('PicksTab'),
  },
  {
    title: 'FEED',
    subtitle: 'Stay updated with your favorite sports!',
    video: FeedClip,
    color: 'aqua',
    ...iconsOf('FeedTab'),
  },
];
