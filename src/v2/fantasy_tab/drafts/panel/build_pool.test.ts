/*
 * Checks `buildPool` with hand-made lines: how points are counted, how the order and the offered
 * ids come about, and what last season's numbers add. The small builder fills in a plain football
 * line, and a test overrides just the details it is about.
 */
import type { PlayerStatLine } from '@/state/player';
import { buildPool } from './build_pool';

const line = (player_id: string, details: Partial<PlayerStatLine> = {}): PlayerStatLine => ({
  player_id,
  sport: 'nfl',
  season: '2026',
  season_type: 'regular',
  stats: {},
  player: { player_id, first_name: player_id },
  ...details,
});

const RULES = { sport: 'nfl', isSortedByName: false, isHideAdp: false };

it('counts points as in the league, and keeps the server’s without one', () => {
  const lines = [line('a', { stats: { rec_yd: 100, fpts: 3 } })];
  expect(buildPool({ lines }, RULES).players.a?.stats.fpts).toBe(3);
  const scoring = { rec_yd: 0.5 };
  expect(buildPool({ lines }, { ...RULES, scoring }).players.a?.stats.fpts).toBe(50);
});

it('ranks by first name, whoever lacks one near the end, and offers only the chosen teams', () => {
  const lines = [
    line('Zed', { team: 'BOS' }),
    line('x', { team: 'BOS', player: null }),
    line('Moe', { team: 'NY' }),
    line('Abe', { team: 'BOS' }),
  ];
  // "ZZ" stands in for the missing name and sorts before "Zed", as capitals precede small letters.
  // Moe still takes rank 2, though his team is not offered.
  const pool = buildPool({ lines, teams: ['BOS'] }, { ...RULES, isSortedByName: true });
  expect(pool.ids).toEqual(['Abe', 'x', 'Zed']);
  expect(pool.players.Zed?.rank).toBe(4);
});

it('shows how a League of Legends player did before', () => {
  const lines = [line('a', { stats: { kill: 1, adp_std: 2 } }), line('b')];
  const lastSeason = [line('a', { stats: { win: 7, gp: 12, kill: 90 } }), line('b')];
  const { players } = buildPool({ lines, lastSeason }, { ...RULES, sport: 'lcs' });
  // Last season's 90 kills replace the 1, and 7 wins in 12 games give 58.3, rounded to 58.
  expect(players.a?.stats).toEqual({ adp_std: 2, kill: 90, win: 7, gp: 12, wr: 58 });
  expect(players.b?.stats).toEqual({});
});
