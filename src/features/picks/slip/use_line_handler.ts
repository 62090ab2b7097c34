import { useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { closeGlobalFullModal } from '@/core/message_bus';
import { type RootState, useAppStore } from '@/core/store';
import { getIsModalOpen } from '@/navigation';
import { triggerHaptic } from '@/platform/haptics';
import { findOption, type LineGroup, type PickOutcome, toggleLine } from '@/rules/picks';
import { type EntrySlip, entrySlip } from './entry_slip';
import { onSelectLine, type SelectedLine, tellPicks } from './picks_events';
import { readSlipMultiplier } from './slip_prices';

export const MAX_PAYOUT_DISMISSAL = 'dismissed_tavolen_picks_max_payout_modal';

const hasDismissedMaxPayout = ({ user }: RootState) => !!user.dismissalMap[MAX_PAYOUT_DISMISSAL];

/** A notice takes the place of whatever covers the picks, which must begin to close first. */
function showNotice(action: 'toggle_slip_decision' | 'toggle_max_payout_modal') {
  if (getIsModalOpen()) closeGlobalFullModal();
  setTimeout(() => tellPicks(action));
}

/** Gives the slip the lines that a tap on this one has led to. */
function enterLine(
  { lineGroupsMap, lineIdsMap }: Pick<EntrySlip, 'lineGroupsMap' | 'lineIdsMap'>,
  group: LineGroup,
  outcome: PickOutcome,
  source?: string,
  isGameSelected?: boolean,
): void {
  const slip = entrySlip.read();
  triggerHaptic('impactMedium');
  const lineId = findOption(group, outcome)?.line_id;
  const isAdded = Object.values(lineIdsMap).some((id) => id === lineId);
  if (isAdded && slip.numPlayers === 0) AnalyticsTracker.trackDfsStartContest();
  AnalyticsTracker.trackDfsModifyPlayer(
    isAdded ? 'add' : 'delete',
    group.game_status,
    group.sport,
    source,
    isGameSelected,
  );
  slip.setSlipState({ lineGroupsMap, lineIdsMap });
}

/**
 * A tap on one side of a line. Before the picks have been opened their container can't hear of it, and
 * the line enters the slip at once, unless there is something to ask: that waits for the container.
 */
export function selectLine({
  selectedLineGroup: group,
  outcome,
  existingLineId,
  source,
  isGameSelected,
}: SelectedLine): void {
  const slip = entrySlip.read();
  const toggled =
    entrySlip.waiting && toggleLine(slip, group, outcome, { multiplier: readSlipMultiplier(slip) });
  if (toggled?.slip) {
    enterLine(toggled.slip, group, outcome, source, isGameSelected);
  } else onSelectLine(group, outcome, existingLineId, source, isGameSelected);
}

/**
 * For the picks' container, where every chosen line enters the slip. `selectedLineInfo` is the line
 * that waits while the notice of the highest payout is open; "ADD LINE" hands it in once more.
 */
export function useLineHandler() {
  const store = useAppStore();
  const [selectedLineInfo, setSelectedLineInfo] = useState<SelectedLine>();

  const onSelectLine = (
    group: LineGroup,
    outcome: PickOutcome,
    existingLineId?: string,
    source?: string,
    isGameSelected = false,
    isOverCapAllowed = false,
  ): void => {
    const slip = entrySlip.read();
    const toggled = toggleLine(slip, group, outcome, {
      isOverCapAllowed: isOverCapAllowed || hasDismissedMaxPayout(store.getState()),
      multiplier: readSlipMultiplier(slip),
    });
    if (toggled?.refusal === 'full') showNotice('toggle_slip_decision');
    if (toggled?.refusal === 'max_payout') {
      setSelectedLineInfo({
        selectedLineGroup: group,
        outcome,
        existingLineId,
        source,
        isGameSelected,
      });
      showNotice('toggle_max_payout_modal');
    }
    if (!toggled?.slip) return;

    enterLine(toggled.slip, group, outcome, source, isGameSelected);
  };

  return { onSelectLine, selectedLineInfo };
}
