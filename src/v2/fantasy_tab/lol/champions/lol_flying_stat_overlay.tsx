/*
 * Compares the live stats of a card with those of the card before it, and mounts a bubble for each
 * score that planFlyingScores returns. The comparison runs during the render, against the last
 * card and its stats kept in state. Each new batch raises the flight number, which is part of the
 * bubbles' keys, so they mount afresh and start from the bottom. Bubbles that have finished stay
 * mounted, fully transparent, until the next batch.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { getLOLStatIcon } from '@/assets/catalogues/lol_scoring';
import { hasFastFive } from '@/rules/lol';
import type { LolCard } from '@/state/score';
import { Picture } from '@/ui/images';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { AppText, FixedTextSize } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { type FlyingScore, planFlyingScores, scoreLiveStats } from './flying_scores';

interface LolFlyingStatOverlayProps {
  leagueId: string;
  card: LolCard;
  flipped: boolean;
}

/** Lets the points that a player earns in a running game fly off his card. */
export function LolFlyingStatOverlay({ leagueId, card, flipped }: LolFlyingStatOverlayProps) {
  const league = useLeagueValue(leagueId, (held) => held);
  const scoring = league?.scoring_settings;
  const now = scoreLiveStats(card, scoring, !!league && hasFastFive(league));
  // The first card is only the base for later ones: it starts without scores, so nothing flies for
  // points earned before the mount.
  const [held, setHeld] = useState({ card, now, flight: 0, scores: [] as FlyingScore[] });
  // Setting state here makes React render again at once. The new card has to be stored even when
  // nothing has risen, or this condition would stay true and the renders would not end. Cards are
  // compared by identity, so one changed in place goes unnoticed.
  if (held.card !== card) {
    const risen = planFlyingScores(held.now, now, scoring);
    // The sign of the length is 0 or 1: three scores after flight 4 give flight 5, while none
    // leave it at 4 with the old scores, so bubbles still in the air fly on undisturbed.
    setHeld({
      card,
      now,
      flight: held.flight + Math.sign(risen.length),
      scores: risen.length > 0 ? risen : held.scores,
    });
  }
  if (held.scores.length === 0) return null;
  return (
    <View aria-hidden style={[styles.overlay, flipped ? styles.right : styles.left]}>
      {held.scores.map((score, index) => (
        <Bubble key={`${held.flight} ${index}`} isRed={flipped} {...score} />
      ))}
    </View>
  );
}

/**
 * In milliseconds, not counting the delay of the bubble.
 */
const FLIGHT = 1500;
const RISE = 56;

function Bubble({ stat, points, delay, isRed }: FlyingScore & { isRed: boolean }) {
  const theme = useGetTheme();
  // Made once for each mount; a new value at each render would run the effect again and restart
  // the flight.
  const [course] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const flying = Animated.timing(course, {
      toValue: 1,
      duration: FLIGHT,
      delay,
      useNativeDriver: HAS_NATIVE_DRIVER,
      isInteraction: false,
    });
    flying.start();
    return () => flying.stop();
  }, [course, delay]);

  const circle = isRed ? theme.lolFlyingScoreRedCircleColor : theme.lolFlyingScoreBlueCircleColor;
  const ink = isRed ? theme.lolFlyingScoreRedFontColor : theme.lolFlyingScoreBlueFontColor;
  // These are shares of the course, not of the time, which is eased. The bubble is opaque from 5.6
  // to 39.2 of the 56 it rises, and gone at the top.
  const opacity = course.interpolate({ inputRange: [0, 0.1, 0.7, 1], outputRange: [0, 1, 1, 0] });
  const translateY = course.interpolate({ inputRange: [0, 1], outputRange: [0, -RISE] });
  // Keeps one decimal: 2.34 shows as "+2.3" and -1.26 as "-1.3", which brings its own sign.
  const rounded = Math.round(points * 10) / 10;
  return (
    <Animated.View
      style={[styles.bubble, { backgroundColor: circle, opacity, transform: [{ translateY }] }]}
    >
      <FixedTextSize>
        <AppText color={ink} style={styles.points}>
          {rounded > 0 ? `+${rounded}` : rounded}
        </AppText>
      </FixedTextSize>
      <View style={styles.stat}>
        <Picture size={16} source={getLOLStatIcon(stat, isRed ? 'red' : 'blue')} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, width: 32, height: 32, pointerEvents: 'none' },
  left: { left: 60 },
  right: { right: 60 },
  bubble: {
    position: 'absolute',
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  points: { fontFamily: Fonts.INTER_BOLD, fontSize: 10 },
  stat: { position: 'absolute', top: -6, right: -6 },
});
