/*
 * Takes an amount and a payment method and sends the withdrawal, adding a hold deposit made
 * earlier if there was one. The typed text is the only source of the amount; the total, the
 * maximum and the rows above the button are derived from it and the balance at each render. The
 * list of methods reports the chosen one, and without it nothing can be sent. Success leads to the
 * receipt, while errors show at the amount field until the next accepted edit. Transfers handled
 * by staff branch off to their own screen.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation, useClosing } from '@/navigation';
import { formatMoney, toCents } from '@/rules/wallet';
import { isFeatureEnabled } from '@/state/preference';
import { type PaymentMethod, useWithdrawableBalance } from '@/state/wallet';
import { GradientButton, Touchable } from '@/ui/buttons';
import { READING_COLUMN, useFormSending, useOccupation } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { PrefixedTextInput } from '@/ui/inputs';
import { AboveKeyboard, PageFoot } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getNow } from '@/utils/dates';
import { WalletBalanceText } from '../balance/wallet_balance_text';
import { WalletCurrenciesLoader } from '../balance/wallet_currencies_loader';
import { MethodRow } from '../methods/method_row';
import { PaymentMethodsList } from '../methods/payment_methods_list';
import { describeWithdrawal, toAmountText } from './check_withdrawal';
import { withdraw } from './withdraw';

/**
 * All of it is optional: opened without parameters, the screen starts with an empty field, no hold
 * deposit and USD.
 */
interface WithdrawalParams {
  /** Stands in the field at first, in dollars. */
  withdrawAmount?: number;
  /** The deposit that has just shown that a bank account is the user's own. It goes back with the rest. */
  authorizationAmount?: number;
  /** The methods that were saved before that. */
  savedBefore?: readonly PaymentMethod[];
  /** The currency. */
  type?: string;
}

/**
 * Plain hours, not business days: a withdrawal looked at on a Friday shows Sunday's date.
 */
const PROCESSING_HOURS = 48;

/**
 * In characters, the point included: "999999.99" just fits.
 */
const LONGEST_AMOUNT = 9;
/**
 * Up to this many characters keep the large digits: "123.45" has six and stays at 48, "1234.56"
 * has seven and drops to 32.
 */
const ROOMY_LENGTH = 6;

