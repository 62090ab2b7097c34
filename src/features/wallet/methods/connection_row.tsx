import { ActivityIndicator, View } from 'react-native';
import type { PackagedPicture } from '@/assets';
import { walletImages } from '@/assets/catalogues/wallet';
import { KEYS, localize } from '@/core/localisation';
import type { Question } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { canPayWithApple } from '@/platform/apple_pay';
import { isFeatureEnabled } from '@/state/preference';
import { Touchable } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { Payment } from '../payment';
import { withdrawToNewBank } from '../withdrawal/withdraw_to_new_bank';
import { MethodRow } from './method_row';
import { type NewMethod, payWith } from './pay_with';

interface Connection {
  title: string;
  subtitle?: string;
  /** In place of a subtitle. */
  badge?: PackagedPicture;
  picture: PackagedPicture;
  /** Its picture has colours of its own. */
  isBrand?: boolean;
  /** Shows only where the platform has switched this on. */
  flag?: string;
  /** Marked as the faster one: its money can be used at once, and withdrawn soonest. */
  isShowRecommended?: boolean;
  notice?: Question;
}

const CARDS = '(VISA, Discover Only. No Prepaid)';

const CONNECTIONS: Record<NewMethod, Connection> = {
  bank: {
    title: 'New Bank Account**',
    badge: walletImages.instant_bank_transfer_dark,
    picture: walletImages.bank_icon,
  },
  card: {
    title: 'New Debit or Credit Card',
    subtitle: CARDS,
    picture: walletImages.credit_card_icon,
  },
  applepay: {
    title: 'Apple Pay',
    subtitle: CARDS,
    picture: walletImages.apple_pay,
    isBrand: true,
    flag: 'apple_pay',
    isShowRecommended: true,
  },
  paypal: {
    title: 'PayPal',
    subtitle: '(Banks Only. No Credit Cards)',
    picture: walletImages.paypal_icon,
    isBrand: true,
    flag: 'enable_paypal',
    notice: {
      title: 'PayPal Notice',
      message: 'Only bank accounts are supported. \nCredit cards are not.',
      confirm: 'OK',
    },
  },
  venmo: {
    title: 'Venmo',
    picture: walletImages.venmo_icon,
    isBrand: true,
    flag: 'enable_venmo',
  },
};

/** Only some phones can pay with Apple Pay; all else works everywhere. */
function useIsOffered(kind: NewMethod): boolean {
  const { flag } = CONNECTIONS[kind];
  const isOn = useAppSelector((state) => !flag || isFeatureEnabled(flag, true, state));
  return isOn && (kind !== 'applepay' || canPayWithApple());
}

export interface ConnectionRowProps {
  kind: NewMethod;
  payment: Payment;
  /** Pays out in place of in, which only a bank can. */
  isWithdrawal?: boolean;
  /** Called first, at every press that begins a deposit. */
  onPress?: () => void;
  onError?: (text: string) => void;
}

/** A way to pay that isn't saved yet. A press begins the payment, and the account is saved with it. */
export function ConnectionRow({
  kind,
  payment,
  isWithdrawal,
  onPress,
  onError,
}: ConnectionRowProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { loading, send } = useSending();
  const isOffered = useIsOffered(kind);
  if (!isOffered || (isWithdrawal && kind !== 'bank')) return null;

  const { title, subtitle, badge, picture, isBrand, isShowRecommended, notice } = CONNECTIONS[kind];
  const begin = () => {
    if (isWithdrawal) {
      return dispatch(
        withdrawToNewBank({ amount: payment.amount, isWanted: navigation.isFocused }),
      );
    }
    onPress?.();
    return dispatch(payWith({ source: kind, payment, theme: theme.name, page: navigation }));
  };

  return (
    <Touchable
      aria-busy={loading}
      onPress={() => send({ ask: notice, request: begin, onErrors: ([text]) => onError?.(text) })}
      style={styles.row}
      underlayColor={theme.gray600}
    >
      <MethodRow
        isWide={isBrand}
        mark={
          isShowRecommended && (
            <View style={styles.faster}>
              <Icon color={theme.yellow} name="flash" size={12} />
              <AppText color={theme.yellow} style={Fonts.Styles.Body3Bold}>
                Faster*
              </AppText>
            </View>
          )
        }
        picture={picture}
        subtitle={badge ? <Picture source={badge} style={styles.badge} /> : subtitle}
        tint={isBrand ? undefined : theme.secondaryText}
        title={title}
      >
        <View style={styles.end}>
          {loading ? (
            <ActivityIndicator
              accessibilityLabel={localize(KEYS.feedback.loading)}
              color={theme.mint}
            />
          ) : (
            <Icon color={theme.mint} name="add" size={24} />
          )}
        </View>
      </MethodRow>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: theme.gray600 },
  faster: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  badge: { width: 45, height: 12 },
  end: { width: 24, alignItems: 'center' },
}));
