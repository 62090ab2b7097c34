import { useEffect, useEffectEvent, useRef } from 'react';
import { useLinesFromDeepLinkData } from '../lines/line_views';
import { putOnSlip } from '../slip/put_on_slip';

type LinkedPicks = Parameters<typeof useLinesFromDeepLinkData>[0];

/** What a link to a shared entry says of it. */
export interface LinkedEntry {
  deepLinkLines?: LinkedPicks;
  deepLinkEntryName?: string;
}

const NO_PICKS: LinkedPicks = [];

/**
 * Puts the picks of a shared entry on the slip, once they are loaded, and shows it. Each opening of
 * a link brings a list of its own, even if it says the same, and is followed once.
 */
export function useLinkedEntry({ deepLinkLines = NO_PICKS, deepLinkEntryName }: LinkedEntry) {
  const { isLoading, hasFailed, data } = useLinesFromDeepLinkData(deepLinkLines);
  const isThere = deepLinkLines.length > 0 && !isLoading;
  const taken = useRef<LinkedPicks>(undefined);
  const missed = useRef<LinkedPicks>(undefined);
  const take = useEffectEvent(() => {
    if (!isThere || taken.current === deepLinkLines) return;
    // What can't be loaded now may still come. Until then, one message is enough.
    if (hasFailed && missed.current === deepLinkLines) return;
    (hasFailed ? missed : taken).current = deepLinkLines;
    putOnSlip(data, {
      warning: data.warningMessage || null,
      entryName: deepLinkEntryName || null,
      isOnPicks: true,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say when there is something to take
  useEffect(() => take(), [isThere, hasFailed, deepLinkLines]);
}
