import { useEffect } from 'react';
import { messageStream } from '@/core/message_bus';
import type { LineGroup, PickOutcome } from '@/rules/picks';
import { useSyncedRef } from '@/ui/hooks';
import { entrySlip, type PicksEvent } from './entry_slip';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    solo_over_under: { fetch_in_game_line_groups: object };
    solo_over_under_container: {
      [Action in keyof PicksActions]: { data?: PicksActions[Action] };
    };
  }
}

/** A tap on one side of a line, wherever it happened. */
export interface SelectedLine {
  selectedLineGroup: LineGroup;
  outcome: PickOutcome;
  /** One of `AnalyticsSources.ContestEntryAddPlayerSource`. */
  source?: string;
  isGameSelected?: boolean;
}

/** What the picks' container can be told, and what goes with it. */
interface PicksActions {
  /** Without `isVisible` it opens a closed slip, and closes an open one. */
  toggle_slip: { isVisible?: boolean } | undefined;
  toggle_slip_decision: undefined;
  /** With the line that waits for the user's answer. */
  toggle_max_payout_modal: SelectedLine;
}

type PicksAction = keyof PicksActions;

const CONTAINER = 'solo_over_under_container';

/**
 * Tells the picks' container something. Until there is one, the last word of each kind
 * waits for it.
 */
export function tellPicks<Action extends PicksAction>(
  action: Action,
  ...[data]: undefined extends PicksActions[Action]
    ? [data?: PicksActions[Action]]
    : [data: PicksActions[Action]]
): void {
  const event = { type: CONTAINER, action, data } as PicksEvent;
  entrySlip.waiting &&= [...entrySlip.waiting.filter((other) => other.action !== action), event];
  messageStream.onNext(event);
}

type Handlers = { [Action in PicksAction]?: (data: PicksActions[Action]) => void };

/** For the container: hears what is told from now on, and what was told before it came. */
export function usePicksEvents(handlers: Handlers): void {
  const latestRef = useSyncedRef(handlers);
  useEffect(() => {
    const hear = ({ action, data }: { action?: string; data?: unknown }) =>
      latestRef.current[action as PicksAction]?.(data as never);
    const subscription = messageStream.filter(({ type }) => type === CONTAINER).subscribe(hear);
    const missed = entrySlip.waiting ?? [];
    entrySlip.waiting = undefined;
    for (const event of missed) hear(event);
    return () => {
      subscription.dispose();
      entrySlip.waiting = [];
    };
  }, [latestRef]);
}
