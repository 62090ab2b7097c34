/*
 * Shows the protected pick offer with a countdown and removes it when the time is up. The outer
 * component decides whether there is an offer to show and hands its amount and end to Banner,
 * which does the drawing. An end that passes before the render is caught by the outer check, one
 * that passes while the banner is on screen by the timer's onDone. Both measure against the
 * server's time rather than the clock of the device.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { useAppSelector } from '@/core/store';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import type { Promotion } from '@/state/dfs';
import { GradientBox } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { CountdownTimer } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getServerTime } from '@/utils/server_time';

interface ProtectedPickProps {
  /**
   * Without it the banner renders nothing, so a caller can pass the value on before it has loaded.
   */
  protectedPickPromoData?: Promotion;
  containerStyle?: StyleProp<ViewStyle>;
  /** What the window leaves free at both sides together. */
  horizontalPadding?: number;
}

const FOOT = ['#0a6fb8', '#5a2fc2'] as const;

/** The fee of a lost entry comes back: says so until the offer ends. */
export function ProtectedPickPromoBanner({
  protectedPickPromoData: promo,
  ...place
}: ProtectedPickProps) {
  // In milliseconds, like the server time it is compared with. A missing expires_at becomes NaN,
  // and as every comparison with NaN is false, the negated check below does not count such a
  // promotion as expired.
  const end = Number(promo?.expires_at);
  // The promo_id as key mounts a new Banner for another promotion. Without it the countdown and
  // isOver of the former one would be carried over, as both are state.
  return promo && !(end < getServerTime()) ? (
    <Banner {...place} amount={promo.amount} end={end} key={promo.promo_id} />
  ) : null;
}

interface BannerProps extends Omit<ProtectedPickProps, 'protectedPickPromoData'> {
  /**
   * Whole dollars or as given: it is printed after the dollar sign without any conversion.
   */
  amount: number;
  end: number;
}

function Banner({ amount, end, horizontalPadding, containerStyle }: BannerProps) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  // Used only if horizontalPadding is given, and 0 counts as given: a window of 390 with a padding
  // of 32 makes a card of 358. Otherwise the width is left to the layout or to containerStyle,
  // which comes last and so wins.
  const { width } = useAppWindowDimensions();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Worked out once, at mount, so later renders hand the timer the same starting value. It is
  // rounded up: 90,500 ms left give 91 seconds, so the offer is not taken away before its end.
  const [secondsLeft] = useState(() => Math.ceil((end - getServerTime()) / 1000));
  // The outer check runs only when the parent renders, so the banner needs its own flag to vanish
  // at zero.
  const [isOver, setIsOver] = useState(false);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (isOver) return null;
  return (
    <FixedTextSize>
      <View
        style={[
          styles.card,
          horizontalPadding !== undefined && { width: width - horizontalPadding },
          containerStyle,
        ]}
      >
        <Picture contentFit="cover" source={picksImages.protected_ground} style={styles.ground} />
        <Row style={styles.body}>
          <View style={styles.offer}>
            <AppText style={[styles.title, isSmallScreen && styles.smallTitle]}>
              {'PROTECTED '}
              <AppText inheritStyles style={styles.accent}>
                PICK
              </AppText>
            </AppText>
            <AppText style={styles.text}>
              {'Just for you! Get your '}
              <AppText inheritStyles style={styles.strong}>
                entry back*
              </AppText>
              {'\nup to '}
              <AppText inheritStyles style={styles.strong}>{`$${amount} `}</AppText>
              if your contest loses.
            </AppText>
          </View>
          <View style={styles.print}>
            <AppText
              onPress={() => presentIntercomContent(IntercomArticles.PROTECTED_PICK_PROMOTIONS)}
              role="link"
              style={[styles.small, styles.link]}
            >
              Restrictions apply.
            </AppText>
            <AppText style={styles.small}>*Entry fees returned are playthrough credits.</AppText>
          </View>
        </Row>
        <GradientBox gradient={FOOT} style={styles.foot}>
          <Icon color={white} name="timer-outline" size={16} />
          <AppText style={styles.ends}>Offer ends in...</AppText>
          <CountdownTimer
            boxColor="#03061680"
            onDone={() => setIsOver(true)}
            secondsLeft={secondsLeft}
            showBoxes
          />
        </GradientBox>
      </View>
    </FixedTextSize>
  );
}

/**
 * Of the card's 120 points the foot takes 36, which leaves 84 for the body. The card clips its
 * content, so the ground and the square-cornered foot follow its rounded corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    height: 120,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#141a3c',
  },
  ground: { position: 'absolute', inset: 0 },
  body: { flex: 1, paddingHorizontal: 12 },
  offer: { flex: 3 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 22, lineHeight: 30, color: theme.white },
  smallTitle: { fontSize: 18 },
  accent: { color: theme.aqua },
  text: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.white },
  strong: { fontFamily: Fonts.INTER_BOLD },
  print: { flex: 1, alignItems: 'flex-end', gap: 4 },
  small: { ...Fonts.Styles.Footnote, textAlign: 'right', color: theme.gray200 },
  link: { textDecorationLine: 'underline' },
  foot: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 0,
  },
  ends: { ...Fonts.Styles.Body3Bold, flex: 1, color: theme.white },
}));
