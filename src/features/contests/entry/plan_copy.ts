import {
  findLine,
  findOption,
  getUniqueIdForLineGroup,
  type InGameLineGroupsMap,
  isLineGroupDisabledInArea,
  isPromoLine,
  isSupportedWagerTypeForSport,
  type LegLine,
  type LineGroup,
  type LineOption,
  type Parlay,
  type PickedLines,
  type PlaceOfPlay,
  priceEntry,
} from '@/rules/picks';
import type { ById } from '@/utils/records';

/** The lines as they stand now. */
export interface PresentLines {
  /** Sport → line-group key → the line. */
  bySport: ById<ById<LineGroup>>;
  /** Of the games that are being played, by line-group key. */
  live: InGameLineGroupsMap;
  promoted: readonly LineGroup[];
}

/** What becomes of a pick when its entry is copied. */
export interface CopiedPick {
  key: string;
  lineId: string;
  /** Its line now, with the side that was picked; nothing when it can't be copied. */
  group?: LineGroup;
  option?: LineOption;
  /** This version of the app doesn't know the kind of line. */
  isUnknown?: boolean;
  /** At another value than in the entry. */
  hasMoved?: boolean;
}

function findPresentGroup(
  line: LegLine,
  key: string,
  { bySport, live, promoted }: PresentLines,
): LineGroup | undefined {
  const better = promoted.find((group) => isPromoLine(group) && findLine(group, line.line_id));
  if (better) return better;
  return line.score?.status === 'in_game' ? live[key] : bySport[line.sport]?.[key];
}

function copyPick(lineId: string, line: LegLine, lines: PresentLines): CopiedPick {
  const key = getUniqueIdForLineGroup(line);
  const { sport, wager_type: wagerType } = line;
  if (!isSupportedWagerTypeForSport(sport, wagerType)) return { key, lineId, isUnknown: true };
  // The slip says itself that it is closed, and takes it off.
  if (line.closed) {
    return { key, lineId, group: { ...line, options: [line], status: 'closed' }, option: line };
  }
  const group = findPresentGroup(line, key, lines);
  const option = findOption(group, line.outcome);
  if (!group || !option || group.status === 'closed') return { key, lineId };
  return { key, lineId, group, option, hasMoved: option.outcome_value !== line.outcome_value };
}

/** Each pick of an entry on its present line. */
export const planCopy = ({ legs }: Parlay, lines: PresentLines): CopiedPick[] =>
  (legs ?? []).flatMap(({ line_id: lineId, line }) =>
    line ? copyPick(lineId, line, lines) : { key: lineId, lineId },
  );

export const toSlipLines = (picks: readonly CopiedPick[]): PickedLines => {
  const taken = picks.flatMap(({ key, group, option }) =>
    group && option ? [{ key, group, lineId: option.line_id }] : [],
  );
  return {
    lineGroupsMap: Object.fromEntries(taken.map(({ key, group }) => [key, group])),
    lineIdsMap: Object.fromEntries(taken.map(({ key, lineId }) => [key, lineId])),
  };
};

/** Why the slip holds fewer picks than the entry, or some that can't be played here. */
export function findCopyWarning(
  picks: readonly CopiedPick[],
  place: PlaceOfPlay,
): string | undefined {
  if (picks.some(({ group, isUnknown }) => !group && !isUnknown)) {
    return 'Some picks were not copied because they are no longer available.';
  }
  if (picks.some(({ isUnknown }) => isUnknown)) {
    return 'Some picks were not copied because they are not supported on this version of the app. Update to the latest version to copy.';
  }
  const isBarred = picks.some(({ group }) => group && isLineGroupDisabledInArea(group, place));
  return isBarred
    ? `This entry contains picks that are not available in your area (${place.state})`
    : undefined;
}

/** How many picks would reach the slip, and by what they multiply its amount now. */
export function sumUpCopy(picks: readonly CopiedPick[]) {
  const options = picks.flatMap(({ option }) => option ?? []);
  const { multiplier } = priceEntry(
    options.map(({ payout_multiplier }) => payout_multiplier),
    0,
  );
  return { count: options.length, multiplier };
}
