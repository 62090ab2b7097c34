import { hashKey, type QueryKey } from '@tanstack/react-query';
import type { ServiceCacheEntry } from '@/core/api';
import { ApiClient } from '@/core/api';

interface LiveRules<LiveRecord> {
  getId: (record: LiveRecord) => string;
  /** The higher, the newer. */
  getAge: (record: LiveRecord) => number;
  /** The entries that hold the record, if anybody has asked for them. */
  getKeys: (record: LiveRecord) => QueryKey[];
  /** Whether lists are ordered by age; otherwise what has just changed comes first. */
  isOrdered?: boolean;
}

/** Newest first, one record for each id; of equally new ones the earlier stands. */
export function keepNewest<LiveRecord>(
  records: readonly LiveRecord[],
  { getId, getAge }: Pick<LiveRules<LiveRecord>, 'getId' | 'getAge'>,
): LiveRecord[] {
  const newest = new Map<string, LiveRecord>();
  for (const record of [...records].sort((a, b) => getAge(b) - getAge(a))) {
    const id = getId(record);
    if (!newest.has(id)) newest.set(id, record);
  }
  return [...newest.values()];
}

function groupByKey<LiveRecord>(records: LiveRecord[], getKeys: LiveRules<LiveRecord>['getKeys']) {
  const groups = new Map<string, { key: QueryKey; records: LiveRecord[] }>();
  for (const record of records) {
    for (const key of getKeys(record)) {
      const hash = hashKey(key);
      const group = groups.get(hash) ?? { key, records: [] };
      group.records.push(record);
      groups.set(hash, group);
    }
  }
  return [...groups.values()];
}

/** Lays a batch of live records over each cached list that holds them. Creates no entries. */
export async function mergeLiveRecords<LiveRecord>(
  batch: readonly LiveRecord[],
  rules: LiveRules<LiveRecord>,
): Promise<void> {
  const { Client, getUniqueIdentifier } = ApiClient;
  const { getId, getAge, getKeys, isOrdered } = rules;

  const lay = (key: QueryKey, records: LiveRecord[]) =>
    Client.setQueryData<ServiceCacheEntry<LiveRecord[]>>(key, (entry) => {
      if (!entry) return undefined;
      const held = new Map(entry.data.map((record) => [getId(record), record]));
      const news = records.filter((record) => {
        const known = held.get(getId(record));
        return !known || !(getAge(record) < getAge(known));
      });
      for (const record of news) held.delete(getId(record));
      const data = [...news, ...held.values()];
      if (isOrdered) data.sort((a, b) => getAge(b) - getAge(a));
      return { ...entry, id: getUniqueIdentifier(), key, data };
    });

  const mergeGroup = async ({ key, records }: { key: QueryKey; records: LiveRecord[] }) => {
    if (!Client.getQueryData(key)) return;
    lay(key, records);
    const query = Client.getQueryCache().find({ queryKey: key, exact: true });
    if (query?.state.fetchStatus !== 'fetching') return;
    // The answer under way may be older than the batch, but knows what was missed before it.
    await query.promise?.catch(() => undefined);
    lay(key, records);
  };

  await Promise.all(groupByKey(keepNewest(batch, rules), getKeys).map(mergeGroup));
}
