import type { Player } from '@/core/services';

type Named = Pick<Player, 'first_name' | 'last_name' | 'team'>;

/** How well a name fits what was typed: pieces count, beginnings more, and a club last. 0 is not at all. */
function rate({ first_name, last_name, team }: Named, terms: readonly string[]): number {
  const names = [first_name, last_name].map((name) => (name ?? '').toLowerCase());
  const whole = names.join('::');
  const begun = terms.filter((term) => names.some((name) => name.startsWith(term)));
  const score = Number(terms.every((term) => whole.includes(term))) + begun.length;
  return score && score + Number(!!team);
}

/** The players whose names fit a search, the best first. */
export function rankByName<Item extends Named>(players: readonly Item[], query: string): Item[] {
  const terms = query.toLowerCase().match(/[\p{L}\d_]+/gu) ?? [];
  return players
    .map((player) => ({ player, score: rate(player, terms) }))
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score)
    .map(({ player }) => player);
}
