import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openCSConversationMessenger } from '@/core/support';
import { ProtectedPickBadge } from '@/features/contests/promotions/protected_pick_badge';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { type CurrencyTransaction, getTransactionTitle } from '@/rules/wallet';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { READING_COLUMN } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { toStartCase } from '@/utils/text';
import { describeMethod } from '../methods/method_texts';
import { getTransactionIcon, hasFailed } from '../transactions/wallet_transaction_item';
import { BigAmount } from './big_amount';
import { useLedger } from './use_ledger';

const formatTime = (time: number | string) => dayjs(time).format('MM/DD/YY hh:mma');

function listDetails(transaction: CurrencyTransaction): [label: string, value?: string | false][] {
  const { created, status, display_data, reference_action, reference_id } = transaction;
  const method = display_data?.payment_method;
  const { name, detail } = method?.type
    ? describeMethod({ label: '', name: '', provider: '', ...method, type: method.type })
    : {};
  const clearsAt = display_data?.status_info?.[status ?? '']?.clears_at;
  return [
    ['Date', formatTime(created)],
    ['Status', toStartCase(status ?? '')],
    ['Clears by', clearsAt !== undefined && formatTime(clearsAt)],
    [reference_action === 'withdrawal' ? 'Paid to' : 'Paid with', name],
    ['Account', detail],
    ['Reference', reference_id],
  ];
}

/** All about one entry of the ledger. */
export function WalletTransactionDetailScreen({ transactionId }: { transactionId: string }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const { loading, hasFailed: isOffline, retry } = useLedger();
  const transaction = useAppSelector(
    ({ wallet }): CurrencyTransaction | undefined => wallet.currencyTransactionMap[transactionId],
  );

  const content = () => {
    if (loading) return <LoadingView />;
    if (isOffline) return <FailedView onRetry={retry} />;
    if (!transaction) return <EmptyView icon="receipt" title="Transaction not found" />;
    return (
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.summary}>
          <View style={styles.emblem}>
            <Icon color={theme.gray200} name={getTransactionIcon(transaction)} size={28} />
          </View>
          <BigAmount amount={transaction.currency_amount} decimals="ifAny" isSigned size={48} />
          <AppText role="heading" style={styles.title}>
            {getTransactionTitle(transaction)}
          </AppText>
          {transaction.reference_type === 'protected_pick' && <ProtectedPickBadge />}
        </View>
        <View style={styles.card}>
          {listDetails(transaction).map(
            ([label, value]) =>
              !!value && (
                <View key={label} style={styles.detail}>
                  <AppText style={styles.label}>{label}</AppText>
                  <AppText
                    screenShrink={1}
                    selectable
                    style={[
                      styles.value,
                      label === 'Status' && hasFailed(transaction) && styles.failure,
                    ]}
                  >
                    {value}
                  </AppText>
                </View>
              ),
          )}
        </View>
      </ScrollView>
    );
  };
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={theme.backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={
          <DefaultHeader.Button
            label="Support"
            onPress={() => openCSConversationMessenger('wallet_transaction')}
          >
            <Icon name="help-circle-outline" size={24} />
          </DefaultHeader.Button>
        }
        title="Transaction"
      />
      {content()}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  content: { ...READING_COLUMN, gap: 24, padding: 16 },
  summary: { alignItems: 'center', gap: 8 },
  emblem: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  title: { ...Fonts.Styles.Subhead, textAlign: 'center', color: theme.secondaryText },
  card: { borderRadius: 16, paddingVertical: 4, backgroundColor: theme.backgroundCard },
  detail: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  label: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  value: {
    ...Fonts.Styles.Body2Bold,
    flex: 1,
    minWidth: 0,
    textAlign: 'right',
    color: theme.primaryText,
  },
  failure: { color: theme.salmon },
}));
