/*
 * Draws the referral bonuses as a row of pictures, with a progress bar, the friends each one takes
 * and a box about the next step below. Two numbers drive it: count says what has been reached,
 * seenBefore what the user already knows of, and the gap between them is what gets animated. Texts
 * and progress come from next_bonus, while the places on screen are worked out here from the
 * window's width. Once seenBefore is at the cap, the box is left out.
 */
import { View } from 'react-native';
import { findReferralShield } from '@/assets/catalogues/referrals';
import { REFERRAL_BONUSES, REFERRAL_CAP } from '@/rules/wallet';
import { Touchable } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AnimatedProgressBar } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { describeNextBonus, findNextBonus, getLadderProgress } from './next_bonus';
import { PicksInviteBonusItem } from './picks_invite_bonus_item';

interface BonusLadderProps {
  /** The friends so far. */
  count: number;
  /** Bonuses beyond these are new to the user, and play once. */
  seenBefore: number;
  /**
   * Called from the INVITE NOW link in the box, so it can't be reached while the box or the link
   * is hidden.
   */
  onInvite: () => void;
}

/**
 * Height over width of the shields: a width of 68 gives a height of 76.
 */
const PICTURE_RATIO = 152 / 136;

/** Four bonuses over the way to them, and what comes next. */
export function BonusLadder({ count, seenBefore, onInvite }: BonusLadderProps) {
  const styles = themed.useThemedStyles();
  const { backgroundBase, backgroundCard, gradients, gray600, lilac, secondaryText } =
    useAppTheme();
  const window = useAppWindowDimensions();
  // The 48 are 24 at each side, the same margin as the row of steps has, so bar and numbers line
  // up.
  const barWidth = window.width - 48;
  // Four pictures with three gaps of 12 leave 64 of the 100 for the sides. A window of 372 gives
  // pictures of 68. Another number of bonuses or another gap in the styles needs new figures here.
  const width = (window.width - 100) / 4;
  // Undefined once the last bonus is reached. It is an element of REFERRAL_BONUSES itself, which
  // is why comparing by identity below works.
  const next = findNextBonus(count);
  // Made legible on the base background, for the steps; the box stands on the card colour and gets
  // an accent of its own.
  const accent = toLegible(lilac, backgroundBase);

  return (
    <View style={styles.ladder}>
      <Row style={styles.pictures}>
        {REFERRAL_BONUSES.map((bonus) => {
          const isReached = count >= bonus.count;
          // Checked before isReached, so a known bonus stays still. With 16 friends and 5 seen
          // before, the bonus for 5 is claimed, the one for 15 animated and the one for 20
          // default.
          const isKnown = seenBefore >= bonus.count;
          return (
            <PicksInviteBonusItem
              height={width * PICTURE_RATIO}
              item={{
                type: isKnown ? 'claimed' : isReached ? 'animated' : 'default',
                defaultSource: findReferralShield(bonus.amount, bonus === next ? 'next' : 'later'),
                animatedSource: findReferralShield(bonus.amount, 'claimed'),
                claimedSource: findReferralShield(bonus.amount, 'claimed'),
              }}
              key={bonus.count}
              label={`$${bonus.amount} bonus for ${counted(bonus.count, 'referral')}${isReached ? ', reached' : ''}`}
              width={width}
            />
          );
        })}
      </Row>
      <AnimatedProgressBar
        backgroundColor={gray600}
        fillGradient={gradients.lilac}
        height={8}
        progress={getLadderProgress(count)}
        width={barWidth}
      />
      <Row style={styles.steps}>
        {REFERRAL_BONUSES.map((bonus) => {
          // Same limit as isReached above, so a number lights up together with its picture.
          const color = count >= bonus.count ? accent : secondaryText;
          return (
            <Row key={bonus.count} style={styles.step}>
              <Icon color={color} name="person" size={12} />
              <AppText color={color} style={styles.number}>
                {bonus.count}
              </AppText>
            </Row>
          );
        })}
      </Row>
      {seenBefore < REFERRAL_CAP && (
        <NextBonus
          accent={toLegible(lilac, backgroundCard)}
          arrowAt={getArrowPlace(count) * barWidth}
          count={count}
          onInvite={onInvite}
          width={barWidth}
        />
      )}
    </View>
  );
}

/** As a share of the row. */
const getArrowPlace = (count: number) =>
  count >= REFERRAL_CAP ? 1 : Math.max(count - 1, 0) / REFERRAL_CAP;

/**
 * Side of the square that is turned to make the arrow; the styles and the clamping both rely on
 * it.
 */
const ARROW = 12;
const CORNER = 12;

interface NextBonusProps {
  count: number;
  width: number;
  /**
   * The wished middle of the arrow, from the left edge. In a box 324 wide, 11 friends give 162 and
   * a left of 156; none give 0, held at 12; and 20 give 324, held at 300.
   */
  arrowAt: number;
  accent: string;
  onInvite: () => void;
}

function NextBonus({ count, width, arrowAt, accent, onInvite }: NextBonusProps) {
  const styles = themed.useThemedStyles();
  // True only at the exact number of a bonus, so the congratulation replaces the link at 5 friends
  // and the link is back at 6.
  const { text, isReached } = describeNextBonus(count);
  // It stays on the straight part of the edge.
  const left = Math.min(Math.max(arrowAt - ARROW / 2, CORNER), width - CORNER - ARROW);
  return (
    <View style={{ width }}>
      <View style={[styles.arrow, { left }]} />
      <Row style={styles.box}>
        <AppText style={styles.text}>{text}</AppText>
        {!isReached && (
          <Touchable hitSlop={12} onPress={onInvite}>
            <AppText color={accent} style={styles.link}>
              INVITE NOW
            </AppText>
          </Touchable>
        )}
      </Row>
    </View>
  );
}

/**
 * Each step takes an equal share and sits at its right end, where the bar arrives with that bonus.
 * The arrow is a square turned by 45 degrees with its middle on the box's top edge; as both have
 * the same colour, only the upper half stands out.
 */
const themed = createThemedStyleSheet((theme) => ({
  ladder: { alignItems: 'center', paddingTop: 16 },
  pictures: { gap: 12, paddingBottom: 12 },
  steps: { alignSelf: 'stretch', marginHorizontal: 24, paddingTop: 8, paddingBottom: 14 },
  step: { flex: 1, justifyContent: 'flex-end', gap: 4 },
  number: { ...Fonts.Styles.Body3Bold, fontFamily: Fonts.INTER_BOLD },
  arrow: {
    position: 'absolute',
    top: -ARROW / 2,
    width: ARROW,
    height: ARROW,
    transform: [{ rotate: '45deg' }],
    backgroundColor: theme.backgroundCard,
  },
  box: {
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: CORNER,
    backgroundColor: theme.backgroundCard,
  },
  text: { ...Fonts.Styles.Body2Bold, flex: 1, lineHeight: 20, color: theme.primaryText },
  link: { ...Fonts.Styles.Menu },
}));
