import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsTracker, logEvent, logRocketEvent, trackUser } from '@/core/analytics';
import { showReasonIfFailed } from '@/core/message_bus';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';
import { openCSConversationMessenger } from '@/core/support';
import { forgetPromo } from '@/features/contests/promotions/claim_with_deposit';
import { checkDepositMatch } from '@/features/contests/promotions/find_deposit_match';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { DEPOSIT_PRESETS, formatMoney, getDepositIncrementForAmount } from '@/rules/wallet';
import type { PromoDetail } from '@/state/dfs';
import { checkPermission } from '@/state/location';
import {
  getIsWalletPromoCodeValid,
  isPromoRefused,
  myCurrenciesAndTransactions,
  myUserProfile,
  type PaymentMethod,
} from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { LoadingView } from '@/ui/feedback';
import { READING_COLUMN, useFormSending, useLoadWhenMissing, useOccupation } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { PageFoot } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { withinMoment } from '@/utils/within_time';
import { WalletCurrenciesLoader } from '../balance/wallet_currencies_loader';
import { VerifyLocationCard } from '../location/verify_location_card';
import { describeMethod } from '../methods/method_texts';
import { payWith } from '../methods/pay_with';
import type { DepositParams } from '../open_deposit';
import type { Payment } from '../payment';
import { useTellReturn } from '../use_tell_return';
import { DepositSelectionPanel } from './deposit_selection_panel';
import { KycVerificationBanner } from './kyc_verification_banner';
import { UNKNOWN_CODE } from './promo_code_field';

const FIRST_AMOUNT = 100;

/** More than the largest amount on offer can't be deposited at once. */
const getFirstAmount = (minimum?: number): number =>
  minimum
    ? (getDepositIncrementForAmount(minimum) ?? DEPOSIT_PRESETS[DEPOSIT_PRESETS.length - 1])
    : FIRST_AMOUNT;

/** What the caller brings holds before what brought the user in. */
function useFirstPromo(params: DepositParams): Partial<PromoDetail> | undefined {
  const initial = useAppSelector(({ dfs }) => dfs.initialPromoData);
  const promo = {
    type: params.defaultPromoType ?? initial.type,
    promoId: params.defaultPromoCode ?? initial.promoId,
    amount: params.defaultPromoAmount ?? initial.amount,
    hasAffiliateRedeemCode:
      params.defaultPromoHasAffiliateRedeemCode ?? initial.hasAffiliateRedeemCode,
  };
  // One without a type isn't shown, and nobody should take on what he can't see.
  return promo.promoId && promo.type ? promo : undefined;
}

function useDeposit(params: DepositParams) {
  const dispatch = useAppDispatch();
  const { minimumDeposit, directNavigateToScreen, onDepositComplete } = params;
  const [amount, setAmount] = useState(() => getFirstAmount(minimumDeposit));
  const firstPromo = useFirstPromo(params);
  const [promo, setPromo] = useState(firstPromo);
  const dropUsedPromo = useEffectEvent(async () => {
    const { promoId } = firstPromo ?? {};
    const outcome = promoId && (await dispatch(getIsWalletPromoCodeValid(promoId)));
    if (!outcome || !isPromoRefused(outcome)) return;
    dispatch(forgetPromo(promoId));
    setPromo((chosen) => (chosen?.promoId === promoId ? undefined : chosen));
    // What the user has just asked for doesn't vanish without a word.
    if (params.defaultPromoCode) showReasonIfFailed({ errors: [UNKNOWN_CODE], ...outcome });
  });
  // Another deposit may have used it since it was offered.
  useEffect(() => {
    dropUsedPromo();
  }, []);
  const payment: Payment = {
    amount,
    minimumDeposit,
    promo,
    directNavigateToScreen,
    onDepositComplete,
  };
  return { payment, setAmount, setPromo };
}

function noteCode({ promoId, type }: PromoDetail) {
  AnalyticsTracker.trackEnterPromoCode('deposit_screen', promoId);
  trackUser(() => logEvent('dfs_enter_promo_code', { promoCode: promoId, promoType: type }));
}

/**
 * What stands above the amounts is there before they are, so that nothing is pushed down. A promotion
 * that was lost with the connection comes with its return.
 */
