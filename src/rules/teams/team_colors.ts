import type { RootState } from '@/core/store';

/** The two colours of a team; blue and gold, or `missing`, for one that the store doesn't hold. */
export function getTeamColors(
  state: Partial<RootState>,
  sport: string,
  team = '',
  missing?: string,
) {
  const metadata = state.team?.teamsMap[sport]?.[team]?.metadata;
  return {
    teamColor1: `#${metadata?.color1 || missing || '2D68C4'}`,
    teamColor2: `#${metadata?.color2 || missing || 'F2A900'}`,
  };
}
