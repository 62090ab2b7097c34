import { type CountedFor, findCountedGameId, type PlayerGame } from './counted_game';

const KINDS: Record<string, Omit<PlayerGame, 'gameId'>> = {
  played: { status: 'complete', hasPlayed: true },
  satOut: { status: 'complete', hasPlayed: false },
  postponed: { status: 'postponed', hasPlayed: false },
  ahead: { status: 'pre_game', hasPlayed: false },
};

type Case = [games: string, picked: number | null, isLockIn: boolean, CountedFor, counted?: number];

test.each<Case>([
  ['played played ahead', 0, false, 'points', 0],
  ['played satOut ahead', 1, false, 'points', 2],
  ['played played satOut', 2, false, 'points', 1],
  ['satOut satOut', null, false, 'points', undefined],
  ['played satOut', null, true, 'points', 1],
  ['satOut played', 0, true, 'points', 1],
  ['satOut played', 0, true, 'chances', 0],
  ['satOut satOut', null, false, 'chances', 1],
  ['satOut played satOut', 0, false, 'yetToPlay', 2],
  ['played ahead', null, false, 'otherWeek', 0],
  ['played ahead postponed', null, true, 'otherWeek', 1],
])(
  'of %s, with %s chosen (lock-in: %s), %s come from %s',
  (kinds, picked, isLockIn, purpose, counted) => {
    const games = kinds.split(' ').map((kind, index) => ({ gameId: `${index}`, ...KINDS[kind] }));
    const week = { games, picked: picked === null ? undefined : games[picked], isLockIn };
    expect(findCountedGameId(week, purpose)).toBe(counted?.toString());
  },
);
