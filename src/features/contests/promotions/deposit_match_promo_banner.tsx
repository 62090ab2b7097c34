/*
 * Shows a card for a deposit match, found by the host or looked up here, and takes it away once it
 * is closed or used. The outer component holds the first offer in state, so the card can outlive
 * the offer's disappearance from the store. A press leads to a deposit or to the host's `onPress`,
 * and the next change of balance is then recorded as the claim. Each way out sets `isGone` and
 * calls `onLeave`, so the host hears of it as the card starts to leave.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { IntercomArticles } from '@/core/support';
import { setClaimedPromoMap, setDismissedPromoMap } from '@/state/native_popup';
import { getIsWalletPromoCodeValid, isPromoRefused } from '@/state/wallet';
import { CloseIconButton } from '@/ui/buttons';
import { BannerUI } from '@/ui/cards';
import { Center } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { claimWithDeposit } from './claim_with_deposit';
import {
  type DepositMatch,
  type DepositMatchConditions,
  useDepositMatch,
} from './find_deposit_match';
import { Leaving } from './leaving';
import { PromoFrame, Restrictions } from './promo_frame';
import { useBalanceChange } from './use_balance_change';

const TYPE = 'deposit_match';

interface DepositMatchPromoBannerProps extends DepositMatchConditions {
  /** Takes the promotion on, in place of the way to a deposit. */
  onPress?: (promoId: string, type: string, amount: number) => void;
  /**
   * Called on mounting, even with `false`, and when a card appears. The last `false` comes as the
   * card starts to leave, not after its animation.
   */
  onVisibilityChange?: (isVisible: boolean) => void;
  /** What the host has looked for already: `null` where there is none. */
  found?: DepositMatch | null;
  /**
   * Goes around the card and its cross together, while `boxStyle` reaches the card alone.
   */
  containerStyle?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
}

/** Offers to double a deposit. It shows by itself while the user may have that, until it is used. */
export function DepositMatchPromoBanner(props: DepositMatchPromoBannerProps) {
  const { found, onVisibilityChange, ...card } = props;
  // Only `undefined` starts a search here. With `null` the host has already looked and found
  // nothing, so asking the platform again would be wasted.
  const match = useDepositMatch(props, found === undefined);
  const offer = found ?? match;
  // Once it is there, the card leaves in its own way.
  const [promo, setPromo] = useState(offer);
  // Set during rendering, and only while no offer is held. That guard prevents an endless loop of
  // renders and keeps the first offer when `offer` becomes undefined later.
  if (offer && !promo) setPromo(offer);
  const isVisible = !!promo;
  // Reads the latest callback without being a dependency, so a host that passes a new function on
  // each render doesn't set off the effect again.
  const tell = useEffectEvent(() => onVisibilityChange?.(isVisible));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever it changes
  useEffect(() => {
    tell();
  }, [isVisible]);
  return promo && <Card {...card} onLeave={() => onVisibilityChange?.(false)} promo={promo} />;
}

interface CardProps extends Omit<DepositMatchPromoBannerProps, 'onVisibilityChange' | 'found'> {
  promo: DepositMatch;
  onLeave: () => void;
}

