import { type Domain, Refusal, type Route } from '../domain';

export interface MatchedRoute {
  route: Route;
  params: Record<string, string>;
}

/** Finds the first route whose pattern ("/scores/:sport/date/:date") fits a path. */
export function createRouter(domains: Domain[]) {
  const routes = domains
    .flatMap((domain) => Object.entries(domain.routes ?? {}))
    .map(([pattern, route]) => ({ pieces: pattern.split('/'), route }));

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
