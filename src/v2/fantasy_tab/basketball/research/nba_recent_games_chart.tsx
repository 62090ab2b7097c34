/*
 * Draws a player's last games as a table whose first line holds bars for their scores, with
 * opponent, date and stats beneath. If a game is chosen, its projection follows as a last column.
 * The lists games and scores run in parallel and are extended on the same condition, so a bar and
 * the figures under it belong to one game.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { buildGameDate, describeOpponent } from '@/features/player_card/game_log/daily_games';
import { getRecentGameStats, type PlayerStatLine } from '@/state/player';
import { getProjectionDataForGameId } from '@/state/score';
import { AppBasicTable, type TableCell } from '@/ui/tables';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';
import { getChartScale } from './chart_scale';
import type { SeasonPanelProps } from './nba_home_away_average_research';
import { PanelNote, PanelPlaceholder, panelTexts, ResearchPanel } from './research_panel';

interface NbaRecentGamesChartProps extends SeasonPanelProps {
  /**
   * The season in which the chosen game's projection is looked up. The past games come from
   * displaySeason, which can be an earlier one.
   */
  season: string;
  selectedGameId?: string;
  showPlaceholder?: boolean;
}

/**
 * The number of past games asked for. The chosen game comes on top of it, which makes six columns.
 */
const GAMES = 5;
const BAR_HEIGHT = 84;
const TITLE = 'RECENT GAMES';

/**
 * The order of the keys is the order of the rows.
 */
const STAT_ROWS = {
  sp: 'MIN',
  tpm: '3PM',
  pts: 'PTS',
  reb: 'REB',
  ast: 'AST',
  stl: 'STL',
  blk: 'BLK',
};

/**
 * Playing time is divided by 60 and rounded, so 2130 gives 35.5 and is shown as 36. Other stats
 * keep at most one decimal, and Number drops a trailing zero: 6.27 becomes 6.3 and 7 stays 7. A
 * missing stat counts as 0.
 */
const writeCount = ({ stats }: PlayerStatLine, key: string) =>
  key === 'sp' ? Math.round((stats?.sp ?? 0) / 60) : Number((stats?.[key] ?? 0).toFixed(1));

/** His last games as bars above their figures, and beside them what the chosen game promises. */
export function NbaRecentGamesChart(props: NbaRecentGamesChartProps) {
  const { sport, playerId, season, displaySeason, leagueId, selectedGameId } = props;
  const styles = themed.useThemedStyles();
  const texts = panelTexts.useThemedStyles();
  const recent = useAppSelector((state) =>
    getRecentGameStats(state, playerId, displaySeason, GAMES, sport, 'pts', leagueId),
  );
  // A missing projection becomes 0, as the scale and toFixed below need a number.
  const { gameData, projection = 0 } = useAppSelector((state) =>
    getProjectionDataForGameId(state, leagueId, playerId, season, sport, selectedGameId),
  );
  // Undefined means no extra column, and then no bar is drawn as projected either.
  const chosen = selectedGameId ? gameData : undefined;
  const games = chosen ? [...recent.games, chosen] : recent.games;
  const scores = chosen ? [...recent.scores, projection] : recent.scores;

  if (props.showPlaceholder || games.length === 0) {
    return (
      <ResearchPanel title={TITLE}>
        {props.showPlaceholder ? (
          <PanelPlaceholder height={160} />
        ) : (
          <PanelNote text="No games played yet" />
        )}
      </ResearchPanel>
    );
  }

  // Comes after the return for an empty list, for which Math.min would give Infinity. Scores of
  // 20, 30 and 40 set the scale from 18 to 42, so 30 stands at 12 / 24 = 0.5.
  const { shareOf } = getChartScale(scores);
  const bars = scores.map(
    (score, index): TableCell => ({
      containerStyle: styles.plot,
      // A share of 0.5 gives a bar of 4 + 42 = 46, and the 4 keeps a bar visible at a share of 0.
      // The chosen game is told by identity, as games holds the very same object.
      render: () => (
        <>
          <AppText style={texts.value}>{score.toFixed(1)}</AppText>
          <View
            style={[
              styles.bar,
              games[index] === chosen && styles.projected,
              { height: 4 + BAR_HEIGHT * shareOf(score) },
            ]}
          />
        </>
      ),
    }),
  );
  // Serves the label column and, by position in rows, the lines OPP and DATE. The undefined before
  // them belongs to the bars.
  const label = { textStyle: texts.label };
  return (
    <ResearchPanel title={TITLE}>
      <View style={styles.table} testID="recent-games">
        <AppBasicTable
          columns={[label, ...games.map(() => ({}))].map((column) => ({
            ...column,
            containerStyle: styles.cell,
          }))}
          data={[
            ['FPTS', ...bars],
            ['OPP', ...games.map(describeOpponent)],
            ['DATE', ...games.map((game) => (game === chosen ? 'PROJ' : buildGameDate(game)))],
            ...Object.entries(STAT_ROWS).map(([key, name]) => [
              name,
              ...games.map((game) => writeCount(game, key)),
            ]),
          ]}
          rows={[undefined, label, { ...label, containerStyle: styles.ruled }]}
        />
      </View>
    </ResearchPanel>
  );
}

/**
 * The plot's extra 28 make room for the bar's least height of 4, the gap and the score above it.
 * The 40 after mint is an alpha pair and needs a six-digit hex colour.
 */
const themed = createThemedStyleSheet((theme) => ({
  table: { padding: 6, paddingVertical: 10 },
  cell: { paddingHorizontal: 0, paddingVertical: 3 },
  plot: { height: BAR_HEIGHT + 28, justifyContent: 'flex-end', gap: 3 },
  bar: { width: 26, borderRadius: 4, backgroundColor: theme.yellow },
  projected: { borderWidth: 1, borderColor: theme.mint, backgroundColor: `${theme.mint}40` },
  ruled: { marginBottom: 4, paddingBottom: 4, borderBottomWidth: 1, borderColor: theme.gray600 },
}));
