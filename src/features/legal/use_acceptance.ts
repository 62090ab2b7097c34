import { useState } from 'react';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { acceptLegalDocument, type LegalDocument } from '@/state/legal';

export function useAcceptance() {
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);

  /** Sends all at once. Answers whether the server took them all, and says so when it did not. */
  async function accept(documents: readonly LegalDocument[]): Promise<boolean> {
    setIsBusy(true);
    const outcomes = await Promise.all(
      documents.map((document) => dispatch(acceptLegalDocument(document))),
    );
    setIsBusy(false);
    const [error] = outcomes.flatMap((outcome) => outcome.errors ?? []);
    if (error) showToast({ icon: 'error', text: error });
    return !error;
  }

  return { accept, isBusy };
}
