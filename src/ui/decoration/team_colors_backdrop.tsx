import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTeamColors } from '@/rules/teams/team_colors';
import { AppText } from '../text';
import { Fonts, type GradientPoint, useGetTheme } from '../theme';

interface TeamColorsBackdropProps {
  sport: string;
  team1?: string | null;
  team2?: string | null;
  /** Its guests stand in for `team1`, its hosts for `team2`. */
  score?: { away_team?: string | null; home_team?: string | null } | null;
  transparent?: boolean;
  /** 0 hides the abbreviations. */
  teamTextFontSize?: number;
  /** One team above the other. */
  isVertical?: boolean;
  /** The colours run from the sides, however the area is split. */
  isHorizontal?: boolean;
  hideTeam2?: boolean;
  /** Mirrors the first team's half. */
  flip?: boolean;
  textPadding?: number;
  /** It lies on something dark, whatever the theme. */
  isDark?: boolean;
  fontOpacity?: number;
  lineHeightMultiplier?: number;
  showGradient?: boolean;
}

type Side = 'first' | 'second';
type Run = { start: GradientPoint; end: GradientPoint };

const run = (x1: number, y1: number, x2: number, y2: number): Run => ({
  start: { x: x1, y: y1 },
  end: { x: x2, y: y2 },
});

const RUNS = {
  diagonal: { first: run(0, 0, 0.9, 0.9), second: run(1, 0, 0.1, 0.9) },
  vertical: { first: run(0.5, 0, 0.5, 1), second: run(0.5, 1, 0.5, 0) },
  horizontal: { first: run(-1, 0, 1, 0), second: run(2, 0, 0, 0) },
};

/** Fills its parent with the colours of one or two teams, their abbreviations faint over them. */
export function TeamColorsBackdrop(props: TeamColorsBackdropProps) {
  const team1 = props.team1 || props.score?.away_team;
  const team2 = props.team2 || props.score?.home_team;
  return (
    <View aria-hidden style={[styles.area, !props.isVertical && styles.sideBySide]}>
      <Half {...props} side={props.flip ? 'second' : 'first'} team={team1 ?? ''} />
      {!props.hideTeam2 && !!team2 && <Half {...props} side="second" team={team2} />}
    </View>
  );
}

function Half({
  team,
  side,
  sport,
  teamTextFontSize: fontSize = 76,
  textPadding = 0,
  lineHeightMultiplier = 0.9,
  showGradient = true,
  ...props
}: TeamColorsBackdropProps & { team: string; side: Side }) {
  const theme = useGetTheme();
  const color = useAppSelector((state) => getTeamColors(state, sport, team, '000000').teamColor1);
  const isOnDark = props.isDark || theme.isDark;
  // In a lower line, iPhones cut the letters' tops off.
  const lineHeight = Math.max(lineHeightMultiplier, 1.1) * fontSize;
  const layout = props.isHorizontal ? 'horizontal' : props.isVertical ? 'vertical' : 'diagonal';

  return (
    <View style={[styles.half, side === 'second' && styles.mirrored]}>
      {showGradient && !props.transparent && (
        <LinearGradient
          // To its own colour unseen: on phones "transparent" is black, and would muddy the fade.
          colors={[isOnDark ? color : `${color}33`, `${color}00`]}
          style={styles.gradient}
          {...RUNS[layout][side]}
        />
      )}
      {fontSize > 0 && (
        <AppText
          allowFontScaling={false}
          color={isOnDark ? '#FFFFFF' : theme.primaryTextColor}
          style={{
            fontFamily: Fonts.DRUK_SUPERITALIC,
            fontSize,
            lineHeight,
            marginVertical: (lineHeightMultiplier * fontSize - lineHeight) / 2,
            opacity: props.fontOpacity || 0.1,
            paddingHorizontal: textPadding,
          }}
        >
          {team.toUpperCase()}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, width: '100%', overflow: 'hidden', pointerEvents: 'none' },
  sideBySide: { flexDirection: 'row' },
  half: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  mirrored: { justifyContent: 'flex-end' },
  gradient: { position: 'absolute', inset: 0, opacity: 0.8 },
});
