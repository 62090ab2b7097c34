import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import type { DraftboardCell } from '@/rules/draft';
import { getByeWeek } from '@/state/team';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { PlayOnce } from '@/ui/motion';
import { PlayerImage } from '@/ui/player_image';
import { getColorForPositionDraftboard } from '@/ui/positions';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { getTextForPosition } from '@/utils/position_names';
import { useRoom } from '../room';
import { CELL_HEIGHT, getCellWidth } from './board_sizes';

/** Where the draft goes on from a cell. */
export type Direction = 'left' | 'right' | 'down';

export interface BoardCellProps {
  cell: DraftboardCell;
  isCurrent: boolean;
  isOwnColumn: boolean;
  isKeeper: boolean;
  /** Who holds the pick, where that isn't the column's team. */
  holder?: { name: string; isOwn: boolean };
  direction?: Direction;
  /** What a press does, if anything. */
  openCell: (cell: DraftboardCell, row: number, column: number) => (() => void) | undefined;
  row: number;
  column: number;
}

const LOL_COLORS: Partial<Record<string, string>> = {
  TOP: '#EF74A1',
  JUN: '#57D6CE',
  MID: '#C898F8',
  ADC: '#EF925F',
  SUP: '#56CAF8',
};
const ARROWS = { right: 'arrow-forward', down: 'arrow-down', left: 'arrow-back' } as const;
const NAVY = '#022047';
/** Behind a colour: so much of it is seen. */
const FAINT = 'b3';

function describePlayer({ metadata }: DraftboardCell, bye: number | undefined) {
  const { position = '', team = '', first_name = '', last_name = '' } = metadata ?? {};
  const role = `${getTextForPosition(position)}${team && ` - ${team}`}`;
  const roleAndBye = team && bye ? `${role} (${bye})` : role;
  return { position, role, roleAndBye, first_name, last_name };
}

/** A new pick is lit up for a moment. */
const GLOW = [0, 0.8, 0.5, 0.2, 0];
const GLOW_TIME = Duration.milliseconds(1200);

/** A player who goes by a handle, with whoever stands in for him. */
function LolNames({ cell }: { cell: DraftboardCell }) {
  const styles = themed.useThemedStyles();
  const { sport } = useRoom();
  const { player_id: playerId, metadata } = cell;
  const { team = '', position = '', username = '' } = metadata ?? {};
  const substitute = useAppSelector(({ player }) => {
    const ids = player.depthCharts[sport]?.[team]?.[position];
    const other = ids?.find((id) => id !== playerId);
    return other ? player.playerInfoMap[sport]?.[other] : undefined;
  });
  const photo = { sport, team, hideTeamLogo: true, usePhoto: true } as const;
  return (
    <>
      <AutoShrinkText
        style={[styles.lastName, styles.besideArrow]}
        text={substitute ? `${username} +` : username}
      />
      {substitute && (
        <AppText mayEnd numberOfLines={1} style={[styles.firstName, styles.besidePhotos]}>
          {substitute.metadata?.username}
        </AppText>
      )}
      <Row style={styles.photos}>
        {substitute && <PlayerImage {...photo} playerId={substitute.player_id} width={16} />}
        <PlayerImage {...photo} playerId={playerId} width={18} />
      </Row>
    </>
  );
}

