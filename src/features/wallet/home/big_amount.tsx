import { View } from 'react-native';
import { formatMoney } from '@/rules/wallet';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface BigAmountProps {
  /** In dollars. */
  amount: number;
  size: number;
  decimals?: 'always' | 'ifAny';
  isSigned?: boolean;
}

/** The one number that a page is about. */
export function BigAmount({ amount, size, decimals = 'always', isSigned }: BigAmountProps) {
  const styles = themed.useThemedStyles();
  const look = [styles.digits, { fontSize: size }];
  const sign = amount < 0 ? '-' : isSigned ? '+' : '';
  const digits = formatMoney(Math.abs(amount), { decimals, symbol: '' });
  return (
    <View accessible aria-label={`${sign}$${digits}`} role="img" style={styles.row}>
      <AppText style={[styles.sign, { fontSize: size }]}>
        {sign}
        <AppText inheritStyles style={styles.symbol}>
          $
        </AppText>
      </AppText>
      <AutoShrinkText key={digits} style={look} text={digits} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, maxWidth: '100%' },
  digits: {
    fontFamily: Fonts.INTER_BOLD,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
    flexShrink: 1,
  },
  sign: { fontFamily: Fonts.INTER_BOLD, color: theme.primaryText },
  symbol: { color: theme.mint },
}));
