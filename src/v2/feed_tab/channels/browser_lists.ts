import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { CHANNEL_ID, type Channel } from '@/state/channel';

/** A screen may be opened at any of these; the gaps have no button of their own. */
export const BROWSER_TAB = { top: 0, nfl: 1, nba: 2, ncaa: 3, mlb: 4, nhl: 5, soccer: 6 } as const;

type Tab = keyof typeof BROWSER_TAB;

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
    const featured = recommended.filter(isFeatured);
    const others = recommended.filter((channel) => !isFeatured(channel));
    const ofSport = (sport: string) =>
      [...featured, ...others].filter((channel) => channel.sport === sport);
    return (tab: number): readonly Channel[] => {
      const [name] = Object.entries(BROWSER_TAB).find(([, index]) => index === tab) ?? [];
      return !name || (name as Tab) === 'top'
        ? [...featured, ...trending.filter((channel) => !isFeatured(channel))]
        : ofSport(name);
    };
  },
);

/** Private ones are found by nobody. */
export function searchChannels(channels: readonly Channel[], query: string): readonly Channel[] {
  const begins = (text?: string | null) => !!text?.toLowerCase().startsWith(query);
  return channels.filter(
    ({ name, description, is_private: isPrivate }) =>
      !isPrivate && (begins(name) || begins(description)),
  );
}
