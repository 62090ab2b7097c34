import { isCommonMember } from '../../context/context_builder';
import type { MiniContext } from '../types';

type Table = Record<string, unknown>;

/** A table of the app that is fetched as it is read, as it comes over the wire. */
interface SentTable extends Table {
  _isProxyInternal?: true;
  /** Not its entries are fetched, but theirs. */
  _continueProxy?: boolean;
}

/** Asks the app for what the keys, with dots between, lead to. */
type Request = (path: string) => void;

function viewTable(table: Table, path: string, isRequesting: boolean, request: Request): object {
  return new Proxy(table, {
    get(_, key) {
      if (key === '_isProxy') return true;
      const isHeld = Object.hasOwn(table, key);
      if (!isHeld && isCommonMember(key)) return Reflect.get(table, key);

      const entry = isHeld ? Reflect.get(table, key) : undefined;
      const entryPath = `${path}.${String(key)}`;
      if (!isRequesting) return viewTable(Object(entry), entryPath, true, request);
      if (entry === undefined) request(entryPath);
      return entry;
    },
  });
}

/**
 * The record that a mini reads, as in the app: a missing entry is asked for, and comes with a later
 * update, which is laid over this record with `Object.assign`.
 */
export function viewContext(context: object, request: Request): MiniContext {
  return new Proxy(context as MiniContext, {
    get(held, field) {
      const value: unknown = Reflect.get(held, field);
      const sent = Object(value) as SentTable;
      if (sent._isProxy || !sent._isProxyInternal) return value;
      const { _isProxyInternal, _continueProxy, ...table } = sent;
      const view = viewTable(table, String(field), !_continueProxy, request);
      Reflect.set(held, field, view);
      return view;
    },
  });
}
