import { type ComponentProps, memo } from 'react';
import { Animated, View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getPlayerName, getShortName } from '@/rules/players';
import { useAppFullWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { PAINTED_APART, Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';
import { type DraftPanelPlayer, DraftPlayerLine, usePool } from '../panel';
import { useRoom } from '../room';
import { DraftButton } from './draft_button';
import { QueueToggle } from './queue_toggle';
import { StatColumns } from './stat_columns';

export const ROW_HEIGHT = 58;
export const SUBSTITUTE_HEIGHT = 36;
const IDENTITY_WIDTH = 270;
/** With his week's game, or with his photo. */
const WIDE_IDENTITY = 308;

interface DraftPlayerRowProps {
  entry: DraftPanelPlayer;
  pointsKey: string;
  sortBy: string;
  auctionValue?: number;
  /** The user's next pick would fall here, if all above were taken first. */
  upcoming?: { round: number; overall: number };
  /** How far the list is scrolled sideways. */
  xOffset: Animated.Value;
}

/** Names the player while only his numbers are in view. */
function PinnedName({ entry, xOffset }: Pick<DraftPlayerRowProps, 'entry' | 'xOffset'>) {
  const styles = themed.useThemedStyles();
  const { sport } = useRoom();
  const { player, team } = entry;
  const position = player?.position ?? '';
  const opacity = xOffset.interpolate({
    inputRange: [125, 145],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View
      aria-hidden
      style={[styles.pinned, { opacity, transform: [{ translateX: xOffset }] }]}
    >
      <AppText style={styles.pinnedName}>{player && getShortName(player).toUpperCase()}</AppText>
      <View
        style={[styles.dot, { backgroundColor: getColorForPosition(position, '#fff', sport) }]}
      />
      <AppText style={styles.pinnedRole}>
        {`${getTextForPosition(position)}${team ? ` - ${team}` : ''}`}
      </AppText>
    </Animated.View>
  );
}

function UpcomingPick({
  upcoming,
  xOffset,
}: Required<Pick<DraftPlayerRowProps, 'upcoming' | 'xOffset'>>) {
  const styles = themed.useThemedStyles();
  const { width } = useAppFullWindowDimensions();
  const opacity = xOffset.interpolate({
    inputRange: [0, 50],
    outputRange: [1, 0.3],
    extrapolate: 'clamp',
  });
  const { round, overall } = upcoming;
  return (
    <Animated.View
      style={[styles.upcoming, { width, opacity, transform: [{ translateX: xOffset }] }]}
    >
      <View style={styles.line} />
      <AppText style={styles.upcomingText}>
        {localize(KEYS.draftboard.playerList.projPick, { round, overall })}
      </AppText>
      <View style={styles.line} />
    </Animated.View>
  );
}

type Columns = Omit<ComponentProps<typeof StatColumns>, 'entry' | 'position'>;

interface SubstitutesProps {
  entry: DraftPanelPlayer;
  /** Their numbers stand under his. */
  columns?: Columns;
}

/** Those who stand in for a League of Legends player, each on a line of his own that hangs from his. */
export function Substitutes({ entry, columns }: SubstitutesProps) {
  const styles = themed.useThemedStyles();
  const { sport } = useRoom();
  const pool = usePool();
  const ids = useSubstitutes(entry);
  const players = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  return ids.map((id, index) => {
    const player = players?.[id];
    const own = pool.players[id];
    if (!player) return null;
    return (
      <Row key={id} style={styles.substitute}>
        <Row style={styles.substituteName}>
          <View style={[styles.link, index < ids.length - 1 && styles.through]}>
            <Picture size={16} source={lolImages.substitute_link_dark} />
          </View>
          {own && (
            <FixedTextSize>
              <AppText style={styles.rank}>{own.rank}</AppText>
            </FixedTextSize>
          )}
          <DraftPlayerLine photoWidth={24} player={player} />
        </Row>
        {columns && own && (
          <FixedTextSize>
            <StatColumns
              {...columns}
              entry={{ ...own, isHideAdp: entry.isHideAdp }}
              hidesLabels
              position={player.position ?? ''}
            />
          </FixedTextSize>
        )}
      </Row>
    );
  });
}

const NOBODY: readonly string[] = [];

export function useSubstitutes({
  player_id: playerId,
  team,
  player,
}: Pick<DraftPanelPlayer, 'player_id' | 'team' | 'player'>): readonly string[] {
  const { sport } = useRoom();
  const chart = useAppSelector((state) =>
    isLeagueOfLegends(sport)
      ? state.player.depthCharts[sport]?.[team ?? '']?.[player?.position ?? '']
      : undefined,
  );
  return chart?.filter((id) => id !== playerId) ?? NOBODY;
}

/** A player of the pool: to be drafted or queued, with his numbers beside him. */
export const DraftPlayerRow = memo(function DraftPlayerRow({
  entry,
  xOffset,
  upcoming,
  ...columns
}: DraftPlayerRowProps) {
  const styles = themed.useThemedStyles();
  const { sport, week } = useRoom();
  const substitutes = useSubstitutes(entry);
  const hasPhoto = isLeagueOfLegends(sport);
  const { player, player_id: playerId, rank, team } = entry;
  if (!player) return <View style={styles.row} />;
  const position = entry.position ?? player.position ?? '';
  const name = getPlayerName(player);
  const height = ROW_HEIGHT + SUBSTITUTE_HEIGHT * substitutes.length;
  return (
    <View style={{ height }}>
      <Row style={styles.row}>
        <Row
          style={[styles.identity, { width: week || hasPhoto ? WIDE_IDENTITY : IDENTITY_WIDTH }]}
        >
          <DraftButton playerId={playerId} playerName={name} position={position} />
          <FixedTextSize>
            <AppText style={styles.rank}>{rank}</AppText>
          </FixedTextSize>
          <DraftPlayerLine photoWidth={hasPhoto ? 30 : undefined} player={player} team={team} />
          <QueueToggle playerId={playerId} playerName={name} />
        </Row>
        <FixedTextSize>
          <StatColumns {...columns} entry={entry} position={position} />
        </FixedTextSize>
      </Row>
      <FixedTextSize>
        <PinnedName entry={entry} xOffset={xOffset} />
      </FixedTextSize>
      {substitutes.length > 0 && <Substitutes columns={columns} entry={entry} />}
      {upcoming && (
        <FixedTextSize>
          <UpcomingPick upcoming={upcoming} xOffset={xOffset} />
        </FixedTextSize>
      )}
    </View>
  );
});

const themed = createThemedStyleSheet((theme) => ({
  row: { ...PAINTED_APART, height: ROW_HEIGHT },
  identity: { gap: 6, paddingLeft: 12 },
  rank: {
    ...Fonts.Styles.Body3,
    minWidth: 22,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.secondaryText,
  },
  pinned: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderBottomRightRadius: 8,
    backgroundColor: theme.backgroundDark,
    pointerEvents: 'none',
  },
  pinnedName: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 10,
    lineHeight: 13,
    color: theme.primaryText,
  },
  pinnedRole: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 9, color: theme.secondaryText },
  dot: { width: 6, height: 6, borderRadius: 3 },
  upcoming: {
    position: 'absolute',
    left: 0,
    bottom: -7,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
  line: { flex: 1, height: 1, backgroundColor: '#00ceb8' },
  upcomingText: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 14, color: '#06CEB8' },
  // Closer to his line than to the next one, and clear of the upcoming pick between them.
  substitute: { top: -8, height: SUBSTITUTE_HEIGHT },
  substituteName: { width: WIDE_IDENTITY, height: SUBSTITUTE_HEIGHT, gap: 6, paddingLeft: 88 },
  link: { width: 20, height: SUBSTITUTE_HEIGHT, justifyContent: 'center', paddingLeft: 2 },
  through: { borderLeftWidth: 1, borderColor: theme.gray500 },
}));