/** One place of the board: the pick that was made there, or what is known of it before. */
export const BoardCell = memo(function BoardCell(props: BoardCellProps) {
  const { cell, isCurrent, isOwnColumn, isKeeper, holder, direction, openCell, row, column } =
    props;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { sport, season, type, week } = useRoom();
  const isAuction = type === 'auction';
  const width = getCellWidth(type);
  const isFilled = !!cell.player_id;
  const [wasOpen] = useState(!isFilled);
  const bye = useAppSelector((state) =>
    week ? undefined : getByeWeek(state, sport, season, cell.metadata?.team),
  );
  if (cell.isExtraSlot) return <View style={{ width, height: CELL_HEIGHT }} />;

  const { position, role, roleAndBye, first_name, last_name } = describePlayer(cell, bye);
  const isLol = isLeagueOfLegends(sport);
  const isDefense = isAuction && position === 'DEF';
  const color = isLol ? LOL_COLORS[position] : getColorForPositionDraftboard(position);
  const onTheClock = toLegible(theme.mint, theme.white);
  const backgroundColor =
    (isCurrent && onTheClock) ||
    (isFilled && color) ||
    (isOwnColumn ? theme.backgroundCard : theme.backgroundDark);
  const quiet = isFilled && !isCurrent ? NAVY : isCurrent ? theme.white : theme.secondaryText;
  const corner = isAuction
    ? cell.metadata?.amount
      ? `$${cell.metadata.amount}`
      : getTextForPosition(cell.position).toUpperCase()
    : `${cell.pickRound}.${cell.pickInRound}`;
  const ink = isCurrent ? theme.white : NAVY;
  const icon = isLol && isFilled ? getLolPositionIcon(position) : undefined;
  const onPress = openCell(cell, row, column);

  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      style={{ width, height: CELL_HEIGHT, padding: 1 }}
    >
      <View style={[styles.cell, { backgroundColor }, isCurrent && styles.current]}>
        {isFilled && wasOpen && (
          <PlayOnce duration={GLOW_TIME} property="opacity" style={styles.glow} values={GLOW} />
        )}
        {holder && (
          <Row style={[styles.traded, holder.isOwn && styles.tradedToUser]}>
            <Icon color={theme.white} name="arrow-forward" size={8} />
            <AppText ellipsizeMode="middle" mayEnd numberOfLines={1} style={styles.holder}>
              {holder.name}
            </AppText>
          </Row>
        )}
        <Row style={styles.top}>
          {icon && <Picture size={9} source={icon} style={styles.faint} />}
          {isFilled && (
            <View style={styles.role}>
              <AutoShrinkText
                shorter={role}
                style={[styles.roleText, { color: ink }]}
                text={roleAndBye}
              />
            </View>
          )}
          <AppText color={quiet} style={styles.corner}>
            {corner}
          </AppText>
        </Row>
        {isFilled && isLol && <LolNames cell={cell} />}
        {isFilled && !isLol && (
          <>
            <AutoShrinkText
              style={[styles.firstName, { color: ink }]}
              text={isDefense ? cell.metadata?.team : first_name}
            />
            <AutoShrinkText
              style={[styles.lastName, { color: ink }]}
              text={isDefense ? 'Defense' : last_name}
            />
          </>
        )}
        {isCurrent && !isFilled && !isAuction && (
          <Row style={styles.clock}>
            <Icon color={theme.white} name="time" size={12} />
            <AppText numberOfLines={2} style={styles.onTheClock}>
              {localize(KEYS.draftboard.box.onTheClock).toUpperCase()}
            </AppText>
          </Row>
        )}
        {direction && !isKeeper && (
          <Icon
            color={(isFilled || isCurrent ? NAVY : theme.gray500) + FAINT}
            name={ARROWS[direction]}
            size={10}
            style={[styles.arrow, isFilled && (holder ? styles.belowHolder : styles.aboveName)]}
          />
        )}
        {isKeeper && <LockBadge />}
      </View>
    </Touchable>
  );
});

/** Marks a player who was kept from the season before. */
export function LockBadge() {
  const styles = themed.useThemedStyles();
  return (
    <Center style={styles.lock}>
      <Icon color={NAVY} name="lock-closed" size={9} />
    </Center>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  // Nothing is clipped, turned or translucent here: on a full board each would cost more than all the
  // rest of the drawing.
  cell: { flex: 1, borderRadius: 6, paddingHorizontal: 4, paddingTop: 3 },
  current: { borderWidth: 1.5, borderColor: theme.mint, paddingHorizontal: 2.5, paddingTop: 1.5 },
  glow: { ...StyleSheet.absoluteFill, borderRadius: 6, backgroundColor: theme.white },
  traded: {
    gap: 2,
    height: 11,
    marginTop: -3,
    marginHorizontal: -4,
    paddingHorizontal: 4,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: toLegible('#A3BBD3', theme.white),
  },
  tradedToUser: { backgroundColor: '#000000' },
  holder: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 9,
    lineHeight: 11,
    flex: 1,
    color: theme.white,
  },
  top: { gap: 2, minHeight: 11 },
  faint: { opacity: 0.6 },
  role: { flex: 1 },
  roleText: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 9, lineHeight: 11, letterSpacing: -0.3 },
  corner: {
    fontFamily: Fonts.INTER_MEDIUM,
    fontSize: 9,
    lineHeight: 11,
    letterSpacing: -0.3,
    marginLeft: 'auto',
  },
  firstName: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 10, lineHeight: 12, color: NAVY },
  lastName: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, lineHeight: 16, color: NAVY },
  besideArrow: { marginRight: 10 },
  besidePhotos: { marginRight: 32 },
  photos: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderBottomRightRadius: 6,
    overflow: 'hidden',
  },
  clock: { gap: 5, flex: 1, paddingLeft: 4, paddingRight: 14, paddingBottom: 4 },
  onTheClock: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 9,
    lineHeight: 11,
    flex: 1,
    color: theme.white,
  },
  arrow: { position: 'absolute', right: 4, bottom: 3 },
  // Beside a first name there is room, while a last name needs the whole line.
  aboveName: { top: 15, bottom: 'auto' },
  belowHolder: { top: 23, bottom: 'auto' },
  lock: {
    position: 'absolute',
    right: 3,
    top: 14,
    width: 13,
    height: 13,
    borderRadius: 7,
    backgroundColor: theme.white,
  },
}));
