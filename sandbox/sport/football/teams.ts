import type { Team } from '../sport';

/** Their codes are also the player ids of their defences. */
const CLUBS: [code: string, name: string, color: string][] = [
  ['BOS', 'Boston Cobblers', '#7A2E3A'],
  ['BUF', 'Buffalo Snowplows', '#2F6FB2'],
  ['NY', 'New York Beacons', '#1F3A5F'],
  ['PHI', 'Philadelphia Kites', '#3C7D5B'],
  ['ATL', 'Atlanta Kilns', '#B5482A'],
  ['CLT', 'Charlotte Weavers', '#5B4B9A'],
  ['JAX', 'Jacksonville Herons', '#2C8C99'],
  ['MIA', 'Miami Barometers', '#E3683E'],
  ['BAL', 'Baltimore Skippers', '#43316B'],
  ['CLE', 'Cleveland Foundry', '#A4532B'],
  ['COL', 'Columbus Compass', '#364F8C'],
  ['PIT', 'Pittsburgh Rivets', '#4D4D4D'],
  ['CIN', 'Cincinnati Paddlers', '#C7622B'],
  ['IND', 'Indianapolis Quarrymen', '#23558A'],
  ['MEM', 'Memphis Ferrymen', '#8A6D2F'],
  ['NSH', 'Nashville Fiddlers', '#B8862D'],
  ['CHI', 'Chicago Girders', '#1E3352'],
  ['DET', 'Detroit Anvils', '#3A7CA5'],
  ['MIL', 'Milwaukee Coopers', '#6B4226'],
  ['MIN', 'Minneapolis Icebreakers', '#57418B'],
  ['AUS', 'Austin Lanterns', '#C2571A'],
  ['DAL', 'Dallas Drovers', '#38598B'],
  ['HOU', 'Houston Tidewatch', '#9B2335'],
  ['NO', 'New Orleans Trumpets', '#94793B'],
  ['DEN', 'Denver Ridgebacks', '#D46A1F'],
  ['KC', 'Kansas City Smokestacks', '#AF2B2B'],
  ['LV', 'Las Vegas Roadrunners', '#5A5F66'],
  ['PHX', 'Phoenix Ocotillos', '#9E2B50'],
  ['LA', 'Los Angeles Mirages', '#3558A8'],
  ['OAK', 'Oakland Redwoods', '#6A3B2A'],
  ['POR', 'Portland Lamplighters', '#2E7D4F'],
  ['SEA', 'Seattle Drizzle', '#2A7F86'],
];

const CONFERENCES = ['Atlantic', 'Frontier'];
const DIVISIONS = ['North', 'South', 'Lakes', 'River', 'North', 'South', 'Mountain', 'Coast'];

/** The list goes by conferences of sixteen and divisions of four. */
export const TEAMS: readonly Team[] = CLUBS.map(([team, name, color], place) => ({
  team,
  name,
  color,
  metadata: {
    conference: CONFERENCES[Math.floor(place / 16)],
    division: DIVISIONS[Math.floor(place / 4)],
  },
}));
