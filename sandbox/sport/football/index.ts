/*
 * Gathers what the sandbox needs to run football into one object: clubs, calendar, simulation,
 * descriptions and scoring. The snaps that simulateGame returns are what completeBox, periodOf,
 * describeGame and describePlay read, so a change to Snap touches all of them.
 */
import { HOUR } from '../../clock';
import type { Sport } from '../sport';
import { completeBox, correctProjection } from './box';
import { describeGame, describePlay, readSnapClock, summarise } from './descriptions';
import { arrangeDepthChart, createPlayers } from './players';
import { planWeek } from './schedule';
import { DRAFT_ORDERS, SCORINGS } from './scoring';
import { GAME_SECONDS, type Snap, simulateGame } from './simulate_game';
import { TEAMS } from './teams';

export const football: Sport<Snap> = {
  key: 'nfl',
  season: '2026',
  seasonType: 'regular',
  teams: TEAMS,
  // The key is read when the function is called, as football does not exist yet while this object
  // is being built.
  createPlayers: () => createPlayers(football.key),

  weeks: 18,
  usualWeek: 9,
  playoffWeek: 15,
  hasSeveralGamesAWeek: false,
  postseason: { teams: 14, gamesARound: 1 },
  planWeek,
  gameDuration: 3 * HOUR,
  gameSeconds: GAME_SECONDS,

  play: simulateGame,
  completeBox,
  correctProjection,
  rates: {
    cmp_pct: ['pass_cmp', 'pass_att', 100],
    pass_ypa: ['pass_yd', 'pass_att'],
    rush_ypa: ['rush_yd', 'rush_att'],
    rec_ypr: ['rec_yd', 'rec'],
    rec_ypt: ['rec_yd', 'rec_tgt'],
    fgm_pct: ['fgm', 'fga', 100],
  },
  // Counts from 0, to match the places in a list of period scores: overtime, period 5, becomes 4.
  periodOf: (snap) => readSnapClock(snap).period - 1,
  arrangeDepthChart,
  describeGame,
  describePlay,
  stage: {
    venues: ['Field', 'Stadium', 'Bowl'],
    channels: ['CBS', 'FOX', 'CBS', 'FOX', 'NBC', 'ESPN', 'NFL Network'],
  },
  summarise,

  scorings: SCORINGS,
  draftOrders: DRAFT_ORDERS,
  usuallyHeld: {
    QB: [16, 11],
    RB: [46, 27],
    WR: [52, 30],
    TE: [17, 11],
    K: [7, 6],
    DEF: [7, 6],
  },
};
