import type { Player } from '@/core/services';
import { getTextForPosition } from '@/utils/position_names';

type Named = Pick<Player, 'first_name' | 'last_name' | 'metadata'>;
type MaybePosition = string | null | undefined;
type MaybePositions = readonly string[] | null | undefined;

/** Both names; whoever plays under a user name goes by that alone. */
export const getPlayerName = ({ first_name, last_name, metadata }: Named): string =>
  metadata?.username || [first_name, last_name].filter(Boolean).join(' ');

/** "C. Nolan"; a user name, or the only name there is, stays whole. A defence goes by its club's name. */
export function getShortName(player: Named & Pick<Player, 'position'>): string {
  const { first_name: first, last_name: last, position } = player;
  if (!first || !last) return getPlayerName(player);
  return position === 'DEF' ? last : getPlayerName({ ...player, first_name: `${first[0]}.` });
}

/** The one position by which a row names and colours him. */
export const getPlayerPosition = ({
  fantasy_positions,
  position,
}: Pick<Player, 'fantasy_positions' | 'position'>): string =>
  fantasy_positions?.[0] ?? position ?? '';

/** The positions that he may fill, his own first if it is among them. */
export function getPlayerPositionList(
  position: MaybePosition,
  fantasyPositions?: MaybePositions,
): string[] {
  const primary = getTextForPosition(position ?? '');
  if (!primary) return [];
  if (!fantasyPositions?.length) return [primary];
  const texts = fantasyPositions.map((code) => getTextForPosition(code));
  const others = texts.filter((text) => text !== primary);
  return texts.includes(primary) ? [primary, ...others] : others;
}

/** "RB, WR". */
export const getPlayerPositionFullText = (
  position: MaybePosition,
  fantasyPositions?: MaybePositions,
): string => getPlayerPositionList(position, fantasyPositions).join(', ');

/** What follows the positions in a row: " • BOS (7)", with the week of the team's bye. */
export const getTeamAndByeText = (
  team: string | null | undefined,
  bye?: number,
  separator = '•',
): string => (team ? ` ${separator} ${team}${bye ? ` (${bye})` : ''}` : '');

/** Inches as 6'2"; a height that comes written out stays as it is. */
export function getFormattedPlayerHeight(height: Player['height']): string {
  const inches = Number(height);
  return inches > 0 ? `${Math.floor(inches / 12)}'${inches % 12}"` : (height ?? '');
}
