import type { DraftPick } from '@/rules/draft';
import type { Player } from '@/state/player';

/** Whom a pick has brought, as the pick tells it. Of his record, which may not be there, only what he may play. */
export function getDraftedPlayer(
  { player_id, metadata }: DraftPick,
  sport: string,
  record?: Player,
): Player {
  const { first_name, last_name, position = '', team, username } = metadata ?? {};
  return {
    player_id,
    sport,
    first_name,
    last_name,
    position,
    team,
    fantasy_positions: record?.fantasy_positions ?? [position],
    metadata: username ? { username } : undefined,
  };
}
