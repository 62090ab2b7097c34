import type { PlayerStatLine } from '@/state/player';

/**
 * A player of the draft's pool, as all tabs of the panel share him: made once a load, and never
 * changed. Whether he is queued, watched or drafted is looked up by his id. The positions behind a
 * filter such as "FLEX" are those of `getSlotPositions`.
 */
export interface DraftPanelPlayer extends PlayerStatLine {
  /** His place in the pool, from 1. */
  rank: number;
  /** Of football players the first that they may fill. */
  primaryPosition?: string;
  position?: string;
  /** The pool has no order by average picks. */
  isHideAdp: boolean;
}
