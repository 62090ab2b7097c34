/*
 * Works out which channels each tab of the browser shows and which a search finds. Memoised
 * selectors turn ids and records into channels, skipping ids without a record. getBrowserLists
 * joins their results and returns a function from tab to list: the split into featured and others
 * is kept until the store's lists change, while the filtering runs at each call.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { CHANNEL_ID, type Channel } from '@/state/channel';

/** The browser may be opened at any of its tabs, also at one that has no button. */
export const TRENDING_TAB = 0;
export const NFL_TAB = 1;
export const NBA_TAB = 2;
const NCAA_TAB = 3;
export const MLB_TAB = 4;
export const NHL_TAB = 5;
const SOCCER_TAB = 6;

/**
 * TRENDING_TAB has no entry, and that is how it is told from the sports; a number unknown here
 * gets the trending list too.
 */
const TAB_SPORTS: Partial<Record<number, string>> = {
  [NFL_TAB]: 'nfl',
  [NBA_TAB]: 'nba',
  [NCAA_TAB]: 'ncaa',
  [MLB_TAB]: 'mlb',
  [NHL_TAB]: 'nhl',
  [SOCCER_TAB]: 'soccer',
};

/** These head every list that they are in. */
const FEATURED: readonly string[] = [
  CHANNEL_ID.ALERT,
  CHANNEL_ID.FANTASY_CHAT,
  CHANNEL_ID.FANTASY_ADVICE,
  CHANNEL_ID.NFL,
  CHANNEL_ID.NBA,
  CHANNEL_ID.NHL,
  CHANNEL_ID.MLB,
];

const isFeatured = ({ channel_id: id }: Channel) => FEATURED.includes(id);

/** By name. */
export const getRecommendedChannels = createSelector(
  ({ onboarding }: RootState) => onboarding.sortedChannels,
  ({ onboarding }: RootState) => onboarding.channelsMap,
  (ids, records): readonly Channel[] => ids.flatMap((id) => records[id] ?? []),
);

const getTrendingChannels = createSelector(
  ({ channel }: RootState) => channel.trendingChannels,
  ({ channel }: RootState) => channel.trendingChannelsMap,
  (ids, records) => ids.flatMap((id) => records[id] ?? []),
);

/** The channels of each tab of the browser. */
export const getBrowserLists = createSelector(
  [getRecommendedChannels, getTrendingChannels],
  (recommended, trending) => {
    // Keeps the order of the recommended list, not that of FEATURED.
    const featured = recommended.filter(isFeatured);
    const others = recommended.filter((channel) => !isFeatured(channel));
    return (tab: number): readonly Channel[] => {
      const sport = TAB_SPORTS[tab];
      return sport
        ? [...featured, ...others].filter((channel) => channel.sport === sport)
        : [...featured, ...trending.filter((channel) => !isFeatured(channel))];
    };
  },
);

/** Private ones are found by nobody. */
export function searchChannels(channels: readonly Channel[], query: string): readonly Channel[] {
  // Only the text is lowered, so the query must arrive in lower case: 'nf' finds 'NFL Chat'.
  const begins = (text?: string | null) => !!text?.toLowerCase().startsWith(query);
  return channels.filter(
    ({ name, description, is_private: isPrivate }) =>
      !isPrivate && (begins(name) || begins(description)),
  );
}
