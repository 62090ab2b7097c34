import { HOUR } from '../../clock';
import { planDailyWeek } from '../daily_schedule';
import { makeUpPlayers, type Position } from '../players';
import type { Sport } from '../sport';
import { describeGame, describePlay, summarise } from './descriptions';
import { GAME_SECONDS, type IceEvent, simulateGame } from './simulate_game';
import { TEAMS } from './teams';

const KEY = 'nhl';
const GAME_DURATION = 2.5 * HOUR;

const POSITIONS: Record<string, Position> = {
  C: { inSquad: 5, free: 2, height: 73, weight: 200, numbers: [9, 80], second: ['LW', 0.3] },
  LW: { inSquad: 5, free: 2, height: 73, weight: 200, numbers: [10, 80], second: ['RW', 0.3] },
  RW: { inSquad: 5, free: 2, height: 73, weight: 203, numbers: [8, 80], second: ['LW', 0.3] },
  D: { inSquad: 7, free: 3, height: 74, weight: 212, numbers: [2, 60] },
  G: { inSquad: 2, free: 1, height: 75, weight: 205, numbers: [30, 10] },
};

export const hockey: Sport<IceEvent> = {
  key: KEY,
  season: '2026',
  seasonType: 'regular',
  teams: TEAMS,
  createPlayers: () =>
    makeUpPlayers({
      sport: KEY,
      luck: 'hockey players',
      firstId: 500_000,
      teams: TEAMS,
      positions: POSITIONS,
    }),

  weeks: 26,
  usualWeek: 10,
  playoffWeek: 26,
  hasSeveralGamesAWeek: true,
  planWeek: (request) =>
    planDailyWeek(
      {
        key: KEY,
        teams: TEAMS,
        gameDuration: GAME_DURATION,
        starts: [19, 19, 19.5, 20, 21],
        runningSince: [95, 30],
        seriesLength: 2,
        gap: 0.22,
      },
      request,
    ),
  gameDuration: GAME_DURATION,
  gameSeconds: GAME_SECONDS,

  play: simulateGame,
  completeBox: () => undefined,
  weeksOfAverages: 2,
  periodOf: ({ period }) => period - 1,
  describeGame,
  describePlay,
  stage: {
    venues: ['Arena', 'Ice House', 'Garden'],
    channels: ['ESPN', 'TNT', 'ABC', 'NHL Network'],
  },
  summarise,

  scorings: {},
  draftOrders: { season: {}, week: {} },
};
