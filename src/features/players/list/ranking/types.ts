import type { Player, PlayerStatLine } from '@/state/player';

export const EPlayerListType = {
  LEADERS: 'leaders',
  AVAILABLE: 'available',
  WATCHLIST: 'watchlist',
} as const;

export type EPlayerListType = (typeof EPlayerListType)[keyof typeof EPlayerListType];

/** "dadp" is the average draft position in the week's daily drafts. */
export type StatType = 'stats' | 'proj' | 'adp' | 'dadp';

export type Period = number | 'season_total' | 'season_average';

/** Which lines a list shows. */
export interface ListSettings {
  statType: StatType;
  period: Period;
  season: string;
  /** These two are chosen only where no league says how points are counted. */
  scoringType?: string;
  leagueType?: 'redraft' | 'dynasty';
}

/** Where a list stands. */
export interface ListPlace {
  listType: EPlayerListType;
  sport: string;
  leagueId?: string;
  isMini?: boolean;
  /** "daily_drafts" brings that game's scoring and colour. */
  gameType?: string;
}

export interface RankedLine extends PlayerStatLine {
  player: Player;
  sortValue: number;
  sortName: 'ADP' | 'DADP' | 'FPTS' | 'PROJ';
}

/** Under it a list's view mode and columns are kept on the device. */
export const getToggleId = (listType: EPlayerListType) => `view_${listType}`;
