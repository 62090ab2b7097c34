type KeyValueLists<Name extends string, Value> = { [List in `k_${Name}`]?: string[] } & {
  [List in `v_${Name}`]?: Value[];
};

/**
 * The form in which a map travels to the server: its keys and its values as two parallel lists.
 * Without a map both lists are absent, so that neither is sent; nor is an entry without a value.
 *
 *     updateSettings({ league_id, ...encodeKeyValueLists('settings', { trade_deadline: 11 }) })
 */
export function encodeKeyValueLists<Name extends string, Value>(
  name: Name,
  map: Readonly<Partial<Record<string, Value>>> | null | undefined,
): KeyValueLists<Name, Value> {
  if (!map) return {} as KeyValueLists<Name, Value>;
  const keys = Object.keys(map).filter((key) => map[key] !== undefined);
  const lists = { [`k_${name}`]: keys, [`v_${name}`]: keys.map((key) => map[key]) };
  return lists as KeyValueLists<Name, Value>;
}
