import type { RouteOptions } from './screen_interface';

/** The params by which a page's subject is named: `leagueId`, `rosterId1`, `week`. */
const NAMES_SUBJECT = /(Id\d?|^sport|^week|^year)$/;

/** A record among the params, such as a `topic`, has its own id. */
function readId(name: string, value: unknown): unknown {
  if (NAMES_SUBJECT.test(name)) return value;
  const record = Object(value);
  return record[`${name}_id`] ?? record.id;
}

/**
 * What a page is about, as a text. A screen remembers what its user does there, and none of it may
 * show, or be saved, for another subject: each has a page of its own.
 */
export function getSubject(
  params: object = {},
  identity?: RouteOptions['identity'],
): string | undefined {
  if (identity === false) return undefined;
  const named = identity && [identity].flat();
  const ids = Object.entries(params)
    .filter(([name]) => !named || named.includes(name))
    .map(([name, value]) => [name, readId(name, value) ?? (named && JSON.stringify(value))])
    .filter(([, id]) => id);
  // One that is opened without what it names is no other's page either.
  return ids.length > 0 || named ? ids.sort().join() : undefined;
}
