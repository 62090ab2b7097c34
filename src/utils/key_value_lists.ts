type KeyValueLists<Name extends string, Value> = { [List in `k_${Name}`]?: string[] } & {
  [List in `v_${Name}`]?: Value[];
};

/**
 * The form in which a map travels to the server: its keys and its values as two parallel lists.
 * Without a map both lists are absent, so that neither is sent.
 *
 *     updateSettings({ league_id, ...encodeKeyValueLists('settings', { trade_deadline: 11 }) })
 */
export function encodeKeyValueLists<Name extends string, Value>(
  name: Name,
  map: Readonly<Record<string, Value>> | undefined,
): KeyValueLists<Name, Value> {
  if (!map) return {} as KeyValueLists<Name, Value>;
  const lists = { [`k_${name}`]: Object.keys(map), [`v_${name}`]: Object.values(map) };
  return lists as KeyValueLists<Name, Value>;
}
