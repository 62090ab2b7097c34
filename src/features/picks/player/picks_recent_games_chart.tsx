/*
 * Draws a card with a player's recent games as bars against a line, with a title that counts how
 * often he went over or under it. One hook loads the games and another reads them from the same
 * sport and player, now as values for the wager type. The season's average comes from a separate
 * request, so it can fill in later than the bars. Failure, waiting and a season without finished
 * games each have their own view, shown only while there are no games. The columns under the bars
 * load the schedules that their opponents are read from.
 */
import { StyleSheet, View } from 'react-native';
import { isCollege } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { ScheduleVsText } from '@/features/players/marks/schedule_vs_text';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { getStatKeyFromWagerType, type PickOutcome, type WagerType } from '@/rules/picks';
import {
  getAverageStatsOrDefault,
  getPlayerAverageStats,
  type PlayerStatLine,
} from '@/state/player';
import { FailedView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { LineBars } from './line_bars';
import { useLoadRecentGames, useRecentGames } from './recent_games';

interface PicksRecentGamesChartProps {
  sport: string;
  playerId: string;
  wagerType: WagerType;
  /** The line's. */
  value?: number;
  /** The side that the user has picked: the title counts how often that would have come true. */
  outcome?: PickOutcome;
}

/**
 * Heights of the waiting bars, which double as their keys and so must all differ. They also have
 * to fit into the 200 of the waiting row.
 */
const PLACEHOLDERS = [60, 95, 140, 45, 120];

/**
 * Gives the average per game as text with one decimal, or a dash as long as there is nothing to
 * show.
 */
function useSeasonAverage(sport: string, playerId: string, statKey: string): string {
  const season = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season ?? '');
  const line = useAppSelector((state) =>
    getAverageStatsOrDefault(state, { sport, playerId, season }),
  );
  // Waits until the season is known, and asks only while the stored line has no player_id, which
  // marks it as the default and not a loaded one. The key names sport, player and season, so a
  // change of any of them counts as a different request.
  useLoadWhenMissing(
    `averages ${sport} ${playerId} ${season}`,
    (dispatch) => dispatch(getPlayerAverageStats(playerId, sport, season)),
    !line.player_id && !!season,
  );
  const total = line.stats[statKey];
  // The stored figure is a total, so it is divided by the games played: 1230 over 15 games gives
  // 82.0. Missing or zero games divide by 1, which avoids an infinite result. A total of 0 shows
  // as a dash, just like a missing one.
  return total ? (total / (line.stats.gp || 1)).toFixed(1) : '-';
}

/**
 * Counts strictly, so a game that landed exactly on the line is neither over nor under. For values
 * 50, 61, 70, 61, 80 and a line of 61 it gives "2 of 5 over 61", and with under picked "1 of 5
 * under 61". Without a picked side it counts the overs.
 */
function getTitle(values: readonly number[], line: number | undefined, outcome?: PickOutcome) {
  if (line === undefined) return 'Last five games';
  const isUnder = outcome === 'under';
  const count = values.filter((value) => (isUnder ? value < line : value > line)).length;
  return `${count} of ${values.length} ${isUnder ? 'under' : 'over'} ${line}`;
}

