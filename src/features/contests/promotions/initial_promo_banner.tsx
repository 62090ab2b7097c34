import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { IntercomArticles } from '@/core/support';
import { hasDepositFailed } from '@/features/wallet/receipts/receipt_texts';
import { type PromoDetail, setInitialPromoData } from '@/state/dfs';
import { setDismissedPromoMap } from '@/state/native_popup';
import { isAllowDfs } from '@/state/preference';
import { getIsWalletPromoCodeValid, isPromoEligible, isPromoRefused } from '@/state/wallet';
import { useOnReturn } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { claimWithDeposit } from './claim_with_deposit';
import { Leaving } from './leaving';
import { PromoFrame, Restrictions } from './promo_frame';
import { useBalanceChange } from './use_balance_change';

interface InitialPromoBannerProps {
  /** Only told when it goes. */
  onVisibilityChange?: (isVisible: false) => void;
  style?: StyleProp<ViewStyle>;
}

const isWhole = (promo: Partial<PromoDetail>): promo is PromoDetail => !!promo.promoId;

/** The promotion that brought the user in, until it is used. */
export function InitialPromoBanner(props: InitialPromoBannerProps) {
  const held = useAppSelector(({ dfs }) => dfs.initialPromoData);
  const isAllowed = useAppSelector(isAllowDfs);
  // It stays in sight while it leaves.
  const [promo, setPromo] = useState(held);
  if (isWhole(held) && held !== promo) setPromo(held);
  // Hidden while nobody could be asked, it comes back with the network.
  const [asked, setAsked] = useState(0);
  const [isWaiting, setIsWaiting] = useState(false);
  useOnReturn(() => {
    if (!isWaiting) return;
    setIsWaiting(false);
    setAsked(asked + 1);
  });
  if (!isAllowed || !isWhole(promo)) return null;
  return (
    <Card
      {...props}
      isUsedUp={!isWhole(held)}
      key={`${promo.promoId} ${asked}`}
      onUnknown={() => setIsWaiting(true)}
      promo={promo}
    />
  );
}

interface CardProps extends InitialPromoBannerProps {
  promo: PromoDetail;
  isUsedUp: boolean;
  /** Nobody could say whether it still holds. */
  onUnknown: () => void;
}

function Card({ promo, isUsedUp, onUnknown, onVisibilityChange, style }: CardProps) {
  const styles = themed.useThemedStyles();
  const { mint, dark } = useAppTheme();
  const dispatch = useAppDispatch();
  const [isHidden, setIsHidden] = useState(false);
  const { promoId, date, isFTD } = promo;

  const hide = () => {
    setIsHidden(true);
    onVisibilityChange?.(false);
  };
  const check = useEffectEvent(async () => {
    const outcome = await dispatch(getIsWalletPromoCodeValid(promoId));
    if (isPromoEligible(outcome)) return;
    hide();
    // Without a network nobody knows: the promotion is kept.
    if (!isPromoRefused(outcome)) {
      onUnknown();
      return;
    }
    dispatch(setDismissedPromoMap(promoId));
    setTimeout(() => dispatch(setInitialPromoData({})));
  });
  useEffect(() => {
    check();
  }, []);

  // However the deposit was reached.
  useBalanceChange(check);

  // After one that failed it still holds.
  const leaveAfterDeposit = (status?: string) => !hasDepositFailed(status) && hide();
  const limit = `GET UP TO $${promo.amount}`;
  return (
    <Leaving isGone={isHidden || isUsedUp}>
      <View style={style}>
        <PromoFrame
          contentStyle={styles.content}
          notes={
            <Restrictions
              article={
                isFTD
                  ? IntercomArticles.FIRST_TIME_DEPOSIT_MATCH_PROMOTION_TERMS
                  : IntercomArticles.DEPOSIT_MATCH_PROMOTION_TERMS
              }
              after={date && ` Offer expires ${date} 11:59pm PST`}
              style={styles.note}
            />
          }
          ground={<View style={styles.ground} />}
          label={`${TITLE} ${limit}* code: ${promoId}`}
          onPress={() =>
            dispatch(claimWithDeposit(promo, { onDepositComplete: leaveAfterDeposit }))
          }
          right={
            <Center style={styles.arrow}>
              <Icon color={dark} name="arrow-forward" size={18} />
            </Center>
          }
          style={styles.card}
        >
          <AppText style={styles.title}>{TITLE}</AppText>
          <Row style={styles.top}>
            <TightText style={styles.limit}>{limit}</TightText>
            <AppText style={styles.star}>*</AppText>
          </Row>
          <Row style={styles.codeRow}>
            <AppText style={styles.code}>
              {'code: '}
              <AppText inheritStyles style={styles.codeWord}>
                {promoId}
              </AppText>
            </AppText>
            <Icon color={mint} name="pricetag" size={14} />
          </Row>
        </PromoFrame>
      </View>
    </Leaving>
  );
}

const TITLE = 'DEPOSIT MATCH BONUS ON 1ST DEPOSIT';

const themed = createThemedStyleSheet((theme) => ({
  card: { borderRadius: 20 },
  ground: { position: 'absolute', inset: 0, backgroundColor: '#2d1655' },
  content: { gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  title: { ...Fonts.Styles.Overline, fontSize: 11, color: '#d9a6ff' },
  top: { alignItems: 'flex-start' },
  limit: {
    flexShrink: 1,
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 22,
    lineHeight: 29,
    color: theme.white,
    textShadowColor: theme.lilac,
    textShadowRadius: 10,
  },
  star: { ...Fonts.Styles.Body2, color: theme.gray300 },
  codeRow: { gap: 4 },
  code: { ...Fonts.Styles.Body2, flexShrink: 1, color: theme.gray100 },
  codeWord: { fontFamily: Fonts.INTER_BOLD, color: theme.mint },
  note: { marginTop: 6, marginBottom: 12, marginHorizontal: 16 },
  arrow: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.lilac },
}));
