import { useEffect, useState } from 'react';
import type { ReactionType } from '@/constants/reaction_types';
import { useAppDispatch } from '@/core/store';
import type { CachedComment } from '@/state/comment';
import { getMessageReactionMembers, type ReactionMember } from '@/state/reactions';
import { MEMBER_ORDER } from '../reactions/reaction_orders';

export type Reactor = ReactionMember & { reaction: ReactionType };

/** Who has reacted to a message, kind after kind. A kind that can't be had is left out. */
export function useReactionMembers({ message_id, parent_id, reactions }: CachedComment) {
  const dispatch = useAppDispatch();
  const [reactors, setReactors] = useState<Reactor[]>([]);
  useEffect(() => {
    if (!message_id || !parent_id) return;
    const lists = MEMBER_ORDER.filter((kind) => reactions?.[kind]).map(async (reaction) => {
      const outcome = await dispatch(getMessageReactionMembers(message_id, parent_id, reaction));
      return outcome.errors ? [] : (outcome.members ?? []).map((one) => ({ ...one, reaction }));
    });
    Promise.all(lists).then((found) => setReactors(found.flat()));
  }, [dispatch, message_id, parent_id, reactions]);
  return reactors;
}
