/*
 * Defines the request for the recommended channels, typed as the entries that
 * `arrangeRecommendedChannels` takes.
 */
import { query } from '@/core/api';
import type { RecommendationEntry } from './recommended_channels';

export const recommendedChannelsRequest = query<object, RecommendationEntry[]>(
  'recommended_categorized_channels',
  {},
);
