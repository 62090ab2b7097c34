import { type Domain, Refusal, type Route } from '../domain';
import { mergeTables } from '../merge_tables';

export interface MatchedRoute {
  route: Route;
  params: Record<string, string>;
}

/** Two patterns that differ only in the names of their parameters are the same. */
const shapeOf = (pattern: string) => pattern.replace(/:[^/]+/g, ':');

/** Sorts a pattern with a fixed word before one that has a parameter in its place. */
const rankOf = (pieces: string[]) => pieces.map((piece) => Number(piece.startsWith(':'))).join('');

/** Finds the route whose pattern ("/scores/:sport/date/:date") fits a path. */
export function createRouter(domains: Domain[], kind: 'routes' | 'posts' = 'routes') {
  const tables = domains.map((domain) => domain[kind]);
  const routes = [...mergeTables('route', tables, shapeOf)]
    .map(([pattern, route]) => ({ pieces: pattern.split('/'), route }))
    .sort((first, second) => rankOf(first.pieces).localeCompare(rankOf(second.pieces)));

  return (path: string): MatchedRoute | undefined => {
    const pieces = path.split('/').map(decode);
    for (const candidate of routes) {
      const params = matchPieces(candidate.pieces, pieces);
      if (params) return { route: candidate.route, params };
    }
    return undefined;
  };
}

function matchPieces(pattern: string[], pieces: string[]): Record<string, string> | undefined {
  if (pattern.length !== pieces.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, expected] of pattern.entries()) {
    if (expected.startsWith(':')) params[expected.slice(1)] = pieces[index];
    else if (expected !== pieces[index]) return undefined;
  }
  return params;
}

function decode(piece: string): string {
  try {
    return decodeURIComponent(piece);
  } catch {
    throw new Refusal('The address is not written correctly.', 'invalid_request');
  }
}
