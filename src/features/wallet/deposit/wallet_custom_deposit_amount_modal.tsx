import { formatBalance } from '@/rules/wallet';
import { useWalletBalance } from '@/state/wallet';
import { AmountSheet } from '../amount_sheet';

interface WalletCustomDepositAmountModalProps {
  onUpdateCustomAmount: (amount: number) => void;
  onClose: () => void;
}

/** In dollars. */
const [LEAST, MOST] = [10, 1000];

function check(text: string): string | undefined {
  if (!/^[1-9]\d*$/.test(text)) return 'Invalid Entry';
  if (Number(text) > MOST) return `Maximum amount: $${MOST}`;
  return Number(text) < LEAST ? '' : undefined;
}

/** Takes an amount that isn't among those on offer. */
export function WalletCustomDepositAmountModal({
  onUpdateCustomAmount,
  onClose,
}: WalletCustomDepositAmountModalProps) {
  const balance = formatBalance(useWalletBalance());
  return (
    <AmountSheet
      check={check}
      note={`Deposit amount: $${LEAST} - $${MOST}`}
      onClose={onClose}
      onSave={onUpdateCustomAmount}
      subtitle={`Current balance: ${balance}`}
      title="Enter custom amount"
    />
  );
}
