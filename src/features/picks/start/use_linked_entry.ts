import { useEffect, useEffectEvent } from 'react';
import { useLinesFromDeepLinkData } from '../lines/line_views';
import { putOnSlip } from '../slip/put_on_slip';

type LinkedPicks = Parameters<typeof useLinesFromDeepLinkData>[0];

/** What a link to a shared entry says of it. */
export interface LinkedEntry {
  deepLinkLines?: LinkedPicks;
  deepLinkEntryName?: string;
}

const NO_PICKS: LinkedPicks = [];

/** Puts the picks of a shared entry on the slip, once they are loaded, and shows it. */
export function useLinkedEntry({ deepLinkLines = NO_PICKS, deepLinkEntryName }: LinkedEntry) {
  const { isLoading, data } = useLinesFromDeepLinkData(deepLinkLines);
  const isThere = deepLinkLines.length > 0 && !isLoading;
  const take = useEffectEvent(() => {
    if (!isThere) return;
    putOnSlip(data, {
      warning: data.warningMessage || null,
      entryName: deepLinkEntryName || null,
      isOnPicks: true,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each link is taken once
  useEffect(() => take(), [isThere, JSON.stringify(deepLinkLines)]);
}
