/*
 * Lists the twenty clubs briefly and turns them into the teams that the rest of the sport uses.
 */
import type { Team } from '../sport';

const CLUBS: [code: string, name: string, color: string][] = [
  ['ALB', 'Albany Locksmiths', '#2F4A7D'],
  ['BKN', 'Brooklyn Stoops', '#7B3F2A'],
  ['CHS', 'Charleston Palmettos', '#2E7D6B'],
  ['DAY', 'Dayton Propellers', '#B3401E'],
  ['DUR', 'Durham Tanners', '#8A5A2B'],
  ['GRR', 'Grand Rapids Joiners', '#35659B'],
  ['KNX', 'Knoxville Marblers', '#5C6470'],
  ['ORL', 'Orlando Geckos', '#3F8F3A'],
  ['ROC', 'Rochester Lensmen', '#6F4FA3'],
  ['SYR', 'Syracuse Salters', '#C26A1A'],
  ['DSM', 'Des Moines Silos', '#9C2542'],
  ['FRE', 'Fresno Orchards', '#4F7D2F'],
  ['LIT', 'Little Rock Ferns', '#1F8A70'],
  ['MOB', 'Mobile Magnolias', '#A1307B'],
  ['OKC', 'Oklahoma City Windmills', '#27496D'],
  ['SAC', 'Sacramento Levees', '#13809C'],
  ['SAN', 'San Antonio Arches', '#C2452D'],
  ['SDG', 'San Diego Tidepools', '#2B6CB0'],
  ['TOL', 'Toledo Glaziers', '#3B3486'],
  ['WOR', 'Worcester Turbines', '#33475B'],
];

/**
 * The conference comes from the place in the list: 0 to 9 are Eastern, 10 to 19 Western. A club
 * added or moved near the middle can therefore change the conference of its neighbours.
 */
export const TEAMS: readonly Team[] = CLUBS.map(([team, name, color], place) => ({
  team,
  name,
  color,
  metadata: { conference: place < CLUBS.length / 2 ? 'Eastern' : 'Western' },
}));
