import { Refusal } from './domain';

const PAGE_SIZE = 20;

/** The newest 20 of the items whose ids are lower than that one, or of all. */
export function pageBefore<Item>(items: Item[], idOf: (item: Item) => string, before?: string) {
  if (before && !/^\d+$/.test(before)) throw new Refusal('This is not an id.', 'invalid_request');
  const numberOf = (item: Item) => BigInt(idOf(item));
  return items
    .filter((item) => !before || numberOf(item) < BigInt(before))
    .sort((one, other) => Number(numberOf(other) - numberOf(one)))
    .slice(0, PAGE_SIZE);
}
