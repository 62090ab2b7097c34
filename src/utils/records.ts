import isDeepEqual from 'fast-deep-equal';

export type ById<Value> = Readonly<Record<string, Value>>;

/**
 * Lays the fields of an answer over the held record. Fields that the answer lacks stay, and so does
 * the reference of every part that is equal, down to the whole record.
 */
export function mergeRecord<Value extends object>(
  held: Value | undefined,
  answer: Partial<Value>,
): Value {
  const changed: Partial<Value> = {};
  for (const field of Object.keys(answer) as (keyof Value)[]) {
    if (answer[field] === undefined) continue;
    const value = keepEqual(held?.[field], answer[field]);
    if (!held || !Object.is(value, held[field])) changed[field] = value;
  }
  return held && !Object.keys(changed).length ? held : ({ ...held, ...changed } as Value);
}

/** The new value, in which every part equal to the held one is the held one itself. */
export function keepEqual<Value>(held: Value | undefined, next: Value): Value {
  // Most parts of most answers are known: comparing is far cheaper than building them anew.
  if (isDeepEqual(held, next)) return held as Value;
  if (!isContainer(held) || !isContainer(next)) return next;
  if (Array.isArray(next)) {
    const heldParts = Array.isArray(held) ? held : [];
    return next.map((part, index) => keepEqual(heldParts[index], part)) as Value;
  }
  const parts = Object.entries(next).map(([name, part]) => [name, keepEqual(held[name], part)]);
  return Object.fromEntries(parts);
}

/** An object with fields: no list, and not `null`. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  isContainer(value) && !Array.isArray(value);

const isContainer = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

export function withEntry<Value>(
  map: ById<Value>,
  key: string | number,
  value: Value,
): ById<Value> {
  return Object.is(map[key], value) ? map : { ...map, [key]: value };
}

/** What stands in maps within maps at the end of a path. */
type ValueAt<Tree, Path> = Path extends readonly [unknown, ...infer Rest]
  ? ValueAt<Tree[keyof Tree], Rest>
  : Tree;

type Keys = readonly (string | number)[];

/** `withEntry` for maps within maps; those that are missing on the way are made. */
export const withEntryAt = <Tree extends object, const Path extends Keys>(
  tree: Tree,
  path: Path,
  value: NoInfer<ValueAt<Tree, Path>>,
): Tree => withEntriesAt(tree, [[path, value]]);

/** The same for many entries at once: no map is copied more than once. */
export function withEntriesAt<Tree extends object, const Path extends Keys>(
  tree: Tree,
  entries: readonly (readonly [Path, NoInfer<ValueAt<Tree, Path>>])[],
): Tree {
  const copies = new Set<object>();
  const write = (node: unknown, path: Keys, depth: number, value: unknown): unknown => {
    if (depth === path.length) return value;
    const map = (node ?? {}) as Record<string, unknown>;
    const held = map[path[depth]];
    const part = write(held, path, depth + 1, value);
    if (Object.is(part, held)) return map;
    const copy = copies.has(map) ? map : { ...map };
    copies.add(copy);
    copy[path[depth]] = part;
    return copy;
  };
  return entries.reduce((root, [path, value]) => write(root, path, 0, value) as Tree, tree);
}

export function withoutEntry<Value>(map: ById<Value>, key: string | number): ById<Value> {
  if (!Object.hasOwn(map, key)) return map;
  const { [key]: _removed, ...rest } = map;
  return rest;
}

export function indexBy<Value>(
  values: readonly Value[],
  key: (value: Value) => string | number,
): Record<string, Value> {
  return Object.fromEntries(values.map((value) => [key(value), value]));
}

/** A record whose values are each made when first read. Listing its keys makes none. */
export function lazyRecord<Values extends object>(
  makers: { [Key in keyof Values]: () => Values[Key] },
): Readonly<Values> {
  const record = {} as Values;
  for (const [key, make] of Object.entries<() => unknown>(makers)) {
    let value: unknown;
    Object.defineProperty(record, key, { enumerable: true, get: () => (value ??= make()) });
  }
  return record;
}
