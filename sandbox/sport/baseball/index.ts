/*
 * Puts baseball together as one `Sport`: its teams, players, weekly plan, simulated games and
 * their descriptions. Games are planned and played by the functions passed in here, and
 * `completeBox` adds to the box what follows from the counted stats.
 */
import { getCombinedStats } from '@/rules/picks/wager_types';
import { HOUR } from '../../clock';
import { planDailyWeek } from '../daily_schedule';
import type { Box, Sport } from '../sport';
import { fantasyPoints, roundToHundredths } from '../stats';
import type { Stats } from '../types';
import { describeGame, describePlay, summarise } from './descriptions';
import { createPlayers, playsIn } from './players';
import { GAME_SECONDS, type Pitch, simulateGame } from './simulate_game';
import { TEAMS } from './teams';

const KEY = 'mlb';
/**
 * The same three hours as the 10,800 of `GAME_SECONDS`, over which the pitches are spread.
 */
const GAME_DURATION = 3 * HOUR;

/** No league is played in baseball: a player's days are compared by the points of the picks. */
const DAILY_SCORING = getCombinedStats(KEY).pts_picks as Stats;

/**
 * Changes the stats in place. 17 outs become 5.67 innings; whoever has no `p_outs` gets no innings
 * at all. The points come last, when the innings are already among the stats.
 */
function completeBox(box: Box): void {
  box.forEach((stats) => {
    if (stats.p_outs !== undefined) stats.innings_pitched = roundToHundredths(stats.p_outs / 3);
    stats.pts_std_dfs = fantasyPoints(stats, DAILY_SCORING);
  });
}

export const baseball: Sport<Pitch> = {
  key: KEY,
  season: '2026',
  seasonType: 'regular',
  teams: TEAMS,
  createPlayers: () => createPlayers(KEY),

  weeks: 26,
  usualWeek: 11,
  playoffWeek: 26,
  hasSeveralGamesAWeek: true,
  planWeek: (request) =>
    planDailyWeek(
      {
        key: KEY,
        teams: TEAMS,
        gameDuration: GAME_DURATION,
        starts: [13, 14, 16, 18.5, 19, 19, 19.5, 20, 20.5, 21],
        runningSince: [145, 80, 25],
        seriesLength: 3,
        gap: 0.16,
      },
      request,
    ),
  gameDuration: GAME_DURATION,
  gameSeconds: GAME_SECONDS,

  play: simulateGame,
  playsIn,
  completeBox,
  weeksOfAverages: 2,
  rates: {
    batting_average: ['hits', 'at_bats', 1, 3],
    era: ['earned_runs', 'p_outs', 27],
  },
  // Innings count from 1 and periods from 0: the ninth is period 8, and a tenth simply period 9.
  periodOf: ({ inning }) => inning - 1,
  describeGame,
  describePlay,
  stage: {
    venues: ['Park', 'Ballpark', 'Grounds'],
    channels: ['ESPN', 'FOX', 'TBS', 'MLB Network'],
  },
  summarise,

  scorings: {},
  draftOrders: { season: {}, week: {} },
};
