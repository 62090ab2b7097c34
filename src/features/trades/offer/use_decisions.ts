import { useState } from 'react';
import type { Failure } from '@/core/api';
import type { Question } from '@/core/message_bus';
import { type Operation, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import {
  acceptTrade,
  forceCancelTrade,
  processTransaction,
  rejectTrade,
  type Transaction,
} from '@/state/league';
import { useFormSending } from '@/ui/hooks';
import { leaveScreen } from '@/utils/leave_screen';

export type DecisionName = 'withdraw' | 'decline' | 'accept' | 'remove' | 'process';

interface Decision {
  ask?: Question;
  operation(
    transactionId: string,
    leagueId: string,
    leg: number,
  ): Operation<Promise<Partial<Failure>>>;
  /** The toast. */
  done: string;
}

const DECISIONS: Record<DecisionName, Decision> = {
  withdraw: { operation: rejectTrade, done: 'Trade proposal has been withdrawn.' },
  decline: {
    ask: { title: 'Decline Trade', message: 'Please confirm to decline this trade' },
    operation: rejectTrade,
    done: 'Trade proposal has been declined.',
  },
  accept: {
    ask: { title: 'Accept Trade', message: 'Are you sure you want to accept this trade?' },
    operation: acceptTrade,
    done: 'You have accepted the trade proposal.',
  },
  remove: {
    ask: { title: 'Are you sure you want to cancel this trade?' },
    operation: forceCancelTrade,
    done: 'You have canceled the trade.',
  },
  process: {
    ask: { title: 'Are you sure you want to process this trade now?' },
    operation: processTransaction,
    done: 'You have processed the trade.',
  },
};

export type Decisions = ReturnType<typeof useDecisions>;

/**
 * One decision at a time; a success leaves the screen. The store ends a trade ahead of the answer,
 * so until that comes `shown` is the trade as it was, with the button that spins.
 */
export function useDecisions(offer: Transaction | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { loading, errors, send } = useFormSending();
  const [latest, setLatest] = useState<{ name: DecisionName; offer: Transaction }>();

  const decide = (name: DecisionName) => {
    if (!offer) return;
    const { ask, operation, done } = DECISIONS[name];
    send({
      ask,
      request() {
        setLatest({ name, offer });
        return dispatch(operation(offer.transaction_id, offer.league_id, offer.leg));
      },
      onSuccess: () => leaveScreen(navigation),
      toast: { text: done },
    });
  };

  const running = loading ? latest : undefined;
  return { decide, errors, running: running?.name, shown: running?.offer ?? offer };
}
