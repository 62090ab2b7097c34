import { indexBy } from './records';

type List<Item> = readonly (Item | null | undefined)[];

/**
 * Items by the values of the named fields, joined with "_"; without a field, by themselves. The
 * later of two with the same key stays.
 */
export function generateMap<Item>(
  items: List<Item> | Readonly<Record<string, Item>> | null | undefined,
  ...fields: (keyof Item)[]
): Record<string, Item> {
  if (fields.length && !Array.isArray(items)) return {};
  const getKey = (item: Item) =>
    fields.length ? fields.map((field) => item[field] ?? '').join('_') : String(item);
  const present = Object.values<Item | null | undefined>(items ?? []).filter(
    (item): item is Item => item !== null && item !== undefined,
  );
  const map = indexBy(present, getKey);
  delete map[''];
  return map;
}

export function findAndRemoveArrayImmutable<Item>(
  items: readonly Item[],
  matches: (item: Item) => unknown,
): Item[] {
  return items.filter((item) => !matches(item));
}

/** A new list, in which the first match gives way to a shallow copy that `edit` has changed. */
export function findAndUpdateArrayImmutable<Item extends object>(
  items: readonly Item[],
  matches: (item: Item) => unknown,
  edit: (copy: Item) => void,
): Item[] {
  const copies = [...items];
  const index = items.findIndex(matches);
  if (index < 0) return copies;
  copies[index] = { ...items[index] };
  edit(copies[index]);
  return copies;
}

/** A new list in which every order is as likely as any other. */
export function shuffle<Item>(items: readonly Item[]): Item[] {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last -= 1) {
    const drawn = Math.floor(Math.random() * (last + 1));
    [mixed[last], mixed[drawn]] = [mixed[drawn], mixed[last]];
  }
  return mixed;
}

/** A new list with the item in place of the one that matches, or else at its end. */
export function withItem<Item>(
  items: readonly Item[],
  item: Item,
  matches: (held: Item) => boolean,
): Item[] {
  return items.some(matches)
    ? items.map((held) => (matches(held) ? item : held))
    : [...items, item];
}

/** The list without the item if it holds it, or else with it at the end. */
export const toggleItem = <Item>(items: readonly Item[], item: Item): Item[] =>
  items.includes(item) ? items.filter((held) => held !== item) : [...items, item];

/** The same list, in which two items have changed places. */
export const exchange = <Item>(items: readonly Item[], one: Item, other: Item): Item[] =>
  items.map((item) => {
    if (item === one) return other;
    return item === other ? one : item;
  });

/** The list with one of its items at another place. */
export function moveItem<Item>(items: readonly Item[], from: number, to: number): Item[] {
  const moved = [...items];
  moved.splice(Math.max(0, to), 0, ...moved.splice(from, 1));
  return moved;
}
