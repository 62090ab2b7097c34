/*
 * Shows the defensive ranks of the opponents a club meets in a week, with fixed labels on the left
 * and a column per opponent in a strip that scrolls sideways. The opponents come from the props,
 * else from the schedule, else from the week's scores. Those without ranks are left out, and if
 * none remain the panel isn't drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useDefenseRanks } from '@/features/players/loaders/use_defense_ranks';
import { useSchedule } from '@/features/scores/loaders/schedule_data_loader';
import { toRowColor } from '@/features/scores/row_colors';
import { getNbaDefenseRankingColor } from '@/rules/games';
import { getSeasonLabel } from '@/rules/players';
import { getNbaOpponentsForWeek } from '@/state/score';
import { getFiguresSeason } from '@/state/sport_info';
import { Row } from '@/ui/layout';
import { TeamLogo } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { panelTexts, ResearchPanel } from './research_panel';
import { getOpponent, getScheduledGames } from './week_games';

interface NbaOpponentDefenseResearchProps {
  sport: string;
  season: string;
  week: number;
  team: string;
  positions: readonly string[];
  /** Those of the schedule, or of the week's scores, unless given. */
  opponents?: readonly string[];
}

/** How well the week's opponents defend: against his positions, overall, and at which pace. */
export function NbaOpponentDefenseResearch(props: NbaOpponentDefenseResearchProps) {
  const { sport, season, week, team, positions } = props;
  const texts = panelTexts.useThemedStyles();
  // The opponents belong to season but the ranks to this one, which can be an earlier season. The
  // title names it when the two differ.
  const rankingSeason = useAppSelector((state) => getFiguresSeason(state, sport, season));
  const planned = useAppSelector((state) => getScheduledGames(state, props, week));
  const ofScores = useAppSelector((state) => getNbaOpponentsForWeek(state, season, week, team));
  // The schedule wins as soon as it has a game for the week. It gives one entry per game, so a
  // club met twice gets two columns, which is why a column's key is its index and not its name.
  const ofWeek = planned.length > 0 ? planned.map((game) => getOpponent(game, team)) : ofScores;
  useSchedule(sport, season);
  // Until the ranks are there the empty object makes the filter below drop all opponents, so the
  // panel stays away.
  const ranks = useDefenseRanks(sport, rankingSeason) ?? {};
  // This also protects the lookup of a rank further down, which would throw for an opponent
  // without an entry.
  const opponents = (props.opponents ?? ofWeek).filter((opponent) => ranks[opponent]);
  if (opponents.length === 0) return null;

  // Runs in step with labels, so a change to one needs the same change in the other, or ranks
  // would stand beside the wrong label. For PG and SG the lines are VS. PG, VS. SG, OVERALL and
  // PACE.
  const keys = [...positions, 'overall', 'pace'];
  const labels = [...positions.map((position) => `VS. ${position}`), 'OVERALL', 'PACE'];
  const ofSeason = rankingSeason === season ? '' : ` (${getSeasonLabel(sport, rankingSeason)})`;
  return (
    <ResearchPanel title={`OPPONENT DEFENSIVE RANKINGS${ofSeason}`}>
      <Row style={styles.table}>
        <View style={styles.labels}>
          {['RANK', ...labels].map((label) => (
            <AppText key={label} style={[texts.label, styles.line]}>
              {label}
            </AppText>
          ))}
        </View>
        <ScrollView
          contentContainerStyle={styles.strip}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          tabIndex={0}
        >
          {opponents.map((opponent, index) => (
            <View key={index} style={styles.column}>
              <Row style={styles.head}>
                <TeamLogo sport="nba" style={styles.logo} team={opponent} useInitials={false} />
                <AppText style={[texts.label, styles.line]}>{opponent}</AppText>
              </Row>
              {keys.map((key) => {
                // A missing rank becomes an empty text of the usual height, so the ranks below it
                // stay beside their labels.
                const rank = ranks[opponent][key];
                const color = toRowColor(getNbaDefenseRankingColor(rank, key === 'pace'));
                return (
                  <AppText color={color} key={key} style={[texts.value, styles.line]}>
                    {rank ? `#${rank}` : ''}
                  </AppText>
                );
              })}
            </View>
          ))}
        </ScrollView>
      </Row>
    </ResearchPanel>
  );
}

/**
 * The labels and the strip are separate views, and the shared line height of 28 is what keeps
 * their lines level.
 */
const styles = StyleSheet.create({
  table: { paddingVertical: 6 },
  labels: { width: 72, paddingLeft: 12 },
  strip: { flexGrow: 1 },
  column: { minWidth: 60, flexGrow: 1, alignItems: 'center' },
  head: { gap: 4 },
  logo: { width: 16, height: 16 },
  line: { height: 28, lineHeight: 28 },
});
