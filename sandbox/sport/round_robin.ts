/**
 * Who meets whom in a round, so that everybody has met everybody after one round fewer than there
 * are sides. The number of sides must be even.
 */
export function pairingsOfRound<Side>(sides: readonly Side[], round: number): [Side, Side][] {
  const [fixed, ...others] = sides;
  const shift = round % others.length;
  const table = [fixed, ...others.slice(shift), ...others.slice(0, shift)];
  return Array.from({ length: table.length / 2 }, (_, index) => [
    table[index],
    table[table.length - 1 - index],
  ]);
}