function Card({ promo, onPress, onLeave, disableClose, ...props }: CardProps) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const dispatch = useAppDispatch();
  const [isGone, setIsGone] = useState(false);
  // Like `isGone` it never goes back to false, so a user who presses and returns without
  // depositing still counts as having pressed.
  const [isPressed, setIsPressed] = useState(false);
  // The maps of dismissed and claimed promotions are written by `key` here, whereas the platform,
  // the analytics and the deposit get `promoId`.
  const { key = '', promoId = '', date } = promo;
  const amount = Number(promo.amount);

  const dismiss = () => {
    setIsGone(true);
    onLeave();
    // Put off to a later task so that `isGone` is set first. A dismissed promotion is dropped by
    // `selectOffer` unless `disableClose` is set, and a host relying on that could remove the card
    // before it has left.
    setTimeout(() => dispatch(setDismissedPromoMap(key)));
  };
  // Once it has been pressed, the next change is taken for the deposit. Otherwise that may have been
  // reached in another way, and only the platform knows whether it has used the promotion.
  useBalanceChange(async () => {
    // A card that is leaving has already told its host, and a later change of balance must not
    // count as a second claim.
    if (isGone) return;
    if (!isPressed) {
      // Only a plain refusal is taken as used up. If the code is still open, or the check itself
      // failed, the card stays.
      if (!isPromoRefused(await dispatch(getIsWalletPromoCodeValid(promoId)))) return;
      setIsGone(true);
      onLeave();
      return;
    }
    // No question to the platform on this path: the press is proof enough. The promotion ends up
    // both claimed and dismissed, since `dismiss` also makes the card leave.
    AnalyticsTracker.trackClaimedPromo(promoId);
    dispatch(setClaimedPromoMap(key));
    dismiss();
  });
  const press = () => {
    // Comes before the branch, so a change of balance is taken for the claim whichever way the
    // press leads.
    setIsPressed(true);
    // Without `onPress` the deposit opens with type, code and amount filled in. With it the host
    // takes over, and the toast appears at once, without waiting for a result.
    if (!onPress) {
      dispatch(claimWithDeposit({ type: TYPE, promoId, amount }));
      return;
    }
    onPress(promoId, TYPE, amount);
    showToast({ icon: 'success', text: 'Promo Applied!' });
  };

  // For an amount of 50 on a first deposit the two parts read `GET UP TO $50* on your 1st
  // deposit`. They are kept apart because they are styled differently, and `condition` brings its
  // own leading space so that none is left over without it.
  const limit = `GET UP TO $${promo.amount}*`;
  const condition = promo.isFTD ? ' on your 1st deposit' : '';
  return (
    <Leaving isGone={isGone}>
      <View style={[!disableClose && styles.underCross, props.containerStyle]}>
        <PromoFrame
          contentStyle={[styles.content, !disableClose && styles.belowCross]}
          notes={
            <Restrictions
              after={
                <>
                  {date ? ' apply. Offer expires ' : ' apply.'}
                  <AppText inheritStyles style={styles.strong}>
                    {date && `${date} 11:59pm PST`}
                  </AppText>
                </>
              }
              article={IntercomArticles.DEPOSIT_MATCH_PROMOTION_TERMS}
              style={styles.note}
              text="Restrictions"
            />
          }
          ground={<BannerUI.BackgroundGradient />}
          label={`${limit}${condition} DEPOSIT MATCH with code ${promoId} CLAIM`}
          onPress={press}
          right={
            <Center style={styles.claim}>
              <AppText style={styles.claimText}>CLAIM</AppText>
            </Center>
          }
          style={[styles.card, props.boxStyle]}
        >
          <AppText style={styles.limit}>
            {limit}
            <AppText inheritStyles style={styles.condition}>
              {condition}
            </AppText>
          </AppText>
          <TightText style={styles.title}>DEPOSIT MATCH</TightText>
          <AppText style={styles.code}>
            {'with code '}
            <AppText inheritStyles style={styles.codeWord}>
              {promoId}
            </AppText>
          </AppText>
        </PromoFrame>
        {!disableClose && (
          <CloseIconButton color={white} onPress={dismiss} size={16} style={styles.cross} />
        )}
        {!disableClose && <View style={styles.crossGround} />}
      </View>
    </Leaving>
  );
}

/**
 * Size of the disc behind the cross; half of it, 12, as the radius makes it round.
 */
const CROSS = 24;

/**
 * `crossGround` is rendered after the cross, so the cross needs its `zIndex` to stay on top, and
 * the disc ignores pointers to leave presses to the button. `belowCross` follows `content` in the
 * style list, so its top padding of 16 replaces the 12 whenever the card can be closed.
 */
const themed = createThemedStyleSheet((theme) => ({
  underCross: { paddingTop: 4, paddingLeft: 4 },
  card: { borderRadius: 20 },
  content: { gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  belowCross: { paddingTop: 16 },
  limit: {
    ...Fonts.Styles.Body3,
    fontFamily: Fonts.POPPINS_BOLD,
    fontSize: 12,
    color: theme.white,
  },
  condition: { fontFamily: Fonts.INTER_REGULAR, fontSize: 11 },
  title: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 22,
    lineHeight: 29,
    color: theme.white,
    textShadowColor: theme.lilac,
    textShadowRadius: 10,
  },
  code: { ...Fonts.Styles.Body2, color: theme.gray100 },
  codeWord: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 17, color: theme.mint },
  claim: { width: 74, height: 32, borderWidth: 1, borderRadius: 16, borderColor: theme.white },
  claimText: { ...Fonts.Styles.ButtonSmall, color: theme.white },
  note: { marginTop: 6, marginBottom: 14, marginHorizontal: 16 },
  strong: { fontFamily: Fonts.INTER_BOLD },
  cross: { position: 'absolute', zIndex: 1, top: -10, left: -10 },
  crossGround: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: CROSS,
    height: CROSS,
    borderRadius: CROSS / 2,
    backgroundColor: theme.gray400,
    pointerEvents: 'none',
  },
}));
