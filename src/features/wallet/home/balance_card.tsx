import { View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { formatMoney } from '@/rules/wallet';
import type { WalletBalances } from '@/state/wallet';
import { Touchable } from '@/ui/buttons';
import { DashedRule } from '@/ui/decoration';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { UnclearedTransactionItem } from '../transactions/uncleared_transaction_item';

interface Piece {
  title: string;
  balance: keyof WalletBalances;
  info: 'wallet_withdrawable_balance' | 'wallet_playthrough_credit' | 'wallet_uncleared_funds';
}

const PIECES: Piece[] = [
  { title: 'Withdrawable', balance: 'withdrawable', info: 'wallet_withdrawable_balance' },
  { title: 'Play-through credit', balance: 'non_withdrawable', info: 'wallet_playthrough_credit' },
  { title: 'Uncleared', balance: 'uncleared', info: 'wallet_uncleared_funds' },
];

const SHOWN_UNCLEARED = 3;

/** What the total consists of. */
export function BalanceCard() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.card}>
      {PIECES.map((piece) => (
        <PieceRow key={piece.title} {...piece} />
      ))}
      <UnclearedDeposits />
    </View>
  );
}

function PieceRow({ title, balance, info }: Piece) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const amount = useAppSelector(({ wallet }) => Math.max(wallet[balance].USD ?? 0, 0));
  return (
    <Touchable
      onPress={() => openGlobalModal({ modal: 'info', modalParams: { type: info } })}
      style={styles.piece}
    >
      <AppText style={[styles.name, balance === 'withdrawable' && styles.first]}>{title}</AppText>
      <Icon color={theme.secondaryText} name="information-circle-outline" size={16} />
      <DashedRule color={theme.gray500} style={styles.leader} />
      <AppText style={styles.amount}>{formatMoney(amount, { decimals: 'always' })}</AppText>
    </Touchable>
  );
}

function UnclearedDeposits() {
  const styles = themed.useThemedStyles();
  const { navigate } = useAppNavigation();
  const ids = useAppSelector(({ wallet }) => wallet.unclearedTransactionIds);
  const others = ids.length - SHOWN_UNCLEARED;
  if (ids.length === 0) return null;
  return (
    <View style={styles.deposits}>
      {ids.slice(0, SHOWN_UNCLEARED).map((id, index) => (
        <View key={id} style={index > 0 && styles.ruled}>
          <UnclearedTransactionItem transactionId={id} />
        </View>
      ))}
      {others > 0 && (
        <View style={[styles.others, styles.ruled]}>
          <AppText style={styles.othersText}>
            <AppText inheritStyles style={styles.othersCount}>
              {`+${counted(others, 'other transaction')}`}
            </AppText>
            {' to be cleared'}
          </AppText>
          <Touchable hitSlop={12} onPress={() => navigate('WalletUnclearedTransactionsScreen')}>
            <AppText style={styles.link}>See All</AppText>
          </Touchable>
        </View>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    padding: 12,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  piece: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 4,
  },
  name: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  first: { color: theme.primaryText },
  leader: { flex: 1, marginHorizontal: 6 },
  amount: { ...Fonts.Styles.Body2Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
  deposits: {
    marginTop: 4,
    marginBottom: 4,
    borderRadius: 12,
    backgroundColor: theme.backgroundDark,
  },
  ruled: { borderTopWidth: 1, borderTopColor: theme.gray600 },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
  },
  othersText: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.secondaryText },
  othersCount: { fontFamily: Fonts.INTER_SEMIBOLD, color: theme.primaryText },
  link: { ...Fonts.Styles.Body3Bold, color: theme.mint },
}));
