import type { ById } from '@/utils/records';

/** The own side, and the opponent's. */
export const LOL_BLUE_COLOR = '#00baff';
export const LOL_RED_COLOR = '#ff6086';

/** Who played what in a game, under the player's id. */
export type HeroMap = ById<{ hero_id: string; team: string; role?: string }>;

export function getTeamPlayersFromHeroMap(heroMap: HeroMap = {}): Record<string, string[]> {
  const teams: Record<string, string[]> = {};
  for (const [playerId, { team }] of Object.entries(heroMap)) {
    teams[team] = [...(teams[team] ?? []), playerId];
  }
  return teams;
}
