interface NamedPlayer {
  player_id: string;
  first_name?: string | null;
  last_name?: string | null;
}

interface NamedTeam {
  team: string;
  name?: string | null;
  metadata?: { city?: string | null } | null;
}

/** From a query to the ids that it may mean, the likeliest first. */
export type Search = (query: string) => string[];

/** Finds the name itself, then names that begin with the query, then those with a word that does. */
function buildSearch(
  entries: [name: string, id: string][],
  normalize: (text: string) => string,
): Search {
  const firstIdByName = new Map<string, string>();
  for (const [name, id] of entries) {
    if (!firstIdByName.has(normalize(name))) firstIdByName.set(normalize(name), id);
  }
  return (text) => {
    const query = normalize(text).trim();
    if (!query) return [];
    const laterWord = ` ${query}`;
    const whole: string[] = [];
    const byStart: string[] = [];
    const byWord: string[] = [];
    for (const [name, id] of firstIdByName) {
      if (name.startsWith(query)) (name === query ? whole : byStart).push(id);
      else if (name.includes(laterWord)) byWord.push(id);
    }
    return [...whole, ...byStart, ...byWord];
  };
}

/** By "DJ MARLOW" whatever the dots and the case, or, without full names, by exactly "D. Marlow". */
export function buildPlayerSearchDictionary(
  players: readonly NamedPlayer[],
  hasFullNames: boolean,
): Search {
  const getName = ({ first_name: first, last_name: last }: NamedPlayer) =>
    `${hasFullNames ? (first ?? '') : `${first?.[0] ?? ''}.`} ${last ?? ''}`;
  return buildSearch(
    players.map((player) => [getName(player), player.player_id]),
    (text) => (hasFullNames ? text.replaceAll('.', '').toUpperCase() : text),
  );
}

const TEAM_SEARCH_MODE = { DEFENSE: 1, NAME: 2, CITY: 3 } as const;

export function buildTeamSearchDictionary(teams: readonly NamedTeam[], mode?: number): Search {
  const getName = ({ team, name, metadata }: NamedTeam) => {
    if (mode === TEAM_SEARCH_MODE.DEFENSE) return `${team} - DEF`;
    return (mode === TEAM_SEARCH_MODE.NAME ? name : metadata?.city) ?? '';
  };
  return buildSearch(
    teams.map((team) => [getName(team), team.team]),
    (text) => text.toUpperCase(),
  );
}
