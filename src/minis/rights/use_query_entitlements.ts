import { useState } from 'react';
import { openGlobalModalUntilGone } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import { getApprovedEntitlements, type Mini } from '@/state/mini';

interface Query {
  /** Asks again whoever has answered before, also by granting nothing. */
  force?: boolean;
  /** Runs once the user has answered or closed the sheet; never when he isn't asked. */
  dismissCallback?: () => void;
}

/** Asks the user what the mini may have. */
export function useQueryEntitlements(mini: Mini | undefined) {
  const { getState } = useAppStore();
  const [isPromptShown, setIsPromptShown] = useState(false);

  const queryEntitlements = ({ force, dismissCallback }: Query = {}) => {
    if (!mini?.entitlements?.length) return;
    if (getApprovedEntitlements(getState(), mini) && !force) return;
    setIsPromptShown(true);
    openGlobalModalUntilGone({
      modal: 'mini_entitlements',
      modalPosition: 'bottom',
      modalParams: { mini },
    }).then(dismissCallback);
  };
  return { queryEntitlements, isPromptShown };
}
