/*
 * Shows the playoff bracket with a week selector above it at the right; the same week goes to
 * both, so the highlighted round follows whatever week the host passes in.
 */
import { StyleSheet, View } from 'react-native';
import { PlayoffBracket } from '../playoffs/playoff_bracket';
import { LeagueWeekSelector } from './weeks/league_week_selector';

interface Props {
  leagueId: string;
  sport: string;
  week: number;
}

/** The playoffs under the choice of a week, whose round stands out. */
export const LeagueMatchupPlayoffBracketWithSquad = ({ leagueId, sport, week }: Props) => (
  <View>
    <View style={styles.week}>
      <LeagueWeekSelector leagueId={leagueId} sport={sport} type="matchup" week={week} />
    </View>
    <PlayoffBracket highlightWeek={week} leagueId={leagueId} />
  </View>
);

const styles = StyleSheet.create({ week: { alignItems: 'flex-end' } });
