import { COPIED_LINK_PREFIX, DEEP_LINK_SCHEME_PREFIX } from '@/constants/links';

export type LinkQuery = Record<string, string | undefined>;

export interface OwnLink {
  path: string;
  query: LinkQuery;
}

/** A query's pairs as they are written, in their order: nothing is decoded. */
export function getQueryStringParams(query: string): LinkQuery {
  const pairs = query.split('&').filter(Boolean);
  return Object.fromEntries(pairs.map((pair) => splitOnce(pair, '=')));
}

function splitOnce(text: string, mark: string): [string, string] {
  const [first, ...rest] = text.split(mark);
  return [first, rest.join(mark)];
}

const PREFIXES = [DEEP_LINK_SCHEME_PREFIX, COPIED_LINK_PREFIX];

/** Nothing for a link that only mentions the app's scheme, as a web address may in its query. */
export function readOwnLink(link: unknown): OwnLink | undefined {
  if (typeof link !== 'string') return undefined;
  const prefix = PREFIXES.find((each) => link.startsWith(each));
  if (!prefix) return undefined;
  const [path, query] = splitOnce(link.slice(prefix.length), '?');
  return { path, query: getQueryStringParams(query) };
}
