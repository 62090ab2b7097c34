/*
 * Lists the clubs of the league and builds the team objects from them once, when the module loads.
 */
import type { Team } from '../sport';

/**
 * Twenty clubs make ten pairings a round, of which five are played on a day, one for each tip-off
 * hour in the schedule. More clubs would need more hours there.
 */
const CLUBS: [code: string, name: string, color: string][] = [
  ['ABQ', 'Albuquerque Balloonists', '#C2452D'],
  ['ANC', 'Anchorage Auroras', '#1F8A70'],
  ['BIR', 'Birmingham Smelters', '#7B3F2A'],
  ['BOI', 'Boise Whitewater', '#2B6CB0'],
  ['ELP', 'El Paso Sundials', '#C98A1B'],
  ['HAR', 'Hartford Quills', '#2D3F73'],
  ['HON', 'Honolulu Outriggers', '#13909C'],
  ['LOU', 'Louisville Steeples', '#9C2542'],
  ['MAD', 'Madison Isthmus', '#B23A3A'],
  ['NOR', 'Norfolk Capstans', '#27496D'],
  ['OMA', 'Omaha Switchmen', '#4F5D2F'],
  ['PRO', 'Providence Silversmiths', '#5C6470'],
  ['RAL', 'Raleigh Acorns', '#8A5A2B'],
  ['REN', 'Reno Neons', '#A1309B'],
  ['RIC', 'Richmond Rapids', '#35659B'],
  ['SAV', 'Savannah Gaslights', '#3F7D4E'],
  ['SPO', 'Spokane Lilacs', '#6F4FA3'],
  ['TAM', 'Tampa Thunderheads', '#33475B'],
  ['TUC', 'Tucson Stargazers', '#3B3486'],
  ['TUL', 'Tulsa Derricks', '#B3661E'],
];

/**
 * Must use the codes of `CLUBS`; a club not listed here counts as East.
 */
const WESTERN = ['ABQ', 'ANC', 'BOI', 'ELP', 'HON', 'OMA', 'REN', 'SPO', 'TUC', 'TUL'];

export const TEAMS: readonly Team[] = CLUBS.map(([team, name, color]) => ({
  team,
  name,
  color,
  metadata: { conference: WESTERN.includes(team) ? 'West' : 'East' },
}));
