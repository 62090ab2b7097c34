import type { ReactNode } from 'react';
import { Platform, StyleSheet, type TextStyle, View } from 'react-native';
import { getTeamAndByeText } from '@/rules/players';
import { AppText, type AppTextProps, useTextScale } from '@/ui/text';

interface RoleTextProps extends Pick<AppTextProps, 'mayEnd'> {
  /** All that he may play, with commas between. */
  positions: string;
  team: string | null | undefined;
  /** The week in which it rests. */
  bye?: number;
  /** Stands between the positions and the team. */
  separator?: string;
  style: TextStyle & { lineHeight: number };
  /** Of the positions alone. */
  positionStyle?: TextStyle;
  /** Where there is no room, the bye goes first, then all positions but one. */
  isTight?: boolean;
  /** What is shorter than its room stands at the right. */
  isAtEnd?: boolean;
}

/** "RB, WR • BOS (7)": positions, team and bye in one line. */
export function RoleText({ positions, team, bye, isTight, isAtEnd, ...look }: RoleTextProps) {
  const { separator, style, positionStyle, mayEnd } = look;
  const write = (week?: number, shownPositions = positions) => (
    <AppText mayEnd={mayEnd} numberOfLines={1} style={style}>
      <AppText inheritStyles style={positionStyle}>
        {shownPositions}
      </AppText>
      {getTeamAndByeText(team, week, separator)}
    </AppText>
  );
  if (!isTight || !team) return write(bye);
  const place = { isAtEnd, lineHeight: style.lineHeight };
  const [first] = positions.split(', ');
  const short =
    first === positions ? (
      write()
    ) : (
      <Fitting {...place} shorter={write(undefined, first)}>
        {write()}
      </Fitting>
    );
  if (!bye) return short;
  return (
    <Fitting {...place} shorter={short}>
      {write(bye)}
    </Fitting>
  );
}

interface FittingProps {
  shorter: ReactNode;
  children: ReactNode;
  lineHeight: number;
  isAtEnd?: boolean;
}

/**
 * Shows the shorter text where the whole one has no room. Both stand in a row that wraps, and of which only the
 * first line is seen: the shorter one has what the whole one leaves there.
 */
function Fitting({ shorter, children, lineHeight, isAtEnd }: FittingProps) {
  const height = lineHeight * useTextScale();
  return (
    <View style={[styles.fitting, { height }]}>
      <View aria-hidden style={[styles.shorter, isAtEnd && styles.atEnd, { height }]}>
        {shorter}
      </View>
      <View style={styles.whole}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fitting: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    // Phones cut a text to its row before they wrap it, unless that scrolls.
    overflow: Platform.OS === 'web' ? 'hidden' : 'scroll',
  },
  shorter: { flexDirection: 'row', flexGrow: 1, width: 0, overflow: 'hidden' },
  atEnd: { justifyContent: 'flex-end' },
  whole: { flexShrink: 0 },
});
