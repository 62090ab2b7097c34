import { StyleSheet, type TextStyle } from 'react-native';
import { getTeamAndByeText } from '@/rules/players';
import { AppText, type AppTextProps, Fitting } from '@/ui/text';

interface RoleTextProps extends Pick<AppTextProps, 'mayEnd' | 'screenShrink'> {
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
  const { separator, style, positionStyle, mayEnd, screenShrink } = look;
  const write = (week?: number, shownPositions = positions) => (
    <AppText
      mayEnd={mayEnd}
      numberOfLines={1}
      screenShrink={screenShrink}
      style={[styles.text, style]}
    >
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

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