/** How often a player has beaten his line of late, and against whom. */
export function PicksRecentGamesChart(props: PicksRecentGamesChartProps) {
  const { sport, playerId, wagerType, value: line, outcome } = props;
  const styles = themed.useThemedStyles();
  const { loading, hasFailed, retry } = useLoadRecentGames(sport, playerId);
  // Values and games come from the same call, which is what lets the columns stand under their
  // bars by order alone.
  const { games, values, average } = useRecentGames(sport, playerId, wagerType);
  const statKey = getStatKeyFromWagerType(sport, wagerType) ?? '';
  const seasonAverage = useSeasonAverage(sport, playerId, statKey);

  // A failed load takes over the card only when there is nothing to draw; games that are already
  // there stay on screen.
  if (hasFailed && games.length === 0) return <FailedView isCompact onRetry={retry} />;
  // With no games, loading decides between the shimmer and the sentence, so the sentence can't
  // show while an answer is still awaited.
  if (games.length === 0) {
    return (
      <View style={styles.card}>
        {loading ? (
          <Row style={styles.waiting}>
            {PLACEHOLDERS.map((height) => (
              <ShimmerPlaceholder borderRadius={4} height={height} key={height} width={16} />
            ))}
          </Row>
        ) : (
          <AppText style={styles.detail}>None of his games this season is over yet.</AppText>
        )}
      </View>
    );
  }
  // From here on there is at least one game, which GameColumns relies on. With a line, the title
  // is the count and the small text below names the span: "Last five games" for exactly five, else
  // "This season".
  return (
    <View style={styles.card}>
      <Row style={styles.header}>
        <View style={styles.titles}>
          <AppText role="heading" style={styles.title}>
            {getTitle(values, line, outcome)}
          </AppText>
          {line !== undefined && (
            <AppText style={styles.detail}>
              {games.length === 5 ? 'Last five games' : 'This season'}
            </AppText>
          )}
        </View>
        <View>
          <Average label="L5" value={average} />
          <Average label="season" value={seasonAverage} />
        </View>
      </Row>
      <LineBars line={line} size="large" values={values} />
      <GameColumns games={games} hasLine={line !== undefined} sport={sport} playerId={playerId} />
    </View>
  );
}

/**
 * Takes the value as ready text, since a dash may stand in for a number.
 */
function Average({ value, label }: { value: string; label: string }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText style={[styles.detail, styles.average]}>
      <AppText inheritStyles style={styles.figure}>
        {value}
      </AppText>
      {` ${label}`}
    </AppText>
  );
}

interface GameColumnsProps {
  sport: string;
  playerId: string;
  /**
   * Must not be empty, as the season for the schedules is read from the first game.
   */
  games: readonly PlayerStatLine[];
  /**
   * With a line, the last column is set off in the primary text colour; without one all columns
   * look alike.
   */
  hasLine: boolean;
}

/** When and against whom the games under the bars were. */
function GameColumns({ sport, playerId, games, hasLine }: GameColumnsProps) {
  const styles = themed.useThemedStyles();
  const { primaryText, secondaryText } = useAppTheme();
  // Gives the position, and a team only for games that don't name one. The game's own team goes
  // first, so a player who has since moved is still shown with the side he played for then.
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]);
  // The games can span several season types, and each distinct one gets one loader: regular,
  // regular and post make two. All of them use the season of the first game.
  return (
    <FixedTextSize>
      {[...new Set(games.map((game) => game.season_type))].map((type) => (
        <ScheduleDataLoader key={type} season={games[0].season} seasonType={type} sport={sport} />
      ))}
      <View style={styles.columns}>
        {games.map((game, index) => {
          // The last index is the last bar as well, since both lists run in the same order.
          const color = hasLine && index === games.length - 1 ? primaryText : secondaryText;
          return (
            <View key={game.game_id} style={styles.column}>
              <AppText color={color} style={styles.date}>
                {dayjs(game.date).format('MMM D').toUpperCase()}
              </AppText>
              <ScheduleVsText
                atText="@ "
                color={color}
                gameId={game.game_id ?? undefined}
                isPicks
                position={player?.position ?? undefined}
                season={game.season}
                seasonType={game.season_type}
                sport={sport}
                style={styles.date}
                team={game.team ?? player?.team ?? undefined}
                useImageForOpponent={!isCollege(sport)}
                vsText="vs "
                week={game.week ?? undefined}
              />
            </View>
          );
        })}
      </View>
    </FixedTextSize>
  );
}

/**
 * The columns share the width equally, whatever their number, so that each keeps its place under a
 * bar; a long opponent text must not widen one at the cost of the others.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  waiting: { height: 200, alignItems: 'flex-end', justifyContent: 'space-around' },
  header: { alignItems: 'flex-start', gap: 12 },
  titles: { flex: 1 },
  title: { ...Fonts.Styles.H4, lineHeight: 26, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, lineHeight: 18, color: theme.secondaryText },
  average: { textAlign: 'right' },
  figure: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  columns: {
    flexDirection: 'row',
    paddingTop: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.gray500,
  },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  date: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: 16 },
}));
