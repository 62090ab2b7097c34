import type { Domain } from './domain';

/** Puts the domains' tables together; a name that two of them claim is a mistake. */
export function mergeTables<Value>(
  kind: string,
  tables: (Record<string, Value> | undefined)[],
  identify = (name: string) => name,
): Map<string, Value> {
  const entries = tables.flatMap((table) => Object.entries(table ?? {}));
  const taken = new Set<string>();
  for (const [name] of entries) {
    if (taken.has(identify(name))) throw new Error(`The ${kind} "${name}" is declared twice.`);
    taken.add(identify(name));
  }
  return new Map(entries);
}

/** The resolvers of a domain whose files each answer for some fields. */
export function mergeResolvers(...tables: Domain['resolvers'][]): Domain['resolvers'] {
  const typeNames = new Set(tables.flatMap(Object.keys));
  const mergeFields = (typeName: string) =>
    mergeTables(
      'resolver',
      tables.map((table) => table[typeName]),
    );
  return Object.fromEntries(
    [...typeNames].map((typeName) => [typeName, Object.fromEntries(mergeFields(typeName))]),
  );
}
