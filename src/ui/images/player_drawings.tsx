/*
 * Draws a player as vector shapes: a head with shoulders, or a jersey with a number over it. Both
 * scale fixed paths from a view box to the given width and height, and the sport changes one
 * detail in each: the headset of the figure, the cut of the jersey.
 */
import { StyleSheet, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { Circle, Path, Svg } from '../svg';
import { AppText } from '../text';
import { Fonts, hexIsLight } from '../theme';

interface Box {
  width: number;
  height: number;
}

const SHOULDERS = 'M4 40c0-9.5 7-14 16-14s16 4.5 16 14Z';
/**
 * An open line, so it is stroked and not filled: its band has a radius of 9 and passes just
 * outside the head's 7.5.
 */
const HEADSET = 'M11 17v-2a9 9 0 0 1 18 0v2M11 16v4M29 16v4';

/** A figure for a player whose photo can't be shown; gamers wear a headset. */
export function Silhouette({ sport, width, height }: Box & { sport: string }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 40 40">
      <Circle cx={20} cy={16} r={7.5} fill="#8fa3bd" />
      <Path d={SHOULDERS} fill="#8fa3bd" />
      {isLeagueOfLegends(sport) && (
        <Path d={HEADSET} fill="none" stroke="#d8e2ed" strokeWidth={2.5} strokeLinecap="round" />
      )}
    </Svg>
  );
}

const SLEEVES = 'M13 6h14l10 6-4 9-4-2v16H11V19l-4 2-4-9 10-6Z';
const SLEEVELESS = 'M12 5h4c1 4 7 4 8 0h4c0 6 1 8 4 10v20H8V15c3-2 4-4 4-10Z';
/**
 * Sports that are not listed get sleeves.
 */
const shapes: Record<string, string> = { nba: SLEEVELESS, cbb: SLEEVELESS };

interface JerseyProps extends Box {
  sport: string;
  color: string;
  outline: string;
  number?: number;
}

/** A player's jersey in the team's colours. */
export function Jersey({ sport, color, outline, number, width, height }: JerseyProps) {
  // The view box adds 6 units on each side of a 40 by 40 grid, which leaves room for the outline.
  // At a width of 100 the number's font size is 26.
  return (
    <View style={[styles.box, { width, height }]}>
      <View style={styles.drawing}>
        <Svg width={width} height={height} viewBox="-6 -6 52 52">
          <Path d={shapes[sport] ?? SLEEVES} fill={color} stroke={outline} strokeWidth={3} />
        </Svg>
      </View>
      <AppText
        style={[
          styles.number,
          { fontSize: width * 0.26, color: hexIsLight(color) ? '#022047' : '#ffffff' },
        ]}
      >
        {number}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute' },
  number: { fontFamily: Fonts.OSWALD_BOLD },
});
