import type { Team } from '@/core/services';

/** The two halves of a league that play each other once a year. */
const NOT_OFFERED: Partial<Record<string, readonly string[]>> = { mlb: ['AL', 'NL'] };

/** Where a team is at home. */
const getPlace = ({ metadata }: Team) => metadata?.school ?? metadata?.city ?? metadata?.market;

/** A team's place and name; some records have the place in the name already. */
export function getFullTeamName(team: Team): string {
  const place = getPlace(team);
  return !place || team.name.startsWith(place) ? team.name : `${place} ${team.name}`;
}

export const getTeamKey = ({ sport, team }: Pick<Team, 'sport' | 'team'>) => `${sport}::${team}`;

/** The teams that can be followed, without what only looks like one. */
export const listFollowable = (teams: readonly Team[]): Team[] =>
  teams.filter(({ sport, team }) => !NOT_OFFERED[sport]?.includes(team));

export const sortByCode = (teams: readonly Team[]): Team[] =>
  [...teams].sort((one, other) => (one.team < other.team ? -1 : Number(one.team > other.team)));

export interface SearchableTeam {
  team: Team;
  keywords: string;
}

export const indexTeamsForSearch = (teams: readonly Team[]): SearchableTeam[] =>
  listFollowable(teams).map((team) => ({
    team,
    keywords: [team.sport, getPlace(team), team.name, team.team].join('::').toLowerCase(),
  }));

/** The teams in whose keywords every word occurs. Blanks alone find all of them, no text none. */
export function searchTeams(index: readonly SearchableTeam[], query: string): Team[] {
  if (!query) return [];
  const words = query
    .toLowerCase()
    .trim()
    .split(/[^\p{L}\d_]+/u);
  return index
    .filter(({ keywords }) => words.every((word) => keywords.includes(word)))
    .map(({ team }) => team);
}
