/*
 * Holds the shapes that the other skeletons are put together from. Colours pass down untouched to
 * ShimmerPlaceholder, which falls back to the theme when none is given and decides whether a bar
 * breathes. PlainSkeleton is the frame for skeletons without a fade, while the rest is drawn
 * inside whatever frame the caller picks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { Center, Row } from '../layout';
import { ShimmerPlaceholder as Bar } from './shimmer_placeholder';

type Size = readonly [width: number, height: number];

/**
 * Each drawing gets a keyed View around it, so callers set no keys; the index will do, as the
 * shapes never change places. draw is called as a plain function during the owner's render, so
 * hooks belong in a component that it returns, as with Message in a chat.
 */
export const repeat = (count: number, draw: (index: number) => ReactNode) =>
  Array.from({ length: count }, (_, index) => <View key={index}>{draw(index)}</View>);

/** A skeleton that its owner swaps for the content. */
export function PlainSkeleton({ style, ...props }: ViewProps) {
  // One accessible element, so a screen reader meets a single loading label and not the bars. The
  // other props come last and can replace that label, while style is merged.
  return (
    <View
      accessibilityLabel={localize(KEYS.feedback.loading)}
      accessibilityRole="progressbar"
      accessible
      style={[styles.plain, style]}
      {...props}
    />
  );
}

export const RoundShape = ({ size, color }: { size: number; color?: string }) => (
  <Bar borderRadius={size / 2} color={color} height={size} width={size} />
);

interface PortraitRowProps extends ViewProps {
  circle: number;
  lines: readonly Size[];
  color?: string;
}

/** A picture beside some lines of text. */
export function PortraitRow({ circle, lines, color, style }: PortraitRowProps) {
  return (
    <Row style={[styles.portraitRow, style]}>
      <RoundShape color={color} size={circle} />
      <View style={styles.lines}>
        {lines.map(([width, height], line) => (
          <Bar borderRadius={20} color={color} height={height} key={line} width={width} />
        ))}
      </View>
    </Row>
  );
}

/**
 * Shared by the boxes of LeagueLoadingView and of LegacyLeagueLoadingView.
 */
export const BOX_HEADING: readonly Size[] = [
  [168, 16],
  [115, 10],
];

const Starter = ({ side }: { side: 'flex-start' | 'flex-end' }) => (
  <View style={{ alignItems: side, gap: 10 }}>
    <Bar borderRadius={8} height={10} style={styles.name} width={82} />
    <Bar borderRadius={8} height={10} width={112} />
    <Bar borderRadius={8} height={10} width={112} />
  </View>
);

interface MatchupShapesProps {
  height: number;
  borderRadius: number;
  color?: string;
  /** Of the mark between the two teams. */
  markColor: string;
}

/** Two teams on one card, and starter against starter below it. */
export function MatchupShapes({ markColor: backgroundColor, ...card }: MatchupShapesProps) {
  const slot = useAppSelector((state) => state.device.isSmallScreen) ? 22 : 32;
  // The strip and the circle come after the card so that they lie on top of it, and they take up
  // no room. The strip is 76 high, as much as a card of 76, but it spans just part of one of 150.
  return (
    <>
      <Center>
        <Bar width="100%" {...card} />
        <View style={[styles.strip, { backgroundColor }]} />
        <View style={[styles.versus, { backgroundColor }]} />
      </Center>
      <Bar borderRadius={5} height={10} style={styles.caption} width={90} />
      {repeat(5, () => (
        <Row style={styles.starters}>
          <Starter side="flex-start" />
          <Bar borderRadius={4} height={slot} width={slot} />
          <Starter side="flex-end" />
        </Row>
      ))}
    </>
  );
}

/**
 * React Native doesn't shrink a view by default; with flexShrink a plain skeleton taller than its
 * parent gives way, and the overflow is cut off.
 */
const styles = StyleSheet.create({
  plain: { flexShrink: 1, overflow: 'hidden' },
  portraitRow: { gap: 12 },
  lines: { gap: 8 },
  name: { marginBottom: 6 },
  strip: { position: 'absolute', width: 7, height: 76 },
  versus: { position: 'absolute', width: 32, height: 32, borderRadius: 16 },
  caption: { alignSelf: 'center', marginTop: 16, marginBottom: 8 },
  starters: { justifyContent: 'space-between', paddingVertical: 24 },
});
