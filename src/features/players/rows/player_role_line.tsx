import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useByeWeek } from '@/features/players/loaders/use_bye_week';
import { toRowColor } from '@/features/scores/row_colors';
import { getPlayerPositionFullText } from '@/rules/players';
import type { Player } from '@/state/player';
import { getColorForPosition } from '@/ui/positions';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { RoleText } from './role_text';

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
  /** Where a week's game is told, which says whether his team rests. */
  hidesBye?: boolean;
  /** Stands between the positions and the team. */
  separator?: string;
  /** What follows on the same line. */
  children?: ReactNode;
  /** What follows is never cut: where there is no room, the bye goes first, then all positions but one. */
  isTight?: boolean;
}

/** "RB, WR • BOS (7)": his positions, his team and, during football's season, its bye. */
export function PlayerRoleLine({
  sport,
  player,
  hasDot,
  isColored,
  season,
  hidesBye,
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
  return (
    <View style={styles.line}>
      {loader}
      <View style={[styles.line, isTight ? styles.tight : styles.role]}>
        {hasDot && <View style={[styles.dot, { backgroundColor: color }]} />}
        <RoleText
          bye={hidesBye ? undefined : bye}
          isTight={isTight}
          positionStyle={isColored ? { color } : undefined}
          positions={getPlayerPositionFullText(position, fantasy_positions)}
          separator={separator}
          style={styles.text}
          team={team}
        />
      </View>
      {children}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  role: { flexShrink: 0, maxWidth: '100%' },
  tight: { flexShrink: 1, minWidth: 0 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  text: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
}));
