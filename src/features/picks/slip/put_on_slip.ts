import { ask, type Question, showToast } from '@/core/message_bus';
import { openSoloOverUnder } from '@/navigation';
import { type EntrySlip, entrySlip } from './entry_slip';
import { tellPicks } from './picks_events';

interface Origin {
  /** Stands with the slip, such as that some picks are no longer there. */
  warning?: string | null;
  /** The entry that the lines are copied from. */
  copyParlayId?: string | null;
  entryName?: string | null;
  /** What is asked before lines of the user's own are lost; false for a caller that has asked. */
  question?: Question | false;
  /** The caller stands on the picks, perhaps beneath a tutorial that must stay open. */
  isOnPicks?: boolean;
  /** Runs once the lines are sure to be taken: whatever would cover the slip makes way. */
  onAgreed?: () => void;
}

const OVERWRITE: Question = {
  title: 'Overwrite entry slip',
  message:
    'You already have lines in your slip. Do you want to clear your slip and add these new lines?',
  confirm: 'Overwrite',
};

/**
 * Puts lines from elsewhere on the slip in place of what it holds, and shows it: a copied entry, a
 * link, a bundle. False when the user would rather keep his own, or when
 * nothing has come.
 */
export async function putOnSlip(
  lines: Pick<EntrySlip, 'lineGroupsMap' | 'lineIdsMap'>,
  {
    warning = null,
    copyParlayId = null,
    entryName = null,
    question = OVERWRITE,
    isOnPicks = false,
    onAgreed,
  }: Origin = {},
): Promise<boolean> {
  const { lineGroupsMap, lineIdsMap } = lines;
  if (Object.keys(lineIdsMap).length === 0) {
    showToast({ icon: 'error', text: warning || 'These picks could not be loaded' });
    return false;
  }
  const { numPlayers, resetStateContext, setSlipState } = entrySlip.read();
  if (numPlayers > 0 && question && !(await ask(question))) return false;
  onAgreed?.();
  resetStateContext();
  setSlipState({
    lineGroupsMap,
    lineIdsMap,
    warningMessage: warning,
    copyParlayId,
    customEntryName: entryName,
  });
  if (!isOnPicks) openSoloOverUnder();
  tellPicks('toggle_slip', { isVisible: true });
  return true;
}
