/*
 * Turns the ordered list of recommendations into the id lists and lookup maps of the onboarding
 * state, in a single pass. Main entries become categories; any other entry becomes a section, and
 * its channels feed `channelsMap` and `sortedChannels`. One section object is shared by all the
 * categories that it is pushed to. The order of the entries matters, since a section finds only
 * the categories already filed.
 */
import type { ChannelCategory, ChannelSection, OnboardingState, RecommendedChannel } from './types';

/** Categories when `main`, else a section that belongs to the categories named in `prereq`. */
export interface RecommendationEntry {
  main?: boolean;
  channels: RecommendedChannel[];
  prereq?: string[] | null;
}

type Recommendation = Pick<
  OnboardingState,
  'categories' | 'categoriesMap' | 'channelsMap' | 'sortedChannels'
>;

export function arrangeRecommendedChannels(entries: RecommendationEntry[]): Recommendation {
  const categoriesMap: Record<string, ChannelCategory> = {};
  const categories: string[] = [];
  const sectionChannels: RecommendedChannel[] = [];

  for (const entry of entries) {
    if (entry.main) {
      for (const channel of entry.channels) {
        categories.push(channel.channel_id);
        // A copy with a list of its own, so that the sections pushed later don't alter the entry
        // that was passed in.
        categoriesMap[channel.channel_id] = { ...channel, channelSections: [] };
      }
      continue;
    }
    sectionChannels.push(...entry.channels);
    const channels = entry.channels.map(({ channel_id }) => channel_id);
    const section: ChannelSection = { ...entry, channels };
    // Only categories that came before the section take it in.
    for (const id of entry.prereq ?? []) categoriesMap[id]?.channelSections.push(section);
  }

  // Compares by character code, so "Zebra" comes before "apple". Equal names give 0 and keep their
  // order.
  const byName = (first: RecommendedChannel, second: RecommendedChannel) =>
    first.name < second.name ? -1 : Number(first.name > second.name);
  return {
    categories,
    categoriesMap,
    channelsMap: Object.fromEntries(
      sectionChannels.map((channel) => [channel.channel_id, channel]),
    ),
    sortedChannels: [...sectionChannels].sort(byName).map(({ channel_id }) => channel_id),
  };
}
