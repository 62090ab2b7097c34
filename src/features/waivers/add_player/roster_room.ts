import { getRosterCountForPosition } from '@/rules/lineup';
import { countOpenSlots, getPositionLimit } from '@/rules/waivers';
import type { League, Roster } from '@/state/league';
import { counted } from '@/utils/text';

/** Whether a team has room for one more player of a position. */
export interface RosterRoom {
  position: string;
  openSlots: number;
  /** How many more there are after its drops. Nobody on the reserve or the taxi squad takes one. */
  freedSlots: number;
  /** The league lets its teams outgrow their slots. */
  isBoundless: boolean;
  /** The league's limit for the position, if the team is still at it after its drops. */
  reachedLimit?: number;
}

export function getRosterRoom(
  league: League,
  roster: Roster | undefined,
  position: string,
  dropIds: readonly string[],
): RosterRoom {
  const limit = getPositionLimit(league.settings, position);
  const leaving = dropIds.filter((id) => roster?.player_map?.[id]?.position === position);
  const staying = getRosterCountForPosition(roster, position) - leaving.length;
  const elsewhere = [...(roster?.reserve ?? []), ...(roster?.taxi ?? [])];
  return {
    position,
    openSlots: countOpenSlots(league.roster_positions, roster),
    isBoundless: !!league.settings.capacity_override,
    freedSlots: dropIds.filter((id) => !elsewhere.includes(id)).length,
    reachedLimit: limit > 0 && staying >= limit ? limit : undefined,
  };
}

/** The line above the players that can be dropped. */
export function describeRoom(room: RosterRoom, isClaim: boolean) {
  const { position, openSlots, reachedLimit } = room;
  if (reachedLimit) {
    return `You have reached the position limit for ${position}(${reachedLimit}), you have to drop players to add this player`;
  }
  const isFree = `You can ${isClaim ? 'waiver' : 'add'} this player without dropping any players.`;
  if (openSlots > 0) {
    return `You have ${counted(openSlots, 'empty slot')} on your roster. ${isFree}`;
  }
  if (room.isBoundless) return isFree;
  const players = openSlots < 0 ? counted(1 - openSlots, 'player') : 'a player';
  return `Your roster is full, please select ${players} to drop`;
}
