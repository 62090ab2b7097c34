import { useAppNavigation } from '@/navigation';
import { leaveScreen } from '@/utils/leave_screen';
import { TradeFooter, TradePage } from '../trade_page';
import { ProposalErrors, ProposalTerms, SendButton, useProposalForm } from './proposal_form';
import type { Proposal } from './send_proposal';

interface TradeCenterPreviewScreenProps extends Proposal {
  /** Tells the screen below that its trade has gone out. */
  onSent?: (transactionId: string) => void;
}

/** A last look at a trade before it is sent. */
export function TradeCenterPreviewScreen({ onSent, ...proposal }: TradeCenterPreviewScreenProps) {
  const navigation = useAppNavigation();
  const form = useProposalForm(proposal, (transactionId) => {
    onSent?.(transactionId);
    leaveScreen(navigation);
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
      isNarrow
      title="Trade Proposal"
    >
      <ProposalTerms form={form} />
    </TradePage>
  );
}
