/*
 * Holds the pages of the tabs tour as a fixed table, in the order they are shown, and a filter
 * that drops tabs not declared and, on request, the picks tab. Icons are read from MAIN_TABS, so
 * they need no second entry here.
 */
import type { ComponentType } from 'react';
import { FeedClip } from '@/features/clips/feed_clip';
import { LineupClip } from '@/features/clips/lineup_clip';
import { LiveGameClip } from '@/features/clips/live_game_clip';
import { PicksClip } from '@/features/clips/picks_clip';
import { isDeclared, MAIN_TABS } from '@/navigation';
import type { IconName } from '@/ui/icons';

interface TourPage {
  tab: keyof typeof MAIN_TABS;
  /**
   * Also the React key of the page's card and of its icon, so no two pages may share it.
   */
  title: string;
  subtitle: string;
  video: ComponentType;
  /**
   * A key into the theme, not a colour value: the tour screen looks it up as `theme[color]`.
   */
  color: 'mint' | 'salmon' | 'lilac' | 'aqua';
  activeIcon: IconName;
  inactiveIcon: IconName;
}

const about = (tab: TourPage['tab']) => ({
  tab,
  activeIcon: MAIN_TABS[tab].activeIcon,
  inactiveIcon: MAIN_TABS[tab].icon,
});

const TOUR_PAGES: readonly TourPage[] = [
  {
    title: 'FANTASY',
    subtitle: 'Fantasy NFL, NBA and Bracket Rally',
    video: LineupClip,
    color: 'mint',
    ...about('FantasyTab'),
  },
  {
    title: 'SCORES',
    subtitle: 'Live game and score updates',
    video: LiveGameClip,
    color: 'salmon',
    ...about('ScoresTab'),
  },
  {
    title: 'VUZER',
    subtitle: 'Pick more/less, win cash prizes',
    video: PicksClip,
    color: 'lilac',
    ...about('PicksTab'),
  },
  {
    title: 'FEED',
    subtitle: 'Stay updated with your favorite sports!',
    video: FeedClip,
    color: 'aqua',
    ...about('FeedTab'),
  },
];

/** Only tabs that this person will find are presented. */
export const listTourPages = (arePicksHidden: boolean) =>
  TOUR_PAGES.filter(({ tab }) => isDeclared(tab) && !(arePicksHidden && tab === 'PicksTab'));
