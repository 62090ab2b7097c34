/*
 * Explains the hold deposit and, on CONTINUE, prepares it and opens the deposit page in its own
 * place. The steps build on each other: preparePayment gives the location and client IP that
 * getDepositUrl needs, and that gives the address to open. The withdrawal itself is not requested
 * here; its amount is only carried along, next to the payment methods saved so far. A failing step
 * ends the chain, and its error appears above the text.
 */
import { View } from 'react-native';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getDepositReturnUrl } from '@/rules/wallet';
import { getDepositUrl } from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { READING_COLUMN, useFormSending, useOccupation } from '@/ui/hooks';
import { PageFoot } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { preparePayment } from '../road/prepare_payment';

/** In dollars. */
const HOLD = 1;

/** Before money goes to a new bank account, a small deposit from it shows that it is the user's own. */
export function WalletBankWithdrawalAuthorizationScreen({ amount }: { amount: number }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // The store itself is needed because `request` reads it after its waits. A selector would give
  // the payment methods as they were when the button was pressed.
  const store = useAppStore();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const { loading, errors, send } = useFormSending();
  useOccupation(true);

  // Returns its errors for useFormSending to show; an object without errors means that nothing
  // went wrong.
  const request = async () => {
    const { location, clientIp, error } = await dispatch(preparePayment('withdrawal', HOLD));
    // Without a location no deposit is asked for. 'Error' stands in when the preparation gives no
    // text of its own, so the user still sees that it failed.
    if (!location) return { errors: [error ?? 'Error'] };
    const returnUrl = getDepositReturnUrl(HOLD);
    const plan = { currencyAmount: HOLD, clientIp, returnUrl, location };
    // The currency amount and the return address are both made from HOLD, so that they agree on
    // the sum.
    const { deposit, errors: refusal } = await dispatch(getDepositUrl(plan));
    if (!deposit) return { errors: refusal };
    // The user may have left during the two requests. The deposit page then stays closed, and that
    // is no error.
    if (!navigation.isFocused()) return {};
    // Replaces this screen rather than covering it, so going back from the deposit page doesn't
    // return here. `amount` is the hold of 1 and `withdrawAmount` the sum the user wants: for a
    // withdrawal of 25 they are 1 and 25. The saved methods are noted before the deposit page
    // opens, so that one added there can be told from the older ones.
    navigation.replace('WalletDepositIframeScreen', {
      depositUrl: deposit.url,
      amount: HOLD,
      isAuthorization: true,
      withdrawAmount: amount,
      savedBefore: store.getState().wallet.paymentMethods,
    });
  };

  // The "$1" in the text is written out and doesn't follow HOLD; the two have to be changed
  // together.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={theme.backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title=""
      />
      <View style={[styles.content, isSmallScreen && styles.small]}>
        <AppText role="heading" style={styles.title}>
          Bank Authorization
        </AppText>
        {errors.length > 0 && (
          <AppText accessibilityRole="alert" style={styles.error}>
            {errors[0]}
          </AppText>
        )}
        <AppText style={styles.text}>
          In order to process your withdrawal, we will need to validate your banking information by
          placing a{' '}
          <AppText inheritStyles style={styles.hold}>
            $1
          </AppText>{' '}
          hold deposit on your acount.{'\n\n'}
          The hold deposit will be returned to you once the withdrawal has been completed.
        </AppText>
      </View>
      <PageFoot>
        <GradientButton loading={loading} onPress={() => send({ request })} text="CONTINUE" />
      </PageFoot>
    </View>
  );
}

/**
 * `small` comes after `content` in the style array, so on small screens its gap of 16 and top
 * padding of 8 win over 24 and 24.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  content: { ...READING_COLUMN, flex: 1, gap: 24, paddingHorizontal: 16, paddingTop: 24 },
  small: { gap: 16, paddingTop: 8 },
  title: { ...Fonts.Styles.H2, color: theme.primaryText },
  error: { ...Fonts.Styles.Body2, color: theme.red },
  text: { ...Fonts.Styles.Body1, lineHeight: 24, color: theme.secondaryText },
  hold: { fontFamily: Fonts.POPPINS_EXTRABOLD, color: theme.primaryText },
}));
