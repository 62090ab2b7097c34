import { openGlobalModal } from '@/core/message_bus';
import type { StatMap } from '@/rules/scoring';

export interface ScoreBreakdownParams {
  sport: string;
  playerId?: string;
  leagueId?: string;
  week?: number;
  /** What the player did; without it, he has not played. */
  stat?: StatMap;
  /** Of basketball. The season leads to the schedule, for a game whose score is not held. */
  gameId?: string;
  season?: string;
  isIneligibleForLockIn?: boolean;
  /** Tells the carries and catches beside the yards. */
  showExtraData?: boolean;
}

export const openScoreBreakdown = (modalParams: ScoreBreakdownParams): void =>
  openGlobalModal({ modal: 'score_breakdown', modalPosition: 'bottom', modalParams });
