import { openGlobalModal } from '@/core/message_bus';
import { type CancelData, getCancelContestEntryData, type Parlay } from '@/rules/picks';
import { getServerTime } from '@/utils/server_time';

/** Whether an entry can still be taken back, by the clock of those who decide it. */
export const readCancelData = (parlay: Parlay | undefined): Partial<CancelData> =>
  getCancelContestEntryData(parlay, getServerTime());

/** Asks whether the entry is to be canceled, or says why it can't be. */
export const openCancel = (parlayId: string): void =>
  openGlobalModal({
    modal: 'cancel_contest_entry',
    modalPosition: 'bottom',
    modalParams: { parlayId },
  });
