/*
 * Answers the query for recommended channels with a fixed list in two groups.
 */
import type { Domain } from '../domain';

const channel = (channel_id: string, name: string, sport: string) => ({ channel_id, name, sport });

/**
 * Stands apart because it is used twice: as the main group's channel and, by its id, in the other
 * group's `prereq`.
 */
const FOOTBALL = channel('250000000000000000', 'Football', 'nfl');

const RECOMMENDED_CHANNELS = [
  { main: true, channels: [FOOTBALL] },
  {
    title: 'Talk',
    prereq: [FOOTBALL.channel_id],
    channels: [
      channel('250000000000000001', 'Trade talk', 'nfl'),
      channel('250000000000000002', 'Sunday mornings', 'nfl'),
    ],
  },
];

export const socialDomain: Domain = {
  directory: __dirname,
  resolvers: {
    Query: { recommended_categorized_channels: () => RECOMMENDED_CHANNELS },
  },
};
