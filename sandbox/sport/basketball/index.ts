/*
 * Puts the parts of professional basketball together into one sport object: squads, calendar,
 * simulation, scoring and descriptions. College basketball spreads the same object and replaces
 * some members, so a change here reaches it as well unless it overrides that member.
 */
import { readGameClock } from '../game_clock';
import { makeUpPlayers, type Position } from '../players';
import type { Box, Sport, Team } from '../sport';
import { describeGame, describePlay, summarise } from './descriptions';
import { GAME_DURATION, planWeek } from './schedule';
import { type CourtEvent, GAME_SECONDS, simulateGame } from './simulate_game';
import { TEAMS } from './teams';

const POSITIONS: Record<string, Position> = {
  PG: { inSquad: 3, free: 4, height: 74, weight: 190, numbers: [0, 15], second: ['SG', 0.3] },
  SG: { inSquad: 3, free: 4, height: 77, weight: 205, numbers: [1, 30], second: ['SF', 0.35] },
  SF: { inSquad: 3, free: 4, height: 79, weight: 220, numbers: [5, 35], second: ['PF', 0.35] },
  PF: { inSquad: 3, free: 4, height: 81, weight: 235, numbers: [10, 40], second: ['C', 0.3] },
  C: { inSquad: 3, free: 4, height: 83, weight: 255, numbers: [12, 43] },
};

/**
 * A made three is credited with 3 `pts` and 1 `tpm`, so two of these weights bear on it.
 */
const SCORING = { pts: 0.5, reb: 1, ast: 1, stl: 2, blk: 2, to: -1, tpm: 0.5, dd: 1, td: 2 };

/** Ten or more of two kinds are a double-double, of three a triple-double as well. */
function countDoubles(box: Box) {
  // Writes into the box itself. A missing statistic compares as false, and a flag that isn't
  // earned stays absent. With 12 points, 11 rebounds and 10 assists `tens` is 3, so both flags are
  // set.
  box.forEach((stats) => {
    const tens = ['pts', 'reb', 'ast', 'stl', 'blk'].filter((key) => stats[key] >= 10).length;
    if (tens >= 2) stats.dd = 1;
    if (tens >= 3) stats.td = 1;
  });
}

export const createSquads = (
  sport: string,
  luck: string,
  firstId: number,
  teams: readonly Team[],
) => makeUpPlayers({ sport, luck, firstId, teams, positions: POSITIONS });

export const basketball: Sport<CourtEvent> = {
  key: 'nba',
  season: '2026',
  seasonType: 'regular',
  teams: TEAMS,
  // The key is read only when this is called; read directly in the initialiser, `basketball` would
  // not exist yet.
  createPlayers: () => createSquads(basketball.key, 'basketball players', 20_000, TEAMS),

  weeks: 24,
  usualWeek: 7,
  playoffWeek: 21,
  hasSeveralGamesAWeek: true,
  postseason: { teams: 16, gamesARound: 4 },
  planWeek,
  gameDuration: GAME_DURATION,
  gameSeconds: GAME_SECONDS,

  play: simulateGame,
  completeBox: countDoubles,
  rates: { fgm_pct: ['fgm', 'fga', 100] },
  // The clock counts periods from 1, callers get them from 0.
  periodOf: ({ elapsed }) => readGameClock(elapsed, GAME_SECONDS).period - 1,
  describeGame,
  describePlay,
  stage: { venues: ['Arena', 'Center', 'Fieldhouse'], channels: ['ESPN', 'TNT', 'NBA TV', 'ABC'] },
  summarise,

  scorings: { std: SCORING },
  draftOrders: {
    season: {
      std: (stats) => stats.pts_std,
      // Each year of experience takes 4% off: 1000 points after 5 years count as 800.
      dynasty: (stats, { years_exp: years }) => stats.pts_std * (1 - 0.04 * years),
    },
    week: {},
  },
};
