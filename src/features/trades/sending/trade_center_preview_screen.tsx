/*
 * Shows the terms of a proposal once more, with the button that sends it. The form is this
 * screen's own, so the expiry is chosen here, while the follower's callbacks carry the course of
 * the sending to the screen below. Once the offer is made, the screen leaves.
 */
import { useAppNavigation } from '@/navigation';
import { leaveScreen } from '@/utils/leave_screen';
import { TradeFooter, TradePage } from '../trade_page';
import {
  ProposalErrors,
  ProposalTerms,
  SendButton,
  type TradeFollower,
  useProposalForm,
} from './proposal_form';
import type { Proposal } from './send_proposal';

interface TradeCenterPreviewScreenProps extends Proposal {
  /** The screen below, whose trade it is. */
  follower?: TradeFollower;
}

/** A last look at a trade before it is sent. */
export function TradeCenterPreviewScreen({ follower, ...proposal }: TradeCenterPreviewScreenProps) {
  const navigation = useAppNavigation();
  const form = useProposalForm(proposal, {
    ...follower,
    // Stands after the spread and so replaces the follower's onSent, which it must therefore call
    // itself, before leaving.
    onSent(transactionId) {
      follower?.onSent?.(transactionId);
      leaveScreen(navigation);
    },
  });
  return (
    <TradePage
      footer={
        <>
          <ProposalErrors form={form} />
          <TradeFooter>
            <SendButton form={form} />
          </TradeFooter>
        </>
      }
      isAllowGoBack
      title="Trade Proposal"
    >
      <ProposalTerms form={form} />
    </TradePage>
  );
}
