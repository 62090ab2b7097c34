import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NETWORK_ERROR, toReasons } from '@/core/api';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { IntercomArticles } from '@/core/support';
import { PromoCodeField, UNKNOWN_CODE } from '@/features/wallet/deposit/promo_code_field';
import { hasDepositFailed } from '@/features/wallet/receipts/receipt_texts';
import { navigateMain } from '@/navigation';
import { getPromoById, type PromoDetail, setInitialPromoData } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import { getIsWalletPromoCodeValid, isPromoEligible } from '@/state/wallet';
import { GradientButton, IconButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AboveKeyboard, GivesWay } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { claimWithDeposit } from './claim_with_deposit';
import { TermsLine } from './terms_line';

interface Answer {
  promo?: PromoDetail;
  error?: string;
}

/** They come with a first deposit. */
const DEPOSIT_TYPES = ['deposit_match', 'give_get', 'affiliate'];

/** What a code brings where the user is, or why nothing. */
const checkCode =
  (code: string): Operation<Promise<Answer>> =>
  async (dispatch, getState) => {
    const { data: promo, errors_with_code: refusals } = await dispatch(getPromoById(code));
    // Without an answer nobody knows whether the code holds.
    if (!promo) return { error: refusals?.length ? UNKNOWN_CODE : toReasons([NETWORK_ERROR])[0] };
    const { state: region, country } = getCachedUserLocation(getState());
    const outcome = await dispatch(
      getIsWalletPromoCodeValid(code, region && country ? { region, country } : undefined),
    );
    if (isPromoEligible(outcome)) return { promo };
    const isExpired = outcome.errors_with_code?.[0]?.code === 'promo_expired';
    const [reason] = isExpired || !outcome.errors ? [] : toReasons(outcome.errors);
    return { error: reason ?? UNKNOWN_CODE };
  };

/** Takes the code of a newcomer, and leads to the deposit that it comes with. */
export function PicksPromoEntryScreen() {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const held = useAppSelector(({ dfs }) => dfs.initialPromoData.promoId);
  const [promoId, setPromoId] = useState(held ?? '');
  const [answer, setAnswer] = useState<Answer>({});
  const [isLoading, setIsLoading] = useState(false);
  const { promo, error = '' } = answer;

  const type = (code: string) => {
    setPromoId(code);
    setAnswer({});
  };
  const check = async () => {
    const code = promoId.trim();
    if (!code || isLoading) return;
    setIsLoading(true);
    const found = await dispatch(checkCode(code));
    setIsLoading(false);
    setAnswer(found);
    // Whoever deposits later still gets it.
    if (found.promo && DEPOSIT_TYPES.includes(found.promo.type)) {
      dispatch(setInitialPromoData(found.promo));
    }
  };
  // Many ways lead back from there without a word, so the button is always ready for another press.
  const deposit = (chosen: PromoDetail) => {
    // The code is used, and the picks are what it was for.
    const onDepositComplete = (status?: string) => {
      if (!hasDepositFailed(status)) navigateMain('PicksTab');
    };
    dispatch(claimWithDeposit(chosen, { onDepositComplete }));
  };

  const { top: paddingTop } = useSafeAreaInsets();
  return (
    <AboveKeyboard style={[styles.page, { paddingTop }]}>
      <IconButton
        color={theme.primaryText}
        label="Back"
        name="chevron-back"
        onPress={navigation.goBack}
        size={24}
        style={styles.back}
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <AppText role="heading" style={styles.title}>
          Have a promo code?
        </AppText>
        <PromoCodeField
          autoFocus
          editable={!isLoading}
          error={error}
          isValid={!!promo}
          onChangeText={type}
          onSubmitEditing={check}
          value={promoId}
        />
        {promo && DEPOSIT_TYPES.includes(promo.type) && (
          <PromotionBox code={promoId} promo={promo} />
        )}
      </ScrollView>
      <GivesWay style={styles.footer}>
        {promo ? (
          <>
            <GradientButton
              gradient={theme.gradients.lilac}
              height={48}
              onPress={() => deposit(promo)}
              shadowHeight={0}
              text="DEPOSIT NOW"
            />
            <Touchable hitSlop={8} onPress={navigation.goBack}>
              <AppText style={styles.caption}>Or later, from your wallet</AppText>
            </Touchable>
          </>
        ) : (
          <>
            <GradientButton
              disable={!promoId.trim()}
              gradient={theme.gradients.lilac}
              height={48}
              loading={isLoading}
              onPress={check}
              shadowHeight={0}
              text="APPLY"
            />
            <Touchable hitSlop={8} onPress={navigation.goBack}>
              <AppText style={styles.caption}>I don’t have a code</AppText>
            </Touchable>
          </>
        )}
        <TermsLine
          article={IntercomArticles.FIRST_TIME_DEPOSIT_MATCH_PROMOTION_TERMS}
          text="Restrictions apply."
        />
      </GivesWay>
    </AboveKeyboard>
  );
}

function PromotionBox({ code, promo }: { code: string; promo: PromoDetail }) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  return (
    <View style={styles.box}>
      <View style={styles.boxHead}>
        <Icon color={mint} name="pricetag" size={20} />
        <AppText style={styles.code}>{code.trim().toUpperCase()}</AppText>
      </View>
      <AppText style={styles.text}>
        {`Get 100% deposit match up to $${promo.amount} on your first deposit. One-time use only.`}
      </AppText>
      {promo.hasAffiliateRedeemCode && (
        <AppText style={styles.text}>Deposit and receive a redemption code afterwards.</AppText>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundCard },
  back: { alignSelf: 'flex-start' },
  content: { paddingHorizontal: 16 },
  title: {
    ...Fonts.Styles.H4,
    marginBottom: 12,
    textAlign: 'center',
    color: theme.primaryText,
  },
  box: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: theme.backgroundDark },
  boxHead: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  code: { ...Fonts.Styles.Subhead, flexShrink: 1, color: theme.mint },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.primaryText },
  footer: { gap: 12, padding: 16 },
  caption: { ...Fonts.Styles.Body2Bold, textAlign: 'center', color: theme.primaryText },
}));