async function loadCards(dispatch: AppDispatch) {
  const [depositMatch] = await Promise.all([
    withinMoment(dispatch(checkDepositMatch({ disableClose: true }))),
    dispatch(checkPermission()),
    dispatch(myUserProfile()),
  ]);
  return depositMatch;
}

/** Where money is put into the wallet. */
export function WalletDepositScreen(params: DepositParams) {
  const { minimumDeposit = 0, showCloseIcon, onClose } = params;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { payment, setAmount, setPromo } = useDeposit(params);
  const [method, setMethod] = useState<PaymentMethod>();
  const { loading, errors, setErrors, send } = useFormSending();
  useOccupation(true);
  const isUnverified = useAppSelector(({ wallet }) => wallet.userIsKYCDepositVerified === false);

  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);

  const cards = useLoadWhenMissing('deposit cards', loadCards);
  useLoadWhenMissing('wallet ledger', (load) => load(myCurrenciesAndTransactions()));
  useEffect(() => {
    AnalyticsTracker.trackViewDepositScreen();
    logRocketEvent('VIEW_DEPOSIT_SCREEN');
  }, []);

  const LeaveButton =
    minimumDeposit > 0 || showCloseIcon ? DefaultHeader.CloseButton : DefaultHeader.BackButton;
  useTellReturn(onClose);
  const pay = (source: PaymentMethod) =>
    send({
      request: () => dispatch(payWith({ source, payment, theme: theme.name, page: navigation })),
    });

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={theme.backgroundDark}
        leftContent={<LeaveButton navigation={navigation} />}
        rightContent={
          <DefaultHeader.Button
            label="Support"
            onPress={() => openCSConversationMessenger('deposit')}
          >
            <Icon name="help-circle-outline" size={24} />
          </DefaultHeader.Button>
        }
        title="Deposit"
      />
      {cards.loading ? (
        <LoadingView />
      ) : (
        <>
          <View style={READING_COLUMN}>
            <VerifyLocationCard style={styles.card} />
            {isUnverified && (
              <View style={styles.band}>
                <KycVerificationBanner />
              </View>
            )}
          </View>
          <View style={styles.body}>
            <ScrollView contentContainerStyle={READING_COLUMN} keyboardShouldPersistTaps="handled">
              <DepositSelectionPanel
                depositMatch={cards.result?.promo ?? null}
                onClearPromo={() => {
                  setPromo(undefined);
                  // A refusal of the code goes with it.
                  setErrors([]);
                }}
                onError={(text) => setErrors([text])}
                onSelectAmount={setAmount}
                onSelectPaymentMethod={(chosen) => {
                  setMethod(chosen);
                  setErrors([]);
                }}
                onSelectPromo={(promo) => {
                  setPromo(promo);
                  setErrors([]);
                  noteCode(promo);
                }}
                payment={payment}
              />
            </ScrollView>
            {isUnverified && <View style={styles.shade} />}
          </View>
          {!isUnverified && (method || errors.length > 0) && (
            <PageFoot>
              {errors.length > 0 && (
                <AppText accessibilityRole="alert" style={styles.error}>
                  {errors[0]}
                </AppText>
              )}
              {method && (
                <>
                  {isSmallScreen && <Source method={method} />}
                  <GradientButton
                    loading={loading}
                    onPress={() => pay(method)}
                    text={`DEPOSIT ${formatMoney(payment.amount)}`}
                  />
                </>
              )}
            </PageFoot>
          )}
        </>
      )}
      <WalletCurrenciesLoader />
    </View>
  );
}

/** On a small screen the list of accounts may be out of sight. */
function Source({ method }: { method: PaymentMethod }) {
  const styles = themed.useThemedStyles();
  const { name, detail } = describeMethod(method);
  return (
    <AppText numberOfLines={1} style={styles.source}>
      {['From', name, detail].filter(Boolean).join(' ')}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  card: { marginHorizontal: 16, marginBottom: 12 },
  band: { paddingHorizontal: 16, paddingBottom: 12 },
  body: { flex: 1 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  source: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.secondaryText },
  error: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.red },
}));
