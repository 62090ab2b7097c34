import type { ChatKind, ChatRight } from '../chat/types';
import { isCommissioner } from './state';

const MEMBERS_RIGHTS: ChatRight[] = ['read', 'write', 'attach'];
const COMMISSIONERS_RIGHTS: ChatRight[] = [...MEMBERS_RIGHTS, 'pin', 'delete_any'];

export const leagueChat: ChatKind = (world, id) => {
  const state = world.leagues.get(id);
  if (!state) return undefined;
  return {
    type: 'league',
    id,
    name: state.league.name,
    sport: state.league.sport,
    memberIds: () => state.members.keys(),
    may: (person, right) =>
      state.members.has(person.user_id) &&
      (isCommissioner(state, person) ? COMMISSIONERS_RIGHTS : MEMBERS_RIGHTS).includes(right),
  };
};
