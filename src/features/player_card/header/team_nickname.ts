import type { Team } from '@/state/team';

/** A team's name without its city or its school, which some names begin with. */
export const getNickname = (team: Team | undefined) =>
  team?.name.replace(`${team.metadata?.school || team.metadata?.city} `, '');
