import { isFootball } from '@/constants/sports';
import type { Play, PlayDetails } from '@/core/services';
import { prefixNumberWithFillerDigits } from '@/utils/numbers';

/** What a football play is called when it scores. */
export const nflScoringLabels: Partial<Record<string, string>> = {
  ExtraPoint: 'Extra Point',
  FieldGoal: 'Field Goal',
  Rush: 'Touchdown',
  PassComplete: 'Touchdown',
  PassCompleted: 'Touchdown',
  Punt: 'Touchdown',
  Fumble: 'Touchdown',
  PassIntercepted: 'Pick Six',
};

/** A play without a text is still being written down, and is shown once that has come. */
function isPlayComplete({ sport, metadata }: Play): boolean {
  const { description, time_remaining_minutes, time_remaining_seconds } = metadata ?? {};
  const hasClock = time_remaining_minutes != null && time_remaining_seconds != null;
  return !!description && (hasClock || !isFootball(sport));
}

/** "04:12". */
export const getPlayClock = ({
  time_remaining_minutes: minutes = 0,
  time_remaining_seconds: seconds = 0,
}: PlayDetails) =>
  [minutes, seconds].map((part) => prefixNumberWithFillerDigits(part, 2)).join(':');

/** A copy, without those that are still being written down. */
export const listNewestFirst = (plays: readonly Play[] = []) =>
  plays.filter(isPlayComplete).sort((one, other) => other.sequence - one.sequence);

export interface ScoringPlay {
  play: Play;
  /** The extra point or the conversion after a touchdown, once it has been played. */
  tryPlay?: Play;
}

const isTry = (play?: Play) =>
  ['ExtraPoint', 'TwoPointConversion'].includes(play?.metadata?.type ?? '');

/** Quarter → what was scored in it, in the order of play. Overtime comes last. */
export function groupScoringPlays(plays: readonly Play[]): [string, ScoringPlay[]][] {
  const ordered = listNewestFirst(plays).reverse();
  const groups: Record<string, ScoringPlay[]> = {};
  for (const [index, play] of ordered.entries()) {
    const { quarter_name: quarter, is_scoring_play: isScoring } = play.metadata ?? {};
    if (!quarter || !isScoring || isTry(play)) continue;
    const next = ordered[index + 1];
    groups[quarter] ??= [];
    groups[quarter].push({ play, tryPlay: isTry(next) ? next : undefined });
  }
  // Keys that are whole numbers come first, and in their order.
  return Object.entries(groups);
}

const TURNED_OVER = ['PassIntercepted', 'Fumble'];

/** Who scored, and how that is called. On a turnover it isn't the team that had the ball. */
export function describeScorer(details: PlayDetails, homeTeam: string) {
  const { type = '', possession, opponent, team } = details;
  const isSafety = details.short_description === 'Team Safety';
  const isFlipped = isSafety || TURNED_OVER.includes(type);
  const label = isSafety ? 'Safety' : (nflScoringLabels[type] ?? type);
  return {
    label,
    team: isFlipped ? opponent : possession,
    isHome: (team === homeTeam) !== isFlipped,
  };
}
