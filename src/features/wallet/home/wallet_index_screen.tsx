import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, RefreshControl, View } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { openCSConversationMessenger } from '@/core/support';
import { DepositMatchPromoBanner } from '@/features/contests/promotions/deposit_match_promo_banner';
import {
  type DepositMatch,
  findDepositMatch,
} from '@/features/contests/promotions/find_deposit_match';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { myCurrenciesAndTransactions, myPaymentMethods, myUserProfile } from '@/state/wallet';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { AppStateHandler } from '@/ui/conditions';
import { EmptyView, FailedView, LoadingView, RetryNotice } from '@/ui/feedback';
import { READING_COLUMN, useLoadWhenMissing, useScrollOffset } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { PageFoot } from '@/ui/layout';
import { CenteredLoader } from '@/ui/loading';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { withinMoment } from '@/utils/within_time';
import { PaymentMethodsList } from '../methods/payment_methods_list';
import { openDeposit } from '../open_deposit';
import { openWithdrawal } from '../open_withdrawal';
import { WalletTransactionItem } from '../transactions/wallet_transaction_item';
import { useTellReturn } from '../use_tell_return';
import { BalanceCard } from './balance_card';
import { BigAmount } from './big_amount';
import { isLedgerMissing } from './use_ledger';
import { reloadWallet, useOlderEntries } from './use_older_entries';

/** How far the page has scrolled when its large title is out of sight. */
const TITLE_GONE = 40;

function useRefresh() {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const [depositMatch, setDepositMatch] = useState<DepositMatch | null>(null);

  const load = async (ledger: ReturnType<typeof myCurrenciesAndTransactions>) => {
    const [outcome] = await Promise.all([
      dispatch(ledger),
      dispatch(myPaymentMethods()),
      dispatch(myUserProfile()),
    ]);
    return outcome;
  };
  // A promotion is in the page from the start, or comes with the next visit: nothing is pushed down.
  const findPromotion = async () =>
    setDepositMatch((await withinMoment(dispatch(findDepositMatch()))) ?? null);
  // Nothing is on show yet, so the newest entries will do.
  const first = useLoadWhenMissing('wallet', async () => {
    const [ledger] = await Promise.all([load(myCurrenciesAndTransactions()), findPromotion()]);
    return ledger;
  });

  const refresh = async (isPulled = false) => {
    if (isPulled) setRefreshing(true);
    const ledger = await load(reloadWallet());
    if (isPulled) showReasonIfFailed(ledger);
    setRefreshing(false);
  };
  return { ...first, refreshing, refresh, depositMatch };
}

/** A live event brings the total alone: what it consists of, and what was paid with, has to be asked for. */
function useFreshPieces(refresh: () => void) {
  const total = useAppSelector(({ wallet }) => wallet.currencies.USD);
  // Only a load of the whole wallet replaces these.
  const pieces = useAppSelector(({ wallet }) => wallet.non_withdrawable);
  const seen = useRef({ total, pieces });
  const ask = useEffectEvent(refresh);
  useEffect(() => {
    const before = seen.current;
    seen.current = { total, pieces };
    const hasMoved = before.total !== undefined && before.total !== total;
    if (hasMoved && before.pieces === pieces) ask();
  }, [total, pieces]);
}

/** What the user has, what it consists of, and what has happened to it. */
export function WalletIndexScreen({ onClose }: { onClose?: () => void }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  useTellReturn(onClose);
  const { loading, refreshing, hasFailed, refresh, retry, depositMatch } = useRefresh();
  useFreshPieces(refresh);
  const older = useOlderEntries();
  const { offset, onScroll } = useScrollOffset('y');
  const ids = useAppSelector(({ wallet }) => wallet.currencyTransactionIds);
  // A balance that couldn't be loaded isn't 0; one that the server leaves out is.
  const isUnknown = useAppSelector(isLedgerMissing) && hasFailed;

  const opacity = offset.interpolate({
    inputRange: [TITLE_GONE - 1, TITLE_GONE],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  const content = () => {
    if (loading || isUnknown) {
      return (
        <>
          <TitleRow />
          {loading ? <LoadingView /> : <FailedView onRetry={retry} />}
        </>
      );
    }
    return (
      <>
        <Animated.FlatList
          contentContainerStyle={styles.list}
          data={ids}
          initialNumToRender={20}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(id) => id}
          ListEmptyComponent={<EmptyView icon="receipt" title="No transactions yet" />}
          ListFooterComponent={<OlderEntries onRetry={older.loadMore} status={older.status} />}
          ListHeaderComponent={<Overview depositMatch={depositMatch} />}
          onEndReached={older.status === 'failed' ? undefined : older.loadMore}
          onScroll={onScroll}
          refreshControl={
            <RefreshControl
              onRefresh={() => refresh(true)}
              refreshing={refreshing}
              tintColor={theme.primaryText}
            />
          }
          renderItem={({ item }) => <WalletTransactionItem transactionId={item} />}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
        />
        <Foot />
      </>
    );
  };

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={theme.backgroundDark}
        centerContent={
          <Animated.View aria-hidden style={[styles.title, { opacity }]}>
            <AppText style={styles.smallTitle}>Wallet</AppText>
          </Animated.View>
        }
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        rightContent={
          <>
            <DefaultHeader.Button
              label="Support"
              onPress={() => openCSConversationMessenger('wallet')}
            >
              <Icon name="help-circle-outline" size={24} />
            </DefaultHeader.Button>
            <DefaultHeader.Button
              label="Settings"
              marginLeft
              onPress={() => navigation.navigate('AccountSettingsScreen')}
            >
              <Icon name="settings-outline" size={24} />
            </DefaultHeader.Button>
          </>
        }
      />
      {content()}
      <AppStateHandler onComingBackFromBackground={() => refresh()} />
    </View>
  );
}

