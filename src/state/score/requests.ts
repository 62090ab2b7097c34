/*
 * Declares the queries for games and for game statistics, pairing typed arguments with their names
 * and types in the query and the fields to be answered.
 */
import { query } from '@/core/api';
import type { PlayerStatLine } from '@/core/services';
import type { Game } from './types';

interface SeasonArgs {
  sport: string;
  season_type: string;
  season: string;
}
/**
 * Must name the same arguments as SeasonArgs, since both queries spread it into their own.
 */
const SEASON = { sport: 'String', season_type: 'String', season: 'String' } as const;

export const scoresRequest = query<SeasonArgs & { week?: number; date?: string }, Game[]>(
  'scores',
  { ...SEASON, week: 'Int', date: 'String' },
  'date game_id start_time metadata season season_type sport status week',
);

export const gameStatsRequest = query<
  SeasonArgs & {
    category: string;
    game_id: string;
    order_by?: string;
    positions?: readonly string[];
  },
  PlayerStatLine[]
>(
  'game_stats',
  { ...SEASON, category: 'String', game_id: 'String', order_by: 'String', positions: '[String]' },
  'player player_id season_type season week category sport stats team',
);
