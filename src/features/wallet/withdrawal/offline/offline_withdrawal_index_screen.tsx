/*
 * Takes an amount, a method and a reason, and checks the amount before opening the form for the
 * chosen method. No request for money is made here: amount and reason travel on as navigation
 * parameters, and the next screen sends them. The check runs through requireWithdrawable, which
 * may load the balance anew before it refuses. Its errors appear under the amount and go away with
 * the next accepted edit.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { buildSettings } from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { toCents } from '@/rules/wallet';
import { useWithdrawableBalance } from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { useFormSending, useOccupation } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { LabelTooltip, PrefixedTextInput } from '@/ui/inputs';
import { PageFoot } from '@/ui/layout';
import { HorizontalSelectGroup, RadioSelectGroup } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { WalletBalanceText } from '../../balance/wallet_balance_text';
import { WalletCurrenciesLoader } from '../../balance/wallet_currencies_loader';
import { toAmountText } from '../check_withdrawal';
import { requireWithdrawable } from '../require_withdrawable';
import type { OfflineWithdrawal } from './offline_withdrawal_method';

/** In dollars. */
const [LEAST, MOST] = [10, 1000];

/**
 * The values are what goOn branches on, and `as const` keeps them as literals so that Method can
 * be derived from them. A third method would need a branch there too, since everything but 'ach'
 * leads to the check form.
 */
const METHODS = [
  {
    value: 'ach',
    name: 'ACH Transfer',
    description: 'Send money via ACH to my bank account',
    footer: '5-10 Business Days',
  },
  {
    value: 'check',
    name: 'Mail a Check',
    description: 'Send a physical check to my desired address',
    footer: '10-15 Business Days',
  },
] as const;

/**
 * Only the value travels on, as the reason of the request; the name is what the user reads.
 */
const REASONS = [
  { value: 'bank_unavailable', name: 'My bank is not available' },
  { value: 'not_providing_bank_info', name: "I don't want to provide my bank information" },
  { value: 'other', name: 'Other' },
];

/**
 * Works out to 'ach' | 'check'.
 */
type Method = (typeof METHODS)[number]['value'];

/**
 * Names what is wrong with an amount in dollars, or gives undefined. Called without a balance it
 * judges by the limits alone, because no amount exceeds infinity. requireWithdrawable relies on
 * that to tell a fault that a newer balance might lift from one that it can't.
 */
function findFault(amount: number, balance = Number.POSITIVE_INFINITY): string | undefined {
  // Compared in whole cents, so that the tiny errors of dollar fractions can't tip a comparison at
  // the edge.
  const cents = toCents(amount);
  // The balance comes before the limits: 1200 against a balance of 500 is told that it exceeds the
  // balance, not that it is over 1000.
  if (cents > toCents(balance)) return 'This amount exceeds your withdrawable balance';
  // Both ends are allowed: 10 and 1000 pass, 9.99 and 1000.01 don't.
  if (cents < toCents(LEAST) || cents > toCents(MOST)) {
    return `Amount must be between $${LEAST} and $${MOST}`;
  }
}

