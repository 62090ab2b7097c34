import type { Play, Player } from '@/core/services';

export interface NamedInPlay {
  player: Player;
  /** As the description writes it. */
  name: string;
}

/** Those of the players whom a play tells of. A football play is sure to have only names and teams. */
export function findPlayersInPlay({ metadata }: Play, players: readonly Player[]): NamedInPlay[] {
  const { description, possession, opponent, team } = metadata ?? {};
  const teams = [possession, opponent, team];
  return players.flatMap((player) => {
    const { first_name: first, last_name: last } = player;
    if (!first || !last || !teams.includes(player.team ?? '')) return [];
    const name = [`${first} ${last}`, `${first[0]}. ${last}`, `${first[0]}.${last}`].find((form) =>
      description?.includes(form),
    );
    return name ? { player, name } : [];
  });
}
