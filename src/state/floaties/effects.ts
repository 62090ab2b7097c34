import type { Effects } from '@/core/store';
import type { Topic } from '@/state/topic';
import type { ById } from '@/utils/records';

const counts: Record<string, number> = {};

/** Parent id → its floaties. Outside the store: a shower of them would wake every selector. */
export const localFloatiesState: ById<number> = counts;

const ownCheers = new Set<string>();

/** Whether the user has thrown one there since the app started. */
export const hasCheered = (parentId: string) => ownCheers.has(parentId);

function takeUpvotes({ topics }: { topics: readonly Topic[] }) {
  for (const { topic_id: topicId, upvotes } of topics) counts[topicId] = upvotes ?? 0;
}

export const floatieEffects: Effects = {
  'floatie/ON_FLOATIE_RECEIVED': ({ data, isSelf }) => {
    const parentId = data.parentId ?? data.topicId;
    if (!parentId) return;
    counts[parentId] = (counts[parentId] ?? 0) + 1;
    if (isSelf) ownCheers.add(parentId);
  },
  'topic/LOAD_TOPICS_COMPLETED': takeUpvotes,
  'topic/LOAD_TRENDING_TOPICS_COMPLETED': takeUpvotes,
  'topic/LOAD_TRENDING_CHANNEL_TOPICS_COMPLETED': takeUpvotes,
  'topic/LOAD_LATEST_TOPICS_COMPLETED': takeUpvotes,
  'topic/LOAD_TOPIC_FEED_COMPLETED': takeUpvotes,
  'auth/LOGOUT_COMPLETED': () => {
    for (const parentId of Object.keys(counts)) delete counts[parentId];
    ownCheers.clear();
  },
};