function TitleRow({ total }: { total?: number }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.heading}>
      <AppText role="heading" style={styles.largeTitle}>
        Wallet
      </AppText>
      {total !== undefined && (
        <View style={styles.total}>
          <AppText style={styles.totalLabel}>TOTAL</AppText>
          <BigAmount amount={total} size={36} />
        </View>
      )}
    </View>
  );
}

function Overview({ depositMatch }: { depositMatch: DepositMatch | null }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { navigate } = useAppNavigation();
  const total = useAppSelector(({ wallet }) => wallet.currencies.USD ?? 0);
  const hasMethods = useAppSelector(({ wallet }) => wallet.paymentMethods.length > 0);
  const hasTransactions = useAppSelector(({ wallet }) => wallet.currencyTransactionIds.length > 0);
  const action = { hideRightIcon: true, rightTextStyle: { color: theme.mint } };
  return (
    <>
      <TitleRow total={total} />
      <DepositMatchPromoBanner containerStyle={styles.promotion} found={depositMatch} />
      <View style={styles.section}>
        <BalanceCard />
      </View>
      <SectionHeaderRow
        {...action}
        containerStyle={styles.sectionTitle}
        onPressRight={() => navigate('WalletPaymentMethodsScreen')}
        rightText={hasMethods ? 'MANAGE' : undefined}
        title="Payment methods"
      />
      <View style={!hasMethods && styles.section}>
        <PaymentMethodsList hideFooter horizontal />
      </View>
      <SectionHeaderRow
        {...action}
        containerStyle={styles.sectionTitle}
        onPressRight={() => navigate('WalletStatementsDateSelectionScreen')}
        rightText={hasTransactions ? 'STATEMENTS' : undefined}
        title="Transactions"
      />
    </>
  );
}

interface OlderEntriesProps {
  status: ReturnType<typeof useOlderEntries>['status'];
  onRetry: () => void;
}

function OlderEntries({ status, onRetry }: OlderEntriesProps) {
  const styles = themed.useThemedStyles();
  if (status === 'failed') {
    return <RetryNotice onPress={onRetry} text="Older transactions didn’t load. Try again" />;
  }
  return (
    status === 'loading' && (
      <View style={styles.older}>
        <CenteredLoader />
      </View>
    )
  );
}

function Foot() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const isEmpty = useAppSelector(({ wallet }) => !(wallet.withdrawable.USD > 0));
  return (
    <PageFoot>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <OutlineButton
            disable={isEmpty}
            height={48}
            onPress={() => dispatch(openWithdrawal())}
            text="WITHDRAW"
          />
        </View>
        <View style={styles.button}>
          <GradientButton onPress={() => dispatch(openDeposit())} text="DEPOSIT" />
        </View>
      </View>
    </PageFoot>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  title: { alignItems: 'center' },
  smallTitle: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  list: { ...READING_COLUMN, paddingBottom: 60 },
  older: { height: 48 },
  heading: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  largeTitle: { ...Fonts.Styles.H2, color: theme.primaryText },
  total: { flexShrink: 1, alignItems: 'flex-end' },
  totalLabel: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 12,
    letterSpacing: 0.5,
    color: theme.secondaryText,
  },
  section: { paddingHorizontal: 16 },
  promotion: { marginHorizontal: 12, marginBottom: 16, marginRight: 16 },
  sectionTitle: { marginTop: 14 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
}));
