/*
 * Turns the reactions to a message into a weighted score, and that into one of three styles.
 */
import type { ReactionType } from '@/constants/reaction_types';
import type { Comment } from '@/state/comment';
import { sumBy } from '@/utils/numbers';

const WEIGHTS: [ReactionType, number][] = [
  ['like', 1],
  ['happy', 1],
  ['angry', -1],
  ['facepalm', -0.5],
];

/** How a message has gone down with its readers. */
export function getCommentStyle({ pinned, reactions }: Pick<Comment, 'pinned' | 'reactions'>) {
  const score = sumBy(WEIGHTS, ([kind, weight]) => (reactions?.[kind] ?? 0) * weight);
  // Four facepalms make -2, which fades, and three angry ones make -3, which hides. A pin
  // overrides any score.
  if (pinned || score > -2) return 'default';
  return score > -3 ? 'faded' : 'hidden';
}
