import { View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import type { DepositMatch } from '@/features/contests/promotions/find_deposit_match';
import { DEPOSIT_PRESETS, formatMoney, getPromoCredit } from '@/rules/wallet';
import type { PromoDetail } from '@/state/dfs';
import { type PaymentMethod, useWalletBalance } from '@/state/wallet';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { HorizontalSelectGroup } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { BigAmount } from '../home/big_amount';
import { PaymentMethodsList } from '../methods/payment_methods_list';
import type { Payment } from '../payment';
import { PromoSection } from './promo_section';

interface DepositSelectionPanelProps {
  payment: Payment;
  depositMatch: DepositMatch | null;
  onSelectAmount: (amount: number) => void;
  onSelectPaymentMethod: (method?: PaymentMethod) => void;
  onSelectPromo: (promo: PromoDetail) => void;
  onClearPromo: () => void;
  onError: (text: string) => void;
}

const PRESETS = DEPOSIT_PRESETS.map((value) => ({ value, name: formatMoney(value) }));

/** How much, then with which promotion, then from where. */
export function DepositSelectionPanel({
  payment,
  depositMatch,
  onSelectAmount,
  onSelectPaymentMethod,
  onSelectPromo,
  onClearPromo,
  onError,
}: DepositSelectionPanelProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { amount, promo } = payment;
  const enterAmount = () =>
    openGlobalModal({
      modal: 'wallet_custom_deposit_amount',
      modalParams: { onUpdateCustomAmount: onSelectAmount },
    });

  return (
    <View style={styles.panel}>
      <View style={styles.top}>
        <Touchable
          accessibilityLabel={`${formatMoney(amount)}, enter custom amount`}
          onPress={enterAmount}
          style={styles.amountRow}
        >
          {/* Keeps the amount in the middle. */}
          <View style={styles.pencil} />
          <BigAmount amount={amount} decimals="ifAny" size={48} />
          <View style={styles.pencil}>
            <Icon color={theme.secondaryText} name="pencil" size={20} />
          </View>
        </Touchable>
        <CreditLine amount={amount} promo={promo} />
      </View>
      <HorizontalSelectGroup
        contentContainerStyle={styles.presets}
        itemHeight={48}
        itemMinWidth={0}
        itemStyle={styles.preset}
        items={PRESETS}
        label="Amount"
        onSelected={onSelectAmount}
        selectedValue={amount}
        titleStyle={styles.presetText}
        wrap
      />
      <PromoSection
        depositMatch={depositMatch}
        onClearPromo={onClearPromo}
        onSelectPromo={onSelectPromo}
        promo={promo}
      />
      <View>
        <SectionHeaderRow containerStyle={styles.heading} title="Pay with" />
        <PaymentMethodsList
          displayEmptyMethods
          isIncludeNewBankTransfer
          isIncludeNewCcTransfer
          isIncludeNewServices
          onError={onError}
          onSelect={onSelectPaymentMethod}
          payment={payment}
          selectionEnabled
        />
      </View>
    </View>
  );
}

/** What will be in the wallet with a promotion, or else what is in it. */
function CreditLine({ amount, promo }: Pick<Payment, 'amount' | 'promo'>) {
  const styles = themed.useThemedStyles();
  const balance = useWalletBalance();
  const credit = getPromoCredit(amount, promo);
  if (credit > 0) {
    return (
      <AppText style={[styles.line, styles.credit]}>
        {`+${formatMoney(credit)} match`}
        {balance !== undefined && ` • ${formatMoney(balance + amount + credit)} in your wallet`}
      </AppText>
    );
  }
  return (
    <AppText style={styles.line}>
      {balance !== undefined && (
        <>
          Current balance:{' '}
          <AppText inheritStyles style={styles.balance}>
            {formatMoney(balance, { decimals: 'always' })}
          </AppText>
        </>
      )}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  panel: { gap: 12, padding: 16 },
  top: { alignItems: 'center', gap: 4, marginBottom: 8 },
  amountRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pencil: { width: 44, alignItems: 'center' },
  line: { ...Fonts.Styles.Body2, minHeight: 20, textAlign: 'center', color: theme.secondaryText },
  credit: { ...Fonts.Styles.Body2Bold, color: theme.green },
  balance: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  presets: { gap: 8 },
  preset: { flexGrow: 1, flexBasis: '30%' },
  presetText: { fontSize: 16, letterSpacing: 0, fontVariant: ['tabular-nums'] },
  heading: { paddingHorizontal: 0, marginTop: 8 },
}));
