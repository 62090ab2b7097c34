import { isLeagueOfLegends } from '@/constants/sports';
import type { Player } from '@/core/services';
import { getPlayerName } from '../players/texts';

/**
 * Players with the same key can't be on two teams of a league. In League of Legends those are all who
 * share a role in a club: whoever of them plays scores for each.
 */
export const getExclusiveKey = ({ player_id, sport, team, position }: Player): string =>
  isLeagueOfLegends(sport) && team ? `${team} ${position}` : player_id;

/** Whether a team can't have a player because of those whom others have. */
export function objectToSharedRole(player: Player, held: readonly Player[]): string | undefined {
  const key = getExclusiveKey(player);
  const mate = held.find((one) => getExclusiveKey(one) === key);
  return (
    mate &&
    `${getPlayerName(player)} shares his role with ${getPlayerName(mate)}, who is already on a team.`
  );
}
