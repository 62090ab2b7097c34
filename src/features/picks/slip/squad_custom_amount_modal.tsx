/*
 * Sets up an amount sheet for a squad's entry with the rules for that entry. The sheet hands its
 * text to two callbacks: one turns an objection into a message, the other works out the payout for
 * the note. The saved amount goes straight to the caller's callback.
 */
import { useAppSelector } from '@/core/store';
import { AmountSheet } from '@/features/wallet/amount_sheet';
import { calculatePayout } from '@/rules/picks';
import { formatBalance, formatMoney } from '@/rules/wallet';
import { useWalletBalance } from '@/state/wallet';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { findAmountObjection } from './custom_amount';

interface SquadCustomAmountModalProps {
  /** What the entry multiplies its amount by; none while it is not known. */
  parlayOdds?: number;
  /**
   * Goes into the check alone. The payout in the note is worked out from the odds and the text,
   * without this limit.
   */
  maxPayout?: number;
  isPick8Bundle?: boolean;
  onUpdateCustomAmount: (amount: number) => void;
  onClose?: () => void;
}

const bold = { fontFamily: Fonts.INTER_BOLD };

/** Asks for an amount that is not among the usual ones, and says what it would win. */
export function SquadCustomAmountModal({
  parlayOdds,
  maxPayout,
  isPick8Bundle,
  onUpdateCustomAmount,
  onClose,
}: SquadCustomAmountModalProps) {
  const balance = useWalletBalance();
  // Undefined while there is no user or no metadata; the check is then handed no tier.
  const tier = useAppSelector(({ auth }) => auth.user?.metadata?.betting_tier);
  // Built anew on each render, so the check works with the present odds and tier.
  const rules = { tier, odds: parlayOdds, maxPayout, isPick8Bundle };
  return (
    <AmountSheet
      check={(text) => {
        // An objection comes in two parts, of which the first is set in bold. Without one, the
        // empty result is passed on to the sheet as it is.
        const objection = findAmountObjection(text, rules);
        return (
          objection && (
            <>
              <AppText inheritStyles style={bold}>
                {objection[0]}
              </AppText>
              {objection[1]}
            </>
          )
        );
      }}
      decimals={2}
      note={(text) => (
        <AppText inheritStyles>
          {'potential payout: '}
          <AppText inheritStyles style={bold}>
            {text && parlayOdds ? formatMoney(calculatePayout(parlayOdds, text)) : 'TBD'}
          </AppText>
        </AppText>
      )}
      onClose={onClose}
      onSave={onUpdateCustomAmount}
      subtitle={`Current balance: ${formatBalance(balance)}`}
      title="Enter custom amount"
    />
  );
}
