import { useAppSelector } from '@/core/store';
import {
  findLine,
  getUniqueIdForLineGroup,
  isPromoLine,
  type LineGroup,
  type LineOption,
  type PickOutcome,
  priceEntry,
} from '@/rules/picks';
import { PicksService } from '../lines/picks_service';
import type { Slip } from './entry_slip';
import { useSlip } from './slip_context';
import { findPresentOption } from './slip_prices';

const { useActivePromoLines, useLatestLineGroupsMapForLineGroups, useMyPromoLinesMap } =
  PicksService.Hooks;

/**
 * - `same`, `reissued`: can be placed; the second has another id or price at the same value.
 * - `moved`: has another value, which the user hasn't accepted.
 * - `suspended`: may come back. `closed`: won't.
 * - `loading`: not known yet.
 */
export type SlipLineState = 'same' | 'reissued' | 'moved' | 'suspended' | 'closed' | 'loading';

/** A line of the slip as it stands now. */
export interface SlipLine {
  key: string;
  /** As the user picked it. */
  held: LineGroup;
  latest?: LineGroup;
  outcome: PickOutcome;
  /** The chosen side at its present value and price; as it was picked, where nothing newer is known. */
  option: LineOption;
  /** The value and the id that it had when the user picked it. */
  heldValue: number;
  heldId: string;
  state: SlipLineState;
}

function compare(held: LineOption, latest: LineGroup, present: LineOption): SlipLineState {
  if (latest.status === 'closed' || present.outcome !== held.outcome) return 'closed';
  if (latest.status === 'suspended') return 'suspended';
  if (present.outcome_value !== held.outcome_value) return 'moved';
  const isSame =
    present.line_id === held.line_id && present.payout_multiplier === held.payout_multiplier;
  return isSame ? 'same' : 'reissued';
}

const readGroups = ({ lineGroupsMap }: Slip) => lineGroupsMap;
const readLineIds = ({ lineIdsMap }: Slip) => lineIdsMap;

/** The lines of the slip, in the order in which they were picked, as they stand now. */
export function useSlipLines(): SlipLine[] {
  const groups = useSlip(readGroups);
  const lineIds = useSlip(readLineIds);
  const held = Object.values(groups);
  const { results, liveProgress, data: latest } = useLatestLineGroupsMapForLineGroups(held);
  const promotions = [useActivePromoLines().isLoading, useMyPromoLinesMap().isLoading];

  const scores = useAppSelector(({ dfs }) => dfs.scoresForDfs);
  const hasBegun = ({ sport, game_id: gameId }: LineGroup) =>
    scores[sport]?.[gameId]?.status === 'in_game';

  const sports = [...new Set(held.map(({ sport }) => sport))];
  const stateOf = (group: LineGroup): SlipLineState | undefined => {
    const { isPending, isError, dataUpdatedAt } = results[sports.indexOf(group.sport)];
    // Until the lines of a game that has begun are there, none is gone.
    const live = hasBegun(group) ? liveProgress[group.game_id] : undefined;
    if (live === 'error') return 'same';
    if (isError) return latest[getUniqueIdForLineGroup(group)] ? undefined : 'same';
    // Until its better terms are there, the usual line must not pass for a change.
    const isWaiting =
      isPending ||
      // Live updates of other lines have come before the list: this one isn't gone.
      dataUpdatedAt === 0 ||
      (isPromoLine(group) && promotions.some(Boolean)) ||
      live === 'pending';
    return isWaiting ? 'loading' : undefined;
  };

  return Object.entries(groups).flatMap(([key, group]) => {
    const picked = findLine(group, lineIds[key]);
    if (!picked) return [];
    const unknown = stateOf(group);
    const newest = unknown ? undefined : latest[key];
    const option = findPresentOption(group, picked.line_id, newest) ?? picked;
    const state = unknown ?? (newest ? compare(picked, newest, option) : 'closed');
    const { outcome, outcome_value: heldValue, line_id: heldId } = picked;
    return { key, held: group, latest: newest, outcome, option, heldValue, heldId, state };
  });
}

/** What an entry of these lines multiplies its amount by, and what it then pays. */
export const priceSlip = (lines: readonly SlipLine[], amount: number | string) =>
  priceEntry(
    lines.map(({ option }) => option.payout_multiplier),
    amount,
  );

/** The lines as the slip holds them once the user has taken the present values of those that moved. */
export function acceptMoved(lines: readonly SlipLine[]) {
  const isTaken = ({ state }: SlipLine) => state === 'moved';
  return {
    lineGroupsMap: Object.fromEntries(
      lines.map((line) => [line.key, (isTaken(line) && line.latest) || line.held]),
    ),
    lineIdsMap: Object.fromEntries(
      lines.map((line) => [line.key, isTaken(line) ? line.option.line_id : line.heldId]),
    ),
  };
}
