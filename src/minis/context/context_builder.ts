import type { MiniContext } from '../sdk/types';
import { LOCKS, readOnly } from './read_only';

/** What reading a missing entry does: it starts the fetch, here or one level deeper. */
export type LazyField =
  | { proxyFunction: (...path: string[]) => void; proxyEntry?: undefined }
  | { proxyEntry: LazyField; proxyFunction?: undefined };

export type LazyFields = Readonly<Partial<Record<keyof MiniContext, LazyField>>>;

export type MiniFields = Omit<MiniContext, 'actions'>;

/** `await`, loops and developer tools read these of anything, and mean no entry. */
export const isCommonMember = (key: string | symbol) =>
  typeof key === 'symbol' || [Object, Array, Promise, Date].some((kind) => key in kind.prototype);

function lazyView(table: object, field: LazyField, path: readonly string[] = []): object {
  const { proxyFunction, proxyEntry } = field;
  return new Proxy(table, {
    ...LOCKS,
    get(_, key) {
      if (key === '_isProxyInternal') return true;
      if (key === 'toJSON') {
        const marks = { _isProxyInternal: true, _continueProxy: !proxyFunction };
        return () => readOnly({ ...table, ...marks });
      }
      const isHeld = Object.hasOwn(table, key);
      if (!isHeld && isCommonMember(key)) return Reflect.get(table, key);

      const entry: unknown = isHeld ? Reflect.get(table, key) : undefined;
      const entryPath = [...path, String(key)];
      if (proxyEntry) return lazyView(Object(entry), proxyEntry, entryPath);
      if (entry === undefined) proxyFunction(...entryPath);
      return readOnly(entry);
    },
  });
}

/**
 * The record that minis read: nothing in it can be changed, and missing entries are fetched. The
 * key `_internal` gives the bare record.
 */
export function TavolenContextBuilder(fields: MiniFields, lazyFields: LazyFields): MiniContext {
  const record = { ...fields, actions: {} } as MiniContext;
  return new Proxy<MiniContext>(record, {
    ...LOCKS,
    get(_, key) {
      if (key === '_internal') return readOnly(record);
      const value: unknown = Reflect.get(record, key);
      const field = Object.hasOwn(lazyFields, key) && lazyFields[key as keyof MiniContext];
      return field && value ? lazyView(value, field) : readOnly(value);
    },
  });
}

/** One mini's own record: the shared one with that mini's actions, and so with no other's rights. */
export const withActions = (context: MiniContext, actions: MiniContext['actions']): MiniContext =>
  new Proxy(context, {
    get: (shared, key) => (key === 'actions' ? actions : Reflect.get(shared, key)),
  });
