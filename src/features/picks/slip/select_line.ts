import { AnalyticsTracker } from '@/core/analytics';
import { closeGlobalFullModal } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { getIsModalOpen } from '@/navigation';
import { triggerHaptic } from '@/platform/haptics';
import { findOption, toggleLine } from '@/rules/picks';
import { entrySlip } from './entry_slip';
import { type SelectedLine, tellPicks } from './picks_events';
import { readSlipMultiplier } from './slip_prices';

export const MAX_PAYOUT_DISMISSAL = 'dismissed_tavolen_picks_max_payout_modal';

/** A notice takes the place of whatever covers the picks, which must begin to close first. */
function showNotice(tell: () => void) {
  if (getIsModalOpen()) closeGlobalFullModal();
  setTimeout(tell);
}

/**
 * A tap on one side of a line, wherever it happens: the slip takes the line in or gives it back. Of
 * what it refuses, the picks' container tells the user, and of a line that can't raise the payout it
 * asks; "ADD LINE" hands that one in once more, with `isOverCapAllowed`.
 */
export const selectLine =
  (line: SelectedLine, isOverCapAllowed = false): Operation<void> =>
  (_dispatch, getState) => {
    const { selectedLineGroup: group, outcome, source, isGameSelected = false } = line;
    const slip = entrySlip.read();
    const toggled = toggleLine(slip, group, outcome, {
      isOverCapAllowed: isOverCapAllowed || !!getState().user.dismissalMap[MAX_PAYOUT_DISMISSAL],
      multiplier: readSlipMultiplier(slip),
    });
    if (toggled?.refusal === 'full') showNotice(() => tellPicks('toggle_slip_decision'));
    if (toggled?.refusal === 'max_payout')
      showNotice(() => tellPicks('toggle_max_payout_modal', line));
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
