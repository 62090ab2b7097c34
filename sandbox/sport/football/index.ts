import { HOUR } from '../../clock';
import type { Sport } from '../sport';
import { completeBox, correctProjection } from './box';
import { describeGame, describePlay, summarise } from './descriptions';
import { createPlayers } from './players';
import { planWeek } from './schedule';
import { DRAFT_ORDERS, SCORINGS } from './scoring';
import { GAME_SECONDS, type Snap, simulateGame } from './simulate_game';
import { TEAMS } from './teams';

export const football: Sport<Snap> = {
  key: 'nfl',
  season: '2026',
  seasonType: 'regular',
  teams: TEAMS,
  createPlayers: () => createPlayers(football.key),

  weeks: 17,
  usualWeek: 9,
  playoffWeek: 17,
  hasSeveralGamesAWeek: false,
  planWeek,
  gameDuration: 3 * HOUR,
  gameSeconds: GAME_SECONDS,

  play: simulateGame,
  completeBox,
  correctProjection,
  describeGame,
  describePlay,
  summarise,

  scorings: SCORINGS,
  draftOrders: DRAFT_ORDERS,
};
