/*
 * Draws a team's depth chart as rows of pressable names, in one section for offense and one for
 * defense. The chart in the store holds player ids by position, so the outer component loads it
 * together with the sport's players, and each section then joins the two. Ids without a known
 * player are dropped, and so are the positions and sections left empty by that.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { type DepthChartRow, getPlayerName, groupDepthChartPositions } from '@/rules/players';
import { getAllPlayers, getDepthChart } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';
import { CARD_INSET, CardSection } from '../card_section';

interface TeamDepthChartProps {
  sport: string;
  team: string;
  /** Is marked, and leads nowhere: the card is his. */
  playerId?: string;
  /**
   * Gets the charted team along with the pressed player's id.
   */
  onPressPlayer: (playerId: string, team: string) => void;
}

function Group({
  title,
  rows = [],
  ...chart
}: TeamDepthChartProps & { title: string; rows?: DepthChartRow[] }) {
  const { sport, team, playerId, onPressPlayer } = chart;
  const styles = themed.useThemedStyles();
  const { secondaryText, backgroundDark } = useAppTheme();
  const known = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  // An empty array adds nothing to a flatMap, which is how unknown ids and empty positions vanish
  // without a second filter. With ids 1, 2 and 3, of which 2 is unknown, the row shows 1 and 3 in
  // that order.
  const filled = rows.flatMap(({ position, playerIds }) => {
    const players = playerIds.flatMap((id) => known?.[id] ?? []);
    // A position without a colour of its own takes the secondary text colour, and either one is
    // then adapted to the dark background.
    const color = getColorForPosition(position, secondaryText, sport) ?? secondaryText;
    return players.length ? { position, players, color: toLegible(color, backgroundDark) } : [];
  });
  // Keeps a title from standing over nothing. It must stay below the hooks, which have to run on
  // each render.
  if (!filled.length) return null;

  return (
    <CardSection title={title}>
      {filled.map(({ position, players, color }) => (
        <View key={position} style={styles.row}>
          <AppText color={color} style={styles.position}>
            {getTextForPosition(position)}
          </AppText>
          <View style={styles.names}>
            {players.map((player) => (
              <Touchable
                disabled={player.player_id === playerId}
                key={player.player_id}
                onPress={() => onPressPlayer(player.player_id, team)}
                style={[styles.chip, player.player_id === playerId && styles.own]}
              >
                <AppText style={styles.name}>{getPlayerName(player)}</AppText>
                <InjuryStatusBadge
                  injuryStatus={player.injury_status}
                  playerStatus={player.status}
                />
              </Touchable>
            ))}
          </View>
        </View>
      ))}
    </CardSection>
  );
}

/** A team's players by position, the starter first. */
export function TeamDepthChart(props: TeamDepthChartProps) {
  const { sport, team } = props;
  // Undefined until this team's chart is held.
  const chart = useAppSelector(({ player }) => player.depthCharts[sport]?.[team]);
  // The chart holds ids only.
  const hasNames = useAppSelector(({ player }) => sport in player.playerInfoMap);
  // Worked out before the load because its result is one of the load's conditions: when it yields
  // no groups, nothing is requested and both sections draw nothing.
  const groups = groupDepthChartPositions(sport, chart);
  // Both parts are requested even if just one is missing, and the failure of either fails the
  // whole load. The key names sport and team, so another team's chart counts as another load.
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `depth chart ${sport} ${team}`,
    (dispatch) =>
      Promise.all([dispatch(getDepthChart(team, sport)), dispatch(getAllPlayers(sport))]),
    !(chart && hasNames) && !!groups,
  );
  // Loading and failure take the place of both sections, so a chart is not drawn while its names
  // are still on the way.
  if (loading) return <LoadingView />;
  if (hasFailed) return <FailedView onRetry={retry} />;
  return (
    <>
      <Group {...props} rows={groups?.offense} title="DEPTH CHART" />
      <Group {...props} rows={groups?.defense} title="DEFENSE" />
    </>
  );
}

/**
 * Serves as the least height of a chip and as the line height of the position's label, so the
 * label stays level with the first line of chips when the names wrap.
 */
const CHIP_HEIGHT = 34;

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', paddingHorizontal: CARD_INSET },
  position: { ...Fonts.Styles.Menu, width: 40, lineHeight: CHIP_HEIGHT },
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  chip: {
    minHeight: CHIP_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  own: { borderColor: theme.mint },
  name: { ...Fonts.Styles.Body2, color: theme.primaryText },
}));
