/*
 * Picks at most one tag for a play: a touchdown wins over a long gain, and a long gain over a lost
 * ball, so an interception with a touchdown in its text reads TD, not INT.
 */
import type { PlayDetails } from '@/core/services';

export interface PlayTag {
  tag?: string;
  tagColor?: string;
}

const GREEN = '#00ceb8';
const RED = '#ff2b6d';

const BIG_PLAY_YARDS: Partial<Record<string, number>> = { Rush: 15, PassCompleted: 20 };
const TURNOVERS: Partial<Record<string, string>> = { PassIntercepted: 'INT', Fumble: 'FUM' };

/** What sets a play apart from the others; nothing for most. */
export function getPlayByPlayTag(play?: PlayDetails | null): PlayTag {
  const { type = '', description, is_scoring_play: isScoring, yards_gained = 0 } = play ?? {};
  if (isScoring && description?.toLowerCase().includes('touchdown')) {
    return { tag: 'TD', tagColor: GREEN };
  }
  // A type without a limit gives undefined and is passed over; a Rush of exactly 15 yards counts.
  const bigFrom = BIG_PLAY_YARDS[type];
  if (bigFrom && yards_gained >= bigFrom) return { tag: 'BIG PLAY', tagColor: GREEN };
  const tag = TURNOVERS[type];
  return tag ? { tag, tagColor: RED } : {};
}
