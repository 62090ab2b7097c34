import type { Animated } from 'react-native';
import type { FieldsByPosition } from '@/rules/stats';
import type { PlayerOwner } from '@/state/league';
import type { ById } from '@/utils/records';
import type { RankedLine } from '../ranking/types';

/** What all rows of a list have in common. */
export interface RowSettings {
  sport: string;
  season: string;
  /** Whose game a row names. */
  week?: number;
  leagueId?: string;
  ownedPlayers?: ById<PlayerOwner>;
  /** Compact rows in a table, which scrolls sideways as a whole. */
  minMode?: boolean;
  showWatchlistButton?: boolean;
  isShowAverageStats?: boolean;
  statKeysForPosition?: FieldsByPosition;
  /** League of Legends: player → champion → how often he had it, the most frequent first. */
  playerChampionMap?: ById<ById<number>>;
  /** The statistic by which the list is sorted. */
  sortKey?: string;
  onPressSortPlayer?: (playerId: string, statKey: string) => void;
}

export interface StatRowProps extends RowSettings {
  player: RankedLine;
  index: number;
  isAllowAddPlayerForLeague: boolean;
  /** How far the table is scrolled sideways. */
  xOffset: Animated.Value;
}
