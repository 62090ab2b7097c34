import type { Effects } from '@/core/store';
import type { ById } from '@/utils/records';

const counts: Record<string, number> = {};

/** Parent id → its floaties. Outside the store: a shower of them would wake every selector. */
export const localFloatiesState: ById<number> = counts;

function takeUpvotes({
  topics,
}: {
  topics?: readonly { topic_id: string; upvotes?: number | null }[];
}) {
  for (const { topic_id: topicId, upvotes } of topics ?? []) counts[topicId] = upvotes ?? 0;
}

const TOPIC_LOADS = [
  'topic/LOAD_TOPICS_COMPLETED',
  'topic/LOAD_TRENDING_TOPICS_COMPLETED',
  'topic/LOAD_TRENDING_CHANNEL_TOPICS_COMPLETED',
];

export const floatieEffects: Effects = {
  'floatie/ON_FLOATIE_RECEIVED': ({ data }) => {
    const parentId = data.parentId ?? data.topicId;
    if (parentId) counts[parentId] = (counts[parentId] ?? 0) + 1;
  },
  ...Object.fromEntries(TOPIC_LOADS.map((type) => [type, takeUpvotes])),
  'auth/LOGOUT_COMPLETED': () => {
    for (const parentId of Object.keys(counts)) delete counts[parentId];
  },
};
