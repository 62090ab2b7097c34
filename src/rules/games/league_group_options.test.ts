/*
 * Checks which choices `listLeagueGroups` offers, and in which order, by their display names
 * alone.
 */
import type { Team } from '@/core/services';
import { listLeagueGroups } from '.';

const school = (conference: string, division: string, rank?: number) =>
  ({ team: conference, metadata: { conference, division, rank } }) as Team;

/**
 * Sun Belt comes twice and before Big Ten, so the cfb row covers both duplicates and sorting; the
 * Ivy school is in a lower division and must not appear.
 */
const unranked = [
  school('SUN-BELT', 'FBS'),
  school('BIG-TEN', 'FBS'),
  school('SUN-BELT', 'FBS'),
  school('IVY', 'FCS'),
];

test.each([
  ['nfl', [...unranked, school('EAST', 'D1', 1)], ['All NFL']],
  ['cfb', unranked, ['All CFB', 'Big Ten', 'Sun Belt']],
  [
    'cbb',
    [...unranked, school('IVY', 'D1', 4)],
    ['All CBB', 'Top 25', 'Big Ten', 'Ivy', 'Sun Belt'],
  ],
])('%s is narrowed to what plays in it', (sport, teams, names) => {
  expect(listLeagueGroups(sport, teams).map(({ displayName }) => displayName)).toEqual(names);
});
