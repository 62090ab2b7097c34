/*
 * Draws the inputs for a bank account and leaves the page, the button and the sending to
 * OfflineWithdrawalMethod. What is typed lives in useTextFields and goes down twice: inside the
 * drawn inputs, and as plain values for the request. The amount and the reason come in as props
 * and pass through unchanged.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { LabeledTextInput } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { type OfflineWithdrawal, OfflineWithdrawalMethod } from './offline_withdrawal_method';
import { useTextFields } from './use_text_fields';

/**
 * Its keys define the form: all four must be filled before the button works, and all four are
 * sent. A key added here is required at once, even while no input is drawn for it.
 */
const EMPTY = { nameOfBank: '', nameOnAccount: '', routingNumber: '', accountNumber: '' };

/** Asks for the bank account that staff transfer the money to. */
export function OfflineWithdrawalAchScreen(withdrawal: OfflineWithdrawal) {
  const { mint, backgroundDark } = useAppTheme();
  const styles = themed.useThemedStyles();
  const userEmail = useAppSelector(({ auth }) => auth.user?.email ?? '');
  const { values: account, field } = useTextFields(EMPTY);

  // Shared by both number inputs, so its one explanation covers both numbers. It is spread after
  // field(...), so a prop named in both would take its value from here.
  const numberField = {
    keyboardType: 'number-pad' as const,
    tooltipBackgroundColor: mint,
    tooltipBorderColor: backgroundDark,
    tooltipBorderWidth: 1,
    tooltipContent: (
      <View style={styles.tip}>
        <AppText style={styles.tipTitle}>Where Can I Find These?</AppText>
        <AppText style={styles.tipText}>
          You can find the routing number at the bottom of your checks. The Routing Number is the
          left-most 9-digit number, followed by your account number, and then by the number of the
          check.
        </AppText>
      </View>
    ),
    tooltipHeight: 152,
    tooltipWidth: 288,
  };

  // A text of blanks counts as missing: ' ' trims to '', which is falsy, and the button stays off.
  // Trimming serves this test alone; the values go on as they were typed.
  return (
    <OfflineWithdrawalMethod
      {...withdrawal}
      disableConfirmButton={!Object.values(account).every((text) => text.trim())}
      fieldInputValues={{ withdrawalType: 'ach', userEmail, ...account }}
      fields={
        <>
          <LabeledTextInput {...field('nameOfBank', 'name of bank')} />
          <LabeledTextInput {...field('nameOnAccount', 'name on account')} autoComplete="name" />
          <View style={styles.pair}>
            <View style={styles.half}>
              <LabeledTextInput
                {...field('routingNumber', 'routing number')}
                {...numberField}
                placeholder="123456789"
              />
            </View>
            <View style={styles.half}>
              <LabeledTextInput {...field('accountNumber', 'account number')} {...numberField} />
            </View>
          </View>
        </>
      }
      subtitleText="Takes up to 5-10 business days"
      titleText="Withdraw via ACH"
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  pair: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  half: { flex: 1 },
  tip: { gap: 8, padding: 14 },
  tipTitle: { ...Fonts.Styles.Body2Bold, color: theme.backgroundDark },
  tipText: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.backgroundDark },
}));
