/*
 * Holds the state and the pieces of UI with which a screen sends one trade proposal. The hook
 * keeps the chosen expiry, takes loading and errors from the shared sending hook, and returns them
 * with the proposal as one form object. The components take that object whole, so the picker, the
 * error block and the button of a screen act on the same state. A press on the button runs the
 * form's send, which asks first, then dispatches the proposal and tells the follower how it went.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Failure } from '@/core/api';
import { useAppDispatch } from '@/core/store';
import { EXPIRY_CHOICES, getExpiresAt } from '@/rules/trades';
import { GradientButton } from '@/ui/buttons';
import { type Sending, useFormSending } from '@/ui/hooks';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { TradeCenterTradeSummary } from '../summary/trade_center_trade_summary';
import { PAGE_MARGIN } from '../trade_page';
import { ExpiryPicker } from './expiry_picker';
import { type EarlierOffer, type Proposal, sendProposal } from './send_proposal';

/**
 * A modified offer wins over a countered one if both are set. The result is the question's title
 * and, in capitals, the button's label.
 */
function getSendTitle({ modifyTradeData, counterTradeData }: EarlierOffer): string {
  if (modifyTradeData) return 'Modify trade proposal';
  return counterTradeData ? 'Send counter trade' : 'Send trade proposal';
}

/** What the composer does while its trade is sent, perhaps from the preview. */
export interface TradeFollower {
  /**
   * Gets true just before the dispatch and false once it has resolved, with errors or without, and
   * ahead of onSent.
   */
  onSending?: (isSending: boolean) => void;
  /**
   * Called when the result carries a transaction; a refused offer does not get here.
   */
  onSent?: (transactionId: string) => void;
  onErrors?: Sending['onErrors'];
}

/** What the composer's panel and the preview share: an expiry, a question, and the sending. */
export function useProposalForm(
  proposal: Proposal,
  { onSending, onSent, onErrors }: TradeFollower,
  lastFailure?: Failure,
) {
  const dispatch = useAppDispatch();
  const [expiry, setExpiry] = useState(EXPIRY_CHOICES[0]);
  const { loading, errors, send: sendOnce } = useFormSending(lastFailure);
  const title = getSendTitle(proposal);

  const send = () =>
    sendOnce({
      ask: { title },
      async request() {
        onSending?.(true);
        // The choice becomes a point in time here, at each send, so that minutes spent on the form
        // do not shorten the offer.
        const sent = await dispatch(sendProposal(proposal, getExpiresAt(expiry)));
        onSending?.(false);
        if (sent.transaction) onSent?.(sent.transaction.transaction_id);
        return sent;
      },
      onErrors,
      toast: { icon: 'trade', text: 'Trade proposal has been sent. Good luck!', stays: true },
    });

  return { proposal, title, expiry, setExpiry, loading, errors, send };
}

interface FormProps {
  form: ReturnType<typeof useProposalForm>;
}

export const ProposalErrors = ({ form }: FormProps) => (
  <ValidationMessageBlock
    isInset
    messages={form.errors}
    type={ValidationMessageBlockConstants.MessageType.Warning}
  />
);

/**
 * The ids of an earlier offer stay nested in modifyTradeData and counterTradeData, so the summary
 * gets no transactionId and draws no answers.
 */
export const ProposalTerms = ({ form }: FormProps) => (
  <View style={styles.terms}>
    <ExpiryPicker onChange={form.setExpiry} value={form.expiry} />
    <TradeCenterTradeSummary {...form.proposal} />
  </View>
);

/**
 * A given onPress replaces the form's own send altogether, so it has to call send itself if the
 * press should still lead there.
 */
export const SendButton = ({ form, onPress }: FormProps & { onPress?: () => void }) => (
  <GradientButton
    height={50}
    loading={form.loading}
    onPress={onPress ?? form.send}
    text={form.title.toUpperCase()}
  />
);

const styles = StyleSheet.create({
  terms: { gap: 8, paddingHorizontal: PAGE_MARGIN },
});
