import type { Team } from '@/state/team';

/** A team's name without its city, which some names begin with. */
export const getNickname = (team: Team | undefined) =>
  team?.name.replace(`${team.metadata?.city} `, '');
