import type { ChatKind } from '../chat/types';
import { followLeague, maySee } from './state';

/** Whoever may look at a draft reads its chat; those in it write, and its hosts keep order. */
export const draftChat: ChatKind = (world, id) => {
  const state = world.drafts.get(id);
  if (!state) return undefined;
  const { draft, userIds } = followLeague(world, state);
  return {
    type: 'draft',
    id,
    name:
      world.leagues.get(draft.league_id ?? '')?.league.name || draft.metadata.name || 'Mock draft',
    sport: draft.sport,
    memberIds: () => userIds,
    may(person, right) {
      if (right === 'read') return maySee(world, state, person);
      if (right === 'write' || right === 'attach') return userIds.has(person.user_id);
      return right !== 'edit_any' && draft.creators.includes(person.user_id);
    },
  };
};
