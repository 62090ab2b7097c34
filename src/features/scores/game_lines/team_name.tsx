import { TeamService } from '@/core/services';

interface TeamNameProps {
  sport: string;
  team?: string | null;
  /** Stands before the name, once that is known. */
  prefix?: string;
}

/** A piece of a text: what a team is called. Only the rows that show it follow the list of teams. */
export function TeamName({ sport, team, prefix = '' }: TeamNameProps) {
  const name = TeamService.Hooks.useTeamsBySport(sport).data?.teamsMap[team ?? '']?.name;
  return name ? `${prefix}${name}` : null;
}