/** Where money is taken out of the wallet. */
export function WalletWithdrawalScreen({
  withdrawAmount,
  authorizationAmount = 0,
  savedBefore,
  type = 'USD',
}: WithdrawalParams) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useClosing();
  // Used for the first render only; a parameter that changes later doesn't overwrite what the user
  // has typed. A missing amount or 0 leaves the field empty, so that the placeholder shows.
  const [text, setText] = useState(withdrawAmount ? String(withdrawAmount) : '');
  // Undefined until the list below reports a choice, which keeps the button off.
  const [method, setMethod] = useState<PaymentMethod>();
  const { loading, errors, setErrors, send } = useFormSending();
  // Set by the loader at the foot of the page when it ends. While true, the balance is labelled as
  // last checked and no maximum is offered.
  const [isOutdated, setIsOutdated] = useState(false);
  useOccupation(true);
  // A balance not known yet counts as 0. That makes `most` zero or less, so no maximum is offered
  // before there is a real one.
  const balance = useWithdrawableBalance(type) ?? 0;
  const paysToCards = useAppSelector((state) => isFeatureEnabled('cc_withdrawal', true, state));
  const hasTriedNewBank = useAppSelector(({ wallet }) => wallet.hasPressedInstantBankTransfer);
  // What the user typed, in dollars, without the hold deposit.
  const amount = toCents(text) / 100;
  // What actually leaves the wallet. With a balance of 40 and a hold deposit of 1, an amount of 25
  // makes a total of 26; `most` is then 39, which with the deposit comes to exactly 40. Each sum
  // is rounded to cents, as adding dollar fractions can leave tails such as 0.30000000000000004.
  const total = toCents(amount + authorizationAmount) / 100;
  // The deposit goes back out of the same balance.
  const most = toCents(balance - authorizationAmount) / 100;

  // A longer one would reach under "MAX".
  const digits = [styles.digits, text.length > ROOMY_LENGTH && styles.smallDigits];

  // Refused text, such as "1.234", leaves field and errors as they are. An accepted edit clears
  // the errors, since they were about the former amount.
  const edit = (typed: string) => {
    const next = toAmountText(typed);
    if (next === undefined) return;
    setText(next);
    setErrors([]);
  };
  // Takes the method as an argument because the state may still be undefined; the button passes it
  // on only once it is there.
  const submit = (paymentMethod: PaymentMethod) =>
    send({
      // The total is sent, not the typed amount, and the receipt and the news name the same total.
      // Otherwise the hold deposit would stay behind in the wallet.
      request: () => dispatch(withdraw(total, paymentMethod)),
      // Beneath another page it would wait to be sent again.
      onSuccess: (_, isHere) =>
        isHere
          ? navigation.navigate('WalletWithdrawalReceiptScreen', { amount: total, paymentMethod })
          : close(),
      news: describeWithdrawal(total),
    });

  // Rows above the button, from top to bottom. The label also serves as the key of its row, so no
  // two may be alike.
  const sums: [label: string, value: string][] = [
    ['Fee', 'None'],
    ['Processed by', getNow().add(PROCESSING_HOURS, 'hour').format('MM/DD/YY')],
  ];
  // Put in front of the fee, these two rows explain why the button names more than was typed: 25
  // and a hold of 1 give "WITHDRAW" with 26. Without a deposit the sums are equal, and the rows
  // are left out.
  if (authorizationAmount) {
    sums.unshift(
      ['Amount', formatMoney(amount)],
      ['Hold deposit, returned', formatMoney(authorizationAmount)],
    );
  }

  // The maximum loses its cents when they are zero: 39 is offered as "39", 39.5 as "39.50". The
  // button waits only for a method and an amount other than 0; it doesn't compare the amount with
  // the balance, and a refusal comes back from `withdraw` as an error. The list of methods is
  // given the typed amount, whereas the button names the total. The link to help appears when a
  // new bank was tried and no method is chosen.
  return (
    <AboveKeyboard style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={theme.backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={
          <DefaultHeader.Button
            label="Help with withdrawals"
            onPress={() => navigation.navigate('WalletWithdrawalFaqScreen')}
          >
            <Icon name="help-circle-outline" size={24} />
          </DefaultHeader.Button>
        }
        title="Withdraw"
      />
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        style={styles.page}
      >
        <View style={styles.amount}>
          <PrefixedTextInput
            accessibilityLabel="Amount"
            backgroundColor={theme.backgroundCard}
            error={errors[0]}
            height={72}
            inputPrefix="$"
            inputPrefixStyle={[digits, { color: theme.mint }]}
            keyboardAppearance="dark"
            keyboardType="decimal-pad"
            maxLength={LONGEST_AMOUNT}
            maxTextColor={theme.mint}
            maxValue={most > 0 && !isOutdated ? most.toFixed(2).replace(/\.00$/, '') : undefined}
            onChangeText={edit}
            placeholder="0"
            returnKeyType="done"
            style={digits}
            type="dark"
            value={text}
          />
          {errors.length === 0 && (
            <View style={styles.balance}>
              <WalletBalanceText
                showWithdrawable
                symbolColor={theme.primaryText}
                symbolStyle={styles.balanceText}
                textStyle={styles.balanceText}
                type={type}
              />
              <AppText style={styles.quiet}>
                {isOutdated ? 'withdrawable when last checked' : 'withdrawable'}
              </AppText>
            </View>
          )}
        </View>
        <SectionHeaderRow containerStyle={styles.sectionTitle} title="Send to" />
        <PaymentMethodsList
          displayEmptyMethods
          hideFooter
          isHideCc={!paysToCards}
          isIncludeNewBankTransfer
          isWithdrawal
          onError={(error) => setErrors([error])}
          onSelect={setMethod}
          payment={{ amount }}
          savedBefore={savedBefore}
          selectionEnabled
        >
          <Touchable
            onPress={() => navigation.navigate('OfflineWithdrawalIndexScreen')}
            style={styles.offline}
            underlayColor={theme.gray600}
          >
            <MethodRow
              picture={walletImages.mail_icon}
              tint={theme.secondaryText}
              title="ACH transfer or paper check"
            >
              <Icon color={theme.secondaryText} name="chevron-forward" size={20} />
            </MethodRow>
          </Touchable>
        </PaymentMethodsList>
        {hasTriedNewBank && !method && (
          <Touchable
            onPress={() => navigation.navigate('WalletWithdrawalFaqScreen')}
            style={styles.help}
          >
            <AppText color={theme.mint} style={Fonts.Styles.Body2Bold}>
              Couldn’t connect your bank?
            </AppText>
          </Touchable>
        )}
      </ScrollView>
      <PageFoot>
        <View style={styles.sums}>
          {sums.map(([label, value]) => (
            <View key={label} style={styles.sum}>
              <AppText style={styles.quiet}>{label}</AppText>
              <AppText style={styles.value}>{value}</AppText>
            </View>
          ))}
        </View>
        <GradientButton
          disable={!method || amount === 0}
          loading={loading}
          onPress={() => method && submit(method)}
          text={amount > 0 ? `WITHDRAW ${formatMoney(total)}` : 'WITHDRAW'}
        />
      </PageFoot>
      <WalletCurrenciesLoader onEnd={setIsOutdated} />
    </AboveKeyboard>
  );
}

/**
 * Of the 100 points kept for the amount, the field takes 72 and the margin above the balance 8,
 * which leaves 20 for that line; a change to one of them affects the others. `smallDigits`
 * overrides only the size, so it has to come after `digits` in the array.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  page: { flex: 1 },
  content: { ...READING_COLUMN, paddingHorizontal: 16, paddingBottom: 24 },
  digits: { fontFamily: Fonts.INTER_BOLD, fontSize: 48, fontVariant: ['tabular-nums'] },
  smallDigits: { fontSize: 32 },
  // An error takes the place of the balance, and what follows stays where it is.
  amount: { minHeight: 100 },
  balance: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 8 },
  balanceText: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  quiet: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  sectionTitle: { paddingHorizontal: 0, paddingTop: 24, paddingBottom: 8 },
  offline: { paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: theme.gray600 },
  help: { minHeight: 44, marginTop: 8, alignItems: 'center', justifyContent: 'center' },
  sums: { gap: 10 },
  sum: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { ...Fonts.Styles.Body2Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
}));
