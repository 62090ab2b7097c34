import type { ById } from '@/utils/records';

interface ColoredTeam {
  metadata?: { color1?: string | null; color2?: string | null } | null;
}

/** Of the store's state, what is read here: sport → code → team. */
interface WithTeams {
  team?: { teamsMap: ById<ById<ColoredTeam>> };
}

/** The two colours of a team; blue and gold, or `missing`, for one that the store doesn't hold. */
export function getTeamColors(state: object, sport: string, team = '', missing?: string) {
  const metadata = (state as WithTeams).team?.teamsMap[sport]?.[team]?.metadata;
  return {
    teamColor1: `#${metadata?.color1 || missing || '2D68C4'}`,
    teamColor2: `#${metadata?.color2 || missing || 'F2A900'}`,
  };
}
