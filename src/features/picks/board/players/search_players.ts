import type { Player } from '@/core/services';
import type { ById } from '@/utils/records';

const toLetters = (text = '') =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z\s]/g, '')
    .trim();

/** Those whose names hold what was typed; accents, case and signs don't matter. */
export function searchPlayers(
  ids: readonly string[],
  players: ById<Player | undefined> = {},
  searchText = '',
): readonly string[] {
  const wanted = toLetters(searchText);
  return ids.filter((id) => {
    const player = players[id];
    return player && toLetters(`${player.first_name} ${player.last_name}`).includes(wanted);
  });
}
