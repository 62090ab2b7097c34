import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { formatMoney } from '@/rules/wallet';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { WalletTransactionItem } from '../transactions/wallet_transaction_item';
import { useLedger } from './use_ledger';

/** All deposits that can't be withdrawn yet. */
export function WalletUnclearedTransactionsScreen() {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const { loading, hasFailed, retry } = useLedger();
  const ids = useAppSelector(({ wallet }) => wallet.unclearedTransactionIds);
  const sum = useAppSelector(({ wallet }) => Math.max(wallet.uncleared.USD ?? 0, 0));
  const explain = () =>
    openGlobalModal({ modal: 'info', modalParams: { type: 'wallet_uncleared_funds' } });

  const list = (
    <FlashList
      contentContainerStyle={styles.list}
      data={ids}
      estimatedItemSize={64}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(id) => id}
      ListEmptyComponent={<EmptyView icon="checkmark-done" title="All deposits have cleared" />}
      ListHeaderComponent={
        <View style={styles.sum}>
          <AppText style={styles.label}>Total Uncleared</AppText>
          <AppText style={styles.amount}>
            <AppText color={theme.mint} inheritStyles>
              $
            </AppText>
            {formatMoney(sum, { decimals: 'always', symbol: '' })}
          </AppText>
        </View>
      }
      renderItem={({ item }) => <WalletTransactionItem showsClearing transactionId={item} />}
      showsVerticalScrollIndicator={false}
    />
  );
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={theme.backgroundDark}
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={
          <DefaultHeader.Button label="About uncleared funds" onPress={explain}>
            <Icon name="information-circle-outline" size={24} />
          </DefaultHeader.Button>
        }
        title="Uncleared Funds"
      />
      {loading ? <LoadingView /> : hasFailed ? <FailedView onRetry={retry} /> : list}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  list: { paddingBottom: 60 },
  sum: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 16,
  },
  label: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  amount: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
}));
