/*
 * Loads a past season's league and shows its playoff bracket, or a loading or failure view in its
 * place. The league comes first because its answer holds the sport that the detail load needs.
 */
import { StyleSheet, View } from 'react-native';
import { getLeague, getLeagueDetail } from '@/state/league';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { PlayoffBracket } from '../../playoffs/playoff_bracket';
import { HistoryCard } from './history_card';

/** Where most playoffs lie. The bracket asks for any other week itself. */
const USUAL_WEEKS = [13, 14, 15, 16, 17];

/** The brackets of a past season, whose league is loaded for them. */
export function PlayoffsCard({ leagueId }: { leagueId: string }) {
  // The league id is part of the load's name, which keeps the loads of different seasons apart.
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `past playoffs ${leagueId}`,
    async (dispatch) => {
      const answer = await dispatch(getLeague(leagueId, true));
      // This is false on errors and undefined without a league; either way the detail load is
      // skipped and the answer goes back as it came.
      const sport = !answer.errors && answer.league?.sport;
      if (sport) await dispatch(getLeagueDetail(leagueId, USUAL_WEEKS, true, sport));
      return answer;
    },
  );

  // Loading is checked first, so a failure shows only when no load is running. The bracket is
  // mounted only once neither holds.
  function renderBracket() {
    if (loading) return <LoadingView />;
    return hasFailed ? <FailedView onRetry={retry} /> : <PlayoffBracket leagueId={leagueId} />;
  }

  return (
    <HistoryCard title="PLAYOFFS">
      <View style={styles.bracket}>{renderBracket()}</View>
    </HistoryCard>
  );
}

const styles = StyleSheet.create({ bracket: { paddingHorizontal: 16, paddingBottom: 10 } });
