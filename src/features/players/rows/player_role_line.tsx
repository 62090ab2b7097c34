import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useByeWeek } from '@/features/players/loaders/use_bye_week';
import { toRowColor } from '@/features/scores/row_colors';
import { getPlayerPositionFullText, getTeamAndByeText } from '@/rules/players';
import type { Player } from '@/state/player';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

const WHITE = '#ffffff';

/** A position's colour in a shade that small letters can have. */
export const getPositionTextColor = (position: string | null | undefined, sport: string) =>
  position ? toRowColor(getColorForPosition(position, WHITE, sport)) : WHITE;

interface PlayerRoleLineProps {
  sport: string;
  player: Player;
  hasDot: boolean;
  /** The positions are written in their colour. */
  isColored?: boolean;
  /** Whose byes are told, also before it begins: a draft's. Else the running season's are. */
  season?: string;
  /** Stands between the positions and the team. */
  separator?: string;
  /** What follows on the same line. */
  children?: ReactNode;
  /** What follows is never cut: where there is no room, the bye goes first, then all positions but one. */
  isTight?: boolean;
}

/**
 * Shows the shorter text where the whole one has no room. Both stand in a row that wraps, and of which only the
 * first line is seen: the shorter one has what the whole one leaves there.
 */
function Fitting({ shorter, children }: { shorter: ReactNode; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.fitting}>
      <View aria-hidden style={styles.shorter}>
        {shorter}
      </View>
      <View style={styles.whole}>{children}</View>
    </View>
  );
}

/** "RB, WR • BOS (7)": his positions, his team and, during football's season, its bye. */
export function PlayerRoleLine({
  sport,
  player,
  hasDot,
  isColored,
  season,
  separator,
  children,
  isTight,
}: PlayerRoleLineProps) {
  const styles = themed.useThemedStyles();
  const { position, fantasy_positions, team } = player;
  const running = useAppSelector(({ sportInfo }) => {
    const calendar = sportInfo[sport];
    return calendar?.season_type === 'off' ? undefined : calendar?.season;
  });
  const { bye, loader } = useByeWeek(sport, season ?? running, team);
  const color = getPositionTextColor(position, sport);
  const positions = getPlayerPositionFullText(position, fantasy_positions);
  const writeRole = (week?: number, shownPositions = positions) => (
    <AppText numberOfLines={1} style={styles.text}>
      <AppText color={isColored ? color : undefined} inheritStyles>
        {shownPositions}
      </AppText>
      {getTeamAndByeText(team, week, separator)}
    </AppText>
  );
  const writeTightRole = () => {
    const [first] = positions.split(', ');
    const short =
      first === positions || !team ? (
        writeRole()
      ) : (
        <Fitting shorter={writeRole(undefined, first)}>{writeRole()}</Fitting>
      );
    return team && bye ? <Fitting shorter={short}>{writeRole(bye)}</Fitting> : short;
  };
  return (
    <View style={styles.line}>
      {loader}
      <View style={[styles.line, isTight ? styles.tight : styles.role]}>
        {hasDot && <View style={[styles.dot, { backgroundColor: color }]} />}
        {isTight ? writeTightRole() : writeRole(bye)}
      </View>
      {children}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  role: { flexShrink: 0, maxWidth: '100%' },
  tight: { flexShrink: 1, minWidth: 0 },
  fitting: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    height: 16,
    // Phones cut a text to its row before they wrap it, unless that scrolls.
    overflow: Platform.OS === 'web' ? 'hidden' : 'scroll',
  },
  shorter: { flexDirection: 'row', flexGrow: 1, width: 0, height: 16, overflow: 'hidden' },
  whole: { flexShrink: 0 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  text: { ...Fonts.Styles.Body3, flexShrink: 1, lineHeight: 16, color: theme.secondaryText },
}));
