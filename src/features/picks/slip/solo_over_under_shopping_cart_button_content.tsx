/*
 * Draws the content of a button in a row: a ticket shape with the number of players, the button's
 * text, and a pill with the multiplier. Both numbers go through one small wrapper, which remembers
 * the last value it showed and slides a changed one down from above. With fewer than two players
 * the text gets smaller and a note below it says that two are required. Hiding the details leaves
 * out the ticket and the pill, but keeps the text and that note.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { formatMultiplier } from '../format_multiplier';

interface CartProps {
  /** What the slip multiplies its amount by. */
  currentDisplayedOdds?: number;
  /**
   * Below 2 the "2 required" note shows. At 0 the multiplier is dropped too, even if one was
   * passed in.
   */
  numPlayers: number;
  buttonText: string;
  /** Only the text. */
  hideDetails?: boolean;
}

/**
 * Further up than the ticket is high (30), so a new count begins outside its box, where `overflow:
 * 'hidden'` clips it.
 */
const ABOVE = -32;
const DURATION = 300;
const LONG_MULTIPLIER = 50;

/** Lets each new value come down into its place. The first one is simply there. */
function SlideIn({ value, children }: { value: unknown; children: ReactNode }) {
  // The initializer makes one animated value, which is kept through later renders. It starts at 0,
  // so the first content stands in its place.
  const [offset] = useState(() => new Animated.Value(0));
  // The last value that was shown. A ref, because writing to it must not cause another render.
  const shown = useRef(value);
  useEffect(() => {
    // On mount both are equal, so nothing moves. A change from 3 to 4 gets past this line and
    // slides.
    if (shown.current === value) return;
    shown.current = value;
    // Has to come before the timing, which runs from the present offset to 0. Without the jump it
    // would go from 0 to 0 and nothing would be seen to move.
    offset.setValue(ABOVE);
    Animated.timing(offset, {
      toValue: 0,
      duration: DURATION,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();
  }, [offset, value]);
  return <Animated.View style={{ transform: [{ translateY: offset }] }}>{children}</Animated.View>;
}

/** The face of the button that opens the slip: how many players it holds, and its multiplier. */
export function SoloOverUnderShoppingCartButtonContent({
  currentDisplayedOdds,
  numPlayers,
  buttonText,
  hideDetails,
}: CartProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const isEnough = numPlayers > 1;
  // An empty slip has no multiplier, whatever the caller still passes.
  const odds = numPlayers > 0 ? currentDisplayedOdds : undefined;
  // The limit itself keeps the larger size: 50 is drawn at 14, 50.5 at 12. Unknown odds count as 0
  // here and so take 14.
  const oddsSize = { fontSize: (odds ?? 0) > LONG_MULTIPLIER ? 12 : 14 };
  return (
    <View style={styles.row}>
      {!hideDetails && (
        <View style={styles.ticket}>
          <View style={[styles.notch, styles.leftNotch]} />
          <View style={[styles.notch, styles.rightNotch]} />
          <SlideIn value={numPlayers}>
            <AppText style={styles.count}>{numPlayers}</AppText>
          </SlideIn>
        </View>
      )}
      <View style={styles.middle}>
        <AppText numberOfLines={1} style={[styles.text, { fontSize: isEnough ? 14 : 12 }]}>
          {buttonText}
        </AppText>
        {!isEnough && (
          <AppText style={styles.required}>
            <AppText inheritStyles style={styles.strong}>
              {'2 '}
            </AppText>
            {'required'}
          </AppText>
        )}
      </View>
      {!hideDetails && (
        <View style={styles.pill}>
          <SlideIn value={odds}>
            <AppText style={[styles.count, oddsSize, { color: theme.white }]}>
              {formatMultiplier(odds, 'X')}
            </AppText>
          </SlideIn>
        </View>
      )}
    </View>
  );
}

/**
 * Each notch is a circle 8 wide that stands 4 outside the ticket, whose clipping leaves a half
 * circle at the edge. Its top of 11 centres it in the height of 30: (30 - 8) / 2.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', flex: 1, gap: 8 },
  ticket: {
    width: 44,
    height: 30,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#2c3749',
  },
  notch: {
    position: 'absolute',
    top: 11,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.lilac,
  },
  leftNotch: { left: -4 },
  rightNotch: { right: -4 },
  count: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    color: theme.white,
  },
  middle: { flex: 1, alignItems: 'center' },
  text: { ...Fonts.Styles.ButtonLarge, textTransform: 'uppercase', color: theme.dark },
  required: { ...Fonts.Styles.Body3, color: theme.dark },
  strong: { fontFamily: Fonts.INTER_BOLD },
  pill: {
    width: 56,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#6640A3',
  },
}));
