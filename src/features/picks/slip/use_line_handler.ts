import { useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { closeGlobalFullModal } from '@/core/message_bus';
import { type RootState, useAppStore } from '@/core/store';
import { getIsModalOpen } from '@/navigation';
import { triggerHaptic } from '@/platform/haptics';
import { findOption, type LineGroup, type PickOutcome, toggleLine } from '@/rules/picks';
import { entrySlip } from './entry_slip';
import { type SelectedLine, tellPicks } from './picks_events';
import { readSlipMultiplier } from './slip_prices';

export const MAX_PAYOUT_DISMISSAL = 'dismissed_tavolen_picks_max_payout_modal';

const hasDismissedMaxPayout = ({ user }: RootState) => !!user.dismissalMap[MAX_PAYOUT_DISMISSAL];

/** A notice takes the place of whatever covers the picks, which must begin to close first. */
function showNotice(action: 'toggle_slip_decision' | 'toggle_max_payout_modal') {
  if (getIsModalOpen()) closeGlobalFullModal();
  setTimeout(() => tellPicks(action));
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

    triggerHaptic('impactMedium');
    const { lineGroupsMap, lineIdsMap } = toggled.slip;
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
  };

  return { onSelectLine, selectedLineInfo };
}
