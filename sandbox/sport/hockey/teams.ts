import type { Team } from '../sport';

const CLUBS: [code: string, name: string, color: string][] = [
  ['BOS', 'Boston Foghorns', '#33475B'],
  ['BUF', 'Buffalo Toboggans', '#2F6FB2'],
  ['BUR', 'Burlington Sugarmakers', '#A4532B'],
  ['DET', 'Detroit Gearboxes', '#9C2542'],
  ['LEX', 'Lexington Farriers', '#3F7D4E'],
  ['MAN', 'Manchester Spinners', '#6F4FA3'],
  ['NY', 'New York Switchboards', '#1F3A7F'],
  ['PHI', 'Philadelphia Turnstiles', '#C2571A'],
  ['PIT', 'Pittsburgh Crucibles', '#94793B'],
  ['SYR', 'Syracuse Snowbanks', '#2C8C99'],
  ['CHI', 'Chicago Gales', '#AF2B2B'],
  ['DEN', 'Denver Tunnels', '#57418B'],
  ['DUL', 'Duluth Lighthouses', '#13809C'],
  ['EUG', 'Eugene Ferns', '#2E7D4F'],
  ['FAR', 'Fargo Plowmen', '#B8862D'],
  ['FTW', 'Fort Worth Corrals', '#7B3F2A'],
  ['LIN', 'Lincoln Harvesters', '#C2452D'],
  ['MIS', 'Missoula Lookouts', '#4F7D2F'],
  ['SLC', 'Salt Lake City Seagulls', '#3558A8'],
  ['TAC', 'Tacoma Tugboats', '#27496D'],
];

export const TEAMS: readonly Team[] = CLUBS.map(([team, name, color], place) => ({
  team,
  name,
  color,
  metadata: { conference: place < CLUBS.length / 2 ? 'Eastern' : 'Western' },
}));
