/*
 * Checks how a roster is laid out in rows, how its players are ordered and which faults produce a
 * warning. The tests share six players whose ids are their positions in lower case, and compare
 * rows as text such as `QB:qb`, where the id 0 marks an empty place.
 */
import type { Player } from '@/core/services';
import type { LeagueRules } from '../league';
import { convertLeagueRosterPositionsToPositionList } from '../league';
import { getSortedRosterPlayers, sortPlayersByPosition } from './player_order';
import {
  getStartersAndBenchAndReserveAndTaxiFromRoster,
  getStartersAndBenchAndReserveFromRoster,
} from './roster_split';
import { validatePositionLimits, validateRoster } from './roster_warnings';

const players = Object.fromEntries(
  ['QB', 'RB', 'WR', 'K', 'DEF', 'TE'].map((position): [string, Player] => [
    position.toLowerCase(),
    { player_id: position.toLowerCase(), position },
  ]),
);
const positions = ['QB', 'FLEX', 'BN', 'BN', 'BN'];
const text = (rows: { slotPosition: string; playerId: string }[]) =>
  rows.map(({ slotPosition, playerId }) => `${slotPosition}:${playerId}`).join(' ');

test('splits a roster into rows, each player once', () => {
  // Of the four players, qb starts, te is in reserve and k on the taxi squad. That leaves wr for
  // the bench, and two empty rows fill its three places. qb is also listed in reserve but already
  // has a row as a starter, so te stands there alone, followed by one empty row.
  const split = getStartersAndBenchAndReserveAndTaxiFromRoster(
    ['qb', '0'],
    ['qb', 'wr', 'te', 'k'],
    positions,
    ['qb', 'te'],
    2,
    ['k'],
    1,
  );
  expect(text(split.starters)).toBe('QB:qb FLEX:0');
  expect(text(split.bench)).toBe('BN:wr BN:0 BN:0');
  expect(text(split.reserve)).toBe('IR:te IR:0');
  expect(text(split.taxi)).toBe('TX:k');
});

test('lists the bench by position once the players are known', () => {
  const split = getStartersAndBenchAndReserveAndTaxiFromRoster(
    ['qb', '0'],
    ['qb', 'te', 'k', 'rb'],
    positions,
    [],
    0,
    [],
    0,
    players,
  );
  expect(text(split.bench)).toBe('BN:rb BN:te BN:k');
});

test('the three-way split keeps a reserve player who also starts', () => {
  // This split copies the reserve list as it is, without taking out ids that already have a row.
  const split = getStartersAndBenchAndReserveFromRoster(['qb'], ['qb'], positions, ['qb'], 1);
  expect(text(split.reserve)).toBe('IR:qb');
});

test('lists the positions of a league', () => {
  expect(
    convertLeagueRosterPositionsToPositionList(['QB', 'SUPER_FLEX', 'IDP_FLEX', 'BN']),
  ).toEqual(['QB', 'WR', 'RB', 'TE', 'DL', 'LB', 'DB']);
  // For this sport the bench slot stays in the list, whereas the call above drops it.
  expect(convertLeagueRosterPositionsToPositionList(['TOP', 'BN'], 'lcs')).toEqual(['TOP', 'BN']);
});

test('the two listings differ in kickers and defences', () => {
  // The sport's table ranks DEF before K, the shared grouping table K before DEF.
  const roster = { roster_id: 1, league_id: '1', players: ['k', 'def', 'qb'], player_map: players };
  expect(getSortedRosterPlayers(roster, 'nfl').map(({ position }) => position)).toEqual([
    'QB',
    'DEF',
    'K',
  ]);
  expect(sortPlayersByPosition([players.def, players.k]).map(({ position }) => position)).toEqual([
    'K',
    'DEF',
  ]);
});

test('warns about what breaks a roster', () => {
  const league = { settings: { reserve_slots: 1, position_limit_wr: 1 } } as unknown as LeagueRules;
  // The shared players have no injury status, so qb does not qualify for reserve.
  const roster = { roster_id: 1, league_id: '1', reserve: ['qb'], player_map: players };
  expect(validateRoster(league, roster).message).toBe(
    'You have 1 player no longer eligible in IR. Please move them out of IR.',
  );
  // The map holds one WR and the added one makes two, which is one over the limit of 1.
  expect(validatePositionLimits(league, roster, 'WR').message).toBe(
    'You have 1 player over the position limit for WR(1). Please cut some WRs from your roster.',
  );
  // Dropping wr while adding another WR leaves the count at 1, and reaching the limit is still
  // allowed.
  expect(validatePositionLimits(league, roster, 'WR', ['wr']).isValid).toBe(true);
});
