import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { formatMoney, getCurrencySymbol } from '@/rules/wallet';
import { useWalletBalance, useWithdrawableBalance } from '@/state/wallet';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface WalletBalanceTextProps {
  /** Without a kind of currency it is dollars, and no sign stands before them. */
  type?: string;
  /** In place of the total. */
  showWithdrawable?: boolean;
  hideSymbol?: boolean;
  color?: string;
  symbolColor?: string;
  textStyle?: StyleProp<TextStyle>;
  symbolStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A balance that follows the wallet. */
export function WalletBalanceText({
  type,
  showWithdrawable,
  hideSymbol,
  color,
  symbolColor,
  textStyle,
  symbolStyle,
  style,
}: WalletBalanceTextProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const total = useWalletBalance(type);
  const withdrawable = useWithdrawableBalance(type);
  const amount = showWithdrawable ? withdrawable : total;
  const isKnown = amount !== undefined;
  const sign = isKnown && amount < 0 ? '-' : '';
  const symbol = hideSymbol || !isKnown ? '' : getCurrencySymbol(type);
  return (
    <View style={[styles.row, style]}>
      {!!symbol && (
        <AppText color={symbolColor ?? theme.mint} style={[styles.symbol, symbolStyle]}>
          {`${sign}${symbol}`}
        </AppText>
      )}
      <AppText color={color ?? theme.primaryText} style={[styles.amount, textStyle]}>
        {isKnown
          ? formatMoney(symbol ? Math.abs(amount) : amount, { decimals: 'always', symbol: '' })
          : '-'}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  symbol: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 16 },
  amount: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 14, fontVariant: ['tabular-nums'] },
}));
