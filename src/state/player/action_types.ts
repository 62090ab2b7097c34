import type { Failure } from '@/core/api';
import type { TrendingPlayer } from '@/state/league';
import type { ById } from '@/utils/records';
import type { Player, PlayerStatLine, ScheduledGame, StatCategory } from './types';

/** A long list of one season, fresh from the server or remembered. */
interface SeasonList {
  sport: string;
  season: string;
  seasonType: string;
  isRemembered?: boolean;
  etagsMatch?: boolean;
}

interface SeasonLines extends SeasonList {
  data: readonly PlayerStatLine[];
  position?: string;
  positions?: readonly string[];
}

interface WeekLines extends SeasonLines {
  week: number;
  category: StatCategory;
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    'player/INITIALIZE_PLAYER_INFO_BY_SPORT': { sport: string; players: readonly Player[] };
    'player/GET_PLAYERS_BY_SPORT_COMPLETED': { sport: string; players: ById<Player> };
    'player/GET_PLAYER_COMPLETED': { sport: string; player: Player };
    'player/GET_INJURY_STATUSES_COMPLETED': { sport: string; players: ById<Partial<Player>> };
    'player/GET_TRENDING_PLAYERS_COMPLETED': {
      sport: string;
      adds: TrendingPlayer[];
      drops: TrendingPlayer[];
    };
    'player/GET_WEEKLY_STATS_BY_POSITION': WeekLines;
    'player/GET_WEEKLY_STATS_BY_POSITION_ERROR': Failure;
    'player/GET_WEEKLY_STATS_BY_POSITIONS': WeekLines;
    'player/GET_WEEKLY_STATS_BY_POSITIONS_ERROR': Failure;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITION': WeekLines;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITION_ERROR': Failure;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS': WeekLines;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS_ERROR': Failure;
    'player/GET_SEASON_STATS_BY_POSITION_COMPLETED': SeasonLines;
    'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED': SeasonLines;
    'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED_ERROR': Failure;
    'player/GET_SEASON_PROJECTIONS_BY_POSITION': SeasonLines;
    'player/GET_SEASON_PROJECTIONS_BY_POSITION_ERROR': Failure;
    'player/GET_SEASON_PROJECTIONS_BY_POSITIONS': SeasonLines;
    'player/GET_SEASON_PROJECTIONS_BY_POSITIONS_ERROR': Failure;
    'player/GET_SCHEDULE_BY_SEASON_COMPLETED': SeasonList & { schedule: readonly ScheduledGame[] };
    'player/ON_STATS_UPDATED': { stats: readonly PlayerStatLine[] };
  }
}
