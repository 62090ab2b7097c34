/*
 * Lays a picture of the swipe over a real matchup header of the league's current week, all inside
 * SwipeOverlay, which marks the hint as seen and closes it.
 */
import { StyleSheet, View } from 'react-native';
import { tutorialImages } from '@/assets/catalogues/tutorials';
import { useAppSelector } from '@/core/store';
import { getMyRosterId, getSortedUniqueMatchupsInLeague } from '@/state/league';
import { Picture } from '@/ui/images';
import { useLeagueRound, useLeagueSport } from '../hooks';
import { LeagueMatchupHeader } from '../matchups/header/league_matchup_header';
import { SwipeOverlay } from './swipe_overlay';

/** Shows, on the week's first matchup, that matchups can be swiped. */
export function MatchupSwipeTutorialScreen({ leagueId }: { leagueId: string }) {
  const week = useLeagueRound(leagueId);
  const sport = useLeagueSport(leagueId);
  // The user's own roster id goes into the sorting, and the first matchup of the result is taken.
  // An empty list gives undefined, and then the header is left out while the swipe picture still
  // shows. The test below is against undefined, so an id of 0 would count as a team.
  const rosterId = useAppSelector(
    (state) =>
      getSortedUniqueMatchupsInLeague(state, leagueId, week, getMyRosterId(state, leagueId))[0]
        ?.roster_id,
  );
  return (
    <SwipeOverlay seenKey="matchupSwipeTutorial">
      {rosterId !== undefined && (
        <View style={styles.matchup}>
          <LeagueMatchupHeader
            interactable={false}
            leagueId={leagueId}
            rosterId1={rosterId}
            showMaxPoints={sport === 'nfl'}
            week={week}
          />
        </View>
      )}
      <Picture source={tutorialImages.matchup_swipe} style={styles.swipe} />
    </SwipeOverlay>
  );
}

const styles = StyleSheet.create({
  // Over the card of the league beneath, which stands under the tabs and the week.
  matchup: { position: 'absolute', top: 92, left: 12, right: 12 },
  swipe: { position: 'absolute', top: 236 },
});