/** For whoever can't or won't connect a bank: asks staff to pay a part of the balance out. */
export function OfflineWithdrawalIndexScreen() {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  // A balance not known yet counts as 0, which keeps the amount field locked until one is there or
  // the loader reports it as outdated.
  const balance = useWithdrawableBalance() ?? 0;
  const [amountText, setAmountText] = useState('0');
  const [method, setMethod] = useState<Method>();
  const [reason, setReason] = useState('');
  const { loading, errors, setErrors, send } = useFormSending();
  // Set by the loader when it ends. While it is true the held balance is not relied on: the field
  // opens even at 0, and no maximum is offered.
  const [isOutdated, setIsOutdated] = useState(false);
  // Derived from the text at each render, so the two can't drift apart; going through cents leaves
  // two decimals at most.
  const amount = toCents(amountText) / 100;
  useOccupation(true);

  // Text that toAmountText refuses, such as "1.234", changes nothing, and an error on show stays.
  // Leading zeros go only when a digit follows: "05" becomes "5" and "00" becomes "0", while "0.5"
  // keeps its zero.
  const edit = (typed: string) => {
    const next = toAmountText(typed);
    if (next === undefined) return;
    // The zero that stands there at first gives way to what is typed behind it.
    setAmountText(next.replace(/^0+(?=\d)/, ''));
    setErrors([]);
  };
  // Say 50 is asked and the held balance is 20: only the balance stands against it, so it is
  // loaded again, and a new balance of 60 lets the user go on. An amount of 5 breaks the lower
  // limit whatever the balance is, and is refused without loading.
  const goOn = () => {
    const request: OfflineWithdrawal = { amount, reason };
    send({
      request: () => dispatch(requireWithdrawable((most) => findFault(amount, most))),
      onSuccess(_, isHere) {
        // The check may have waited for the server. If the user has left meanwhile, opening the
        // next form would pull him out of wherever he is now.
        if (!isHere) return;
        // The button works only once a method is chosen, so the other branch means 'check'.
        if (method === 'ach') navigate('OfflineWithdrawalAchScreen', request);
        else navigate('OfflineWithdrawalCheckScreen', request);
      },
    });
  };

  // The button asks only for an amount above zero, a method and a reason; the limits are tested
  // when it is pressed. The maximum offered is the smaller of balance and MOST: 1500 gives
  // "1000.00", 250.5 gives "250.50". The range in the subtitle is written out by hand, so it has
  // to change together with LEAST and MOST.
  return (
    <CollapsingTitleScreen
      footer={
        <PageFoot>
          <GradientButton
            disable={!(amount > 0 && method && reason)}
            loading={loading}
            onPress={goOn}
            text={localize(KEYS.common.next).toUpperCase()}
          />
        </PageFoot>
      }
      subtitle="Limited to one open request; $10 - $1000"
      title="Offline Withdrawal"
    >
      <WalletCurrenciesLoader onEnd={setIsOutdated} />
      <View style={styles.content}>
        <View style={styles.balance}>
          <AppText style={styles.label}>WITHDRAWABLE BALANCE</AppText>
          <LabelTooltip
            tooltipBackgroundColor={theme.mint}
            tooltipContent={<BalanceExplanation />}
            tooltipHeight={280}
            tooltipWidth={300}
          />
          <View style={styles.balanceAmount}>
            <WalletBalanceText showWithdrawable type="USD" />
          </View>
        </View>
        <PrefixedTextInput
          backgroundColor={theme.backgroundCard}
          editable={balance > 0 || isOutdated}
          inputPrefix="$"
          keyboardAppearance="dark"
          keyboardType="decimal-pad"
          label="Amount"
          maxLength={9}
          maxValue={balance > 0 && !isOutdated ? Math.min(balance, MOST).toFixed(2) : undefined}
          onChangeText={edit}
          placeholder="0"
          returnKeyType="done"
          type="dark"
          value={amountText}
        />
        {errors.length > 0 && (
          <View accessibilityRole="alert" style={styles.error}>
            <Icon color={theme.red} name="alert-circle" size={16} />
            <AppText color={theme.red} style={styles.errorText}>
              {errors[0]}
            </AppText>
          </View>
        )}
        <SectionHeaderRow containerStyle={styles.sectionTitle} title="Offline Withdrawal Method" />
        <HorizontalSelectGroup
          alignLeft
          contentContainerStyle={styles.methods}
          descriptionStyle={Fonts.Styles.Body3}
          itemBorderRadius={8}
          itemHeight={124}
          itemStyle={styles.method}
          items={METHODS}
          label="Offline Withdrawal Method"
          onSelected={setMethod}
          selectedValue={method}
          wrap
        />
        <SectionHeaderRow
          containerStyle={styles.sectionTitle}
          title="Reason for Offline Withdrawal"
        />
        <RadioSelectGroup
          items={REASONS}
          onSelected={setReason}
          paddingHorizontal={0}
          selectedValue={reason}
        />
      </View>
    </CollapsingTitleScreen>
  );
}

/**
 * Shown inside the tooltip beside the balance. The screen gives that tooltip a set size of 300 by
 * 280, so a longer text has to be tried against it.
 */
function BalanceExplanation() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.explanation}>
      <AppText style={styles.explanationTitle}>
        WHY IS MY WITHDRAWABLE BALANCE DIFFERENT THAN MY TOTAL?
      </AppText>
      <AppText style={styles.explanationText}>
        {`Deposited funds and any related winnings take a week, and occasionally longer, to clear before they may be withdrawn. Contact ${buildSettings.supportEmail} with any questions.`}
      </AppText>
      <AppText style={styles.explanationText}>
        Promotional and bonus cash cannot be withdrawn, and can only be used for contests. All
        rewards from contests are redeemable for real cash.
      </AppText>
    </View>
  );
}

/**
 * Serves the screen and the tooltip's content alike. The automatic left margin pushes the balance
 * to the far end of its row. Each method starts from 130 points and grows, so two with their gap
 * need 272 to stand side by side.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { paddingHorizontal: 16 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 20 },
  balanceAmount: { marginLeft: 'auto' },
  label: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 8,
  },
  errorText: { ...Fonts.Styles.Body3, flexShrink: 1 },
  sectionTitle: { paddingHorizontal: 0, paddingTop: 24, paddingBottom: 8 },
  methods: { gap: 12 },
  method: { flexGrow: 1, flexBasis: 130 },
  explanation: { gap: 10, padding: 16 },
  explanationTitle: { ...Fonts.Styles.Body2Bold, color: theme.backgroundDark },
  explanationText: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.backgroundDark },
}));
