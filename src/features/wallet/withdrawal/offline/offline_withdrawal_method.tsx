/*
 * Gives the ACH and check forms their common page: the amount, the account holder, the fields
 * passed in, and the button that sends the request. The user's residence is looked up when the
 * page opens and again on sending, because the request carries it. Sending goes through
 * withdrawOnce, which gets a digest of the details in place of the details themselves. Afterwards
 * the user lands on the success screen, or the form closes if he has moved on.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import type { Failure } from '@/core/api';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation, useClosing } from '@/navigation';
import { randomBytes, sha256 } from '@/platform/cryptography';
import { formatMoney } from '@/rules/wallet';
import {
  myUserProfile,
  type OfflineWithdrawalForm,
  offlineWithdraw,
  withdrawOnce,
} from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { useFormSending } from '@/ui/hooks';
import { PageFoot } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { WalletCurrenciesLoader } from '../../balance/wallet_currencies_loader';

/**
 * What the first screen hands to either form as navigation parameters, and what the forms spread
 * on into OfflineWithdrawalMethod.
 */
export interface OfflineWithdrawal {
  /** In dollars. */
  amount: number;
  /**
   * The value of the chosen reason, such as 'bank_unavailable', not the text shown for it.
   */
  reason: string;
}

/**
 * The form that renders this page owns the typed texts. It passes them drawn, as `fields`, and
 * plain, as `fieldInputValues`; both must come from the same state, or the request would differ
 * from what is on screen.
 */
interface OfflineWithdrawalMethodProps extends OfflineWithdrawal {
  titleText: string;
  subtitleText: string;
  fields: ReactNode;
  fieldInputValues: OfflineWithdrawalForm;
  /** Something is still missing. */
  disableConfirmButton: boolean;
}

/** An account's number is so short that its bare digest, which is kept on the device, would tell it. */
const SALT = [...randomBytes(16)];

/** Where the user lives by his verified profile, which is loaded when it is missing. */
const findResidence =
  (): Operation<Promise<{ countryCode: string; region: string; errors?: undefined } | Failure>> =>
  async (dispatch, getState) => {
    // The region alone decides whether the profile gets loaded; with one in the store, no request
    // is made.
    const isKnown = !!getState().wallet.userProfile.region;
    const { errors = [] } = isKnown ? {} : await dispatch(myUserProfile());
    // Read from the store again, since the loaded profile arrives there and one taken before the
    // wait would still lack its region. Without both country and region the result is a failure,
    // with whatever errors the loading gave.
    const { country_code: countryCode, region } = getState().wallet.userProfile;
    return countryCode && region ? { countryCode, region } : { errors };
  };

/** Whose money it is, as far as it may be shown: "A. Marlow, phone: (***) ***-4567". */
function useAccountHolder(): string {
  // A part that is missing drops out together with its comma: without a phone only "A. Marlow" is
  // left, and with neither part the result is ''.
  const phone = useAppSelector(({ auth }) => auth.user?.phone);
  const profile = useAppSelector(({ wallet }) => wallet.userProfile);
  const { first_name: firstName, last_name: lastName } = profile;
  return [
    firstName && lastName && `${firstName[0]}. ${lastName}`,
    phone && `phone: (***) ***-${phone.slice(-4)}`,
  ]
    .filter(Boolean)
    .join(', ');
}

/** Where the money should go, and the request for it. What is typed stays out of recordings. */
export function OfflineWithdrawalMethod({
  amount,
  reason,
  titleText,
  subtitleText,
  fields,
  fieldInputValues,
  disableConfirmButton,
}: OfflineWithdrawalMethodProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useClosing();
  const holder = useAccountHolder();
  const { loading, errors, send } = useFormSending();
  // Looks the residence up early, so that confirming seldom has to wait for it, and the holder's
  // name can appear too. A failure here is not shown; the lookup on sending runs again and reports
  // it.
  useEffect(() => {
    dispatch(findResidence());
  }, [dispatch]);

  // The plan is fixed at the press, from the values of that render. Only the residence is added
  // later, once it is known.
  const submit = () => {
    const plan = { inputData: fieldInputValues, currencyAmount: amount, reason };
    return send({
      // Equal details give an equal digest as long as SALT lives, that is until the app's code is
      // loaded anew. JSON.stringify follows the order of keys, so the forms must keep building
      // their values in one order, as they do now.
      async request() {
        // Names the account without keeping it. Pages that came over plain http have no digests.
        const digest = sha256(JSON.stringify([SALT, fieldInputValues]));
        // When the digest fails, the bare type, 'ach' or 'check', names the method instead. That
        // name is the same for whichever account or address was typed.
        const method = await digest.then(String, () => fieldInputValues.withdrawalType);
        return dispatch(
          withdrawOnce({
            amount,
            method,
            // Comes before `make`, which needs the country code and region found here to complete
            // the plan.
            prepare: () => dispatch(findResidence()),
            make: (residence) => dispatch(offlineWithdraw({ ...plan, ...residence })),
          }),
        );
      },
      // Beneath another page it would wait to be sent again.
      onSuccess: (_, isHere) =>
        isHere ? navigation.navigate('OfflineWithdrawalSuccessScreen') : close(),
      news: `Your request for ${formatMoney(amount)} has been sent`,
    });
  };

  // The test id sits on the outermost view, so whatever a form passes in as `fields` falls beneath
  // it.
  return (
    <View style={styles.screen} testID="lr-hide">
      <CollapsingTitleScreen
        footer={
          <PageFoot>
            {errors.length > 0 && (
              <AppText accessibilityRole="alert" style={styles.error}>
                {errors[0]}
              </AppText>
            )}
            <GradientButton
              disable={disableConfirmButton}
              loading={loading}
              onPress={submit}
              text="CONFIRM WITHDRAWAL"
            />
          </PageFoot>
        }
        subtitle={subtitleText}
        title={titleText}
      >
        <WalletCurrenciesLoader />
        <View style={styles.content}>
          <View style={styles.summary}>
            <AppText style={styles.label}>AMOUNT TO WITHDRAW</AppText>
            <AppText style={styles.amount}>{formatMoney(amount, { decimals: 'always' })}</AppText>
          </View>
          <AppText style={styles.holder}>{`Account is associated with\n${holder}`}</AppText>
          <View style={styles.fields}>{fields}</View>
        </View>
      </CollapsingTitleScreen>
    </View>
  );
}

/**
 * The holder's text has two lines of 20, and its minimum height of 40 keeps room for both, so the
 * fields below don't jump when the name arrives.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16 },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  label: { ...Fonts.Styles.Menu, flexShrink: 1, color: theme.secondaryText },
  amount: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  holder: { ...Fonts.Styles.Body2, minHeight: 40, lineHeight: 20, color: theme.secondaryText },
  fields: { gap: 20, marginTop: 8 },
  error: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.red },
}));
