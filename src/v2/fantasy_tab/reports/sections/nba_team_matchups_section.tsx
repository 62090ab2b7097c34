/*
 * Shows the week's basketball matchups, each as a card with both teams, their points and the best
 * scoring starter of the two. The section receives one leg per matchup and loads the week's player
 * lines; each card then finds the opposing leg in the store and works out its MVP from those
 * lines. Team names and records come from the report, while points come from the legs, so the two
 * sources meet in the card.
 */
import { StyleSheet, View } from 'react-native';
import { type RootState, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getLegPoints, listStarters } from '@/rules/matchups';
import { getShortName } from '@/rules/players';
import { getRosterMatchup, type Matchup } from '@/state/league';
import type { Player } from '@/state/player';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { useLeagueWeek } from '../../matchups/weeks/use_league_week';
import { calcScoreOnce, getPlayerWeek } from '../../rosters/player_week';
import { GOLD, ReportAvatar, ReportSection, ReportText, useReportTheme } from '../report_parts';
import { describeTeam, formatScore, type ReportProps } from '../report_record';
import { RecordLine } from './standings_section';

interface WeekProps extends ReportProps {
  week: number;
}

export function NbaTeamMatchupsSection({
  matchups,
  ...props
}: WeekProps & { matchups: Matchup[] }) {
  // The players' lines tell who was most valuable.
  useLeagueWeek(props.leagueId, props.week);
  return (
    <ReportSection title="TEAM MATCHUPS & MVP">
      {matchups.map((leg) => (
        <MatchupCard key={leg.roster_id} {...props} matchup1={leg} />
      ))}
    </ReportSection>
  );
}

/** The starter of either team who scored most; nobody until their lines are here. */
function findMvp(state: RootState, leagueId: string, legs: Matchup[]) {
  const scoring = state.league.leaguesMap[leagueId]?.scoring_settings;
  // The best starts at 0 and gives way only to a higher score. Nobody is named while all scores
  // are 0, and in a tie the earlier starter stays: with 41, 52 and 52 it is the first 52, and the
  // first leg's starters are seen first.
  let best: { player?: Player; rosterId?: number; points: number } = { points: 0 };
  // Starters without an entry in the leg's player map are passed over, since the inner flatMap
  // turns them into nothing.
  for (const leg of legs) {
    for (const player of listStarters(leg).flatMap((id) => leg.player_map?.[id] ?? [])) {
      const { line } = getPlayerWeek(state, {
        leagueId,
        week: leg.round,
        player,
        rosterId: leg.roster_id,
      });
      const points = calcScoreOnce('nba', line?.stats, scoring);
      if (points > best.points) best = { player, rosterId: leg.roster_id, points };
    }
  }
  return best;
}

function MatchupCard({ leagueId, report, week, matchup1 }: WeekProps & { matchup1: Matchup }) {
  const { theme, grounds } = useReportTheme();
  const { opponentLeg } = useAppSelector((state) =>
    getRosterMatchup(state, leagueId, week, matchup1.roster_id),
  );
  // Without an opponent the card has a single row, and the MVP is sought in that team alone.
  const legs = opponentLeg ? [matchup1, opponentLeg] : [matchup1];
  // findMvp builds a new object on each run, so its fields are compared instead of the object; a
  // plain selector would see a change after every store update.
  const {
    player,
    rosterId = 0,
    points,
  } = useAppSelectorShallowEqual((state) => findMvp(state, leagueId, legs));
  // The lower score is written in the quiet colour: at 110 to 104 that is the 104. In a tie
  // neither is below the highest, and both stay strong.
  const highest = Math.max(...legs.map(getLegPoints));

  return (
    <View style={[styles.card, { backgroundColor: grounds.card }]}>
      {legs.map((leg) => {
        const team = describeTeam(report, leg.roster_id);
        // A team that the report's standings lack is shown without its record.
        const entry = report.standings?.find(({ roster_id }) => roster_id === leg.roster_id);
        return (
          <Row key={leg.roster_id} style={styles.row}>
            <ReportAvatar team={team} width={32} />
            <View style={styles.fill}>
              <ReportText look="strong">{team.teamName}</ReportText>
              {entry && <RecordLine entry={entry} />}
            </View>
            <ReportText isQuiet={getLegPoints(leg) < highest} look="name">
              {formatScore(getLegPoints(leg))}
            </ReportText>
          </Row>
        );
      })}
      {player && (
        <Row style={[styles.row, styles.mvp, { backgroundColor: theme.weeklyReportDefaultColor }]}>
          <ReportText color={GOLD} look="label" style={styles.label}>
            MVP
          </ReportText>
          <PlayerImage playerId={player.player_id} sport="nba" usePhoto width={24} />
          <ReportText look="strong">{getShortName(player)}</ReportText>
          <ReportText isQuiet look="small" style={styles.fill}>
            {describeTeam(report, rosterId).teamName}
          </ReportText>
          <ReportText look="strong">{formatScore(points)}</ReportText>
        </Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 4, borderRadius: 12, overflow: 'hidden' },
  row: { gap: 8, paddingVertical: 6, paddingHorizontal: 12 },
  fill: { flex: 1, minWidth: 0 },
  mvp: { marginTop: 4 },
  label: { width: 32, textAlign: 'center' },
});
