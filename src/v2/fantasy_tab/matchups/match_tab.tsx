/*
 * Puts a week selector above the roster matchup of one league, inside a scrolling tab. The object
 * from useShownMatchup supplies the selector's week and is also spread into RosterMatchup, so both
 * parts stay on the same week.
 */
import { StyleSheet, View } from 'react-native';
import { InTurn } from '@/ui/layout';
import { useLeagueSport } from '../hooks';
import { TabScroll } from '../league_detail/tabs/tab_scroll';
import { RosterMatchup } from './roster_matchup';
import { useShownMatchup } from './use_shown_matchup';
import { LeagueWeekSelector } from './weeks/league_week_selector';

/** The user's matchup of the chosen week, from which a swipe leads to the league's others. */
export function MatchTab({ leagueId }: { leagueId: string }) {
  const sport = useLeagueSport(leagueId) ?? '';
  // It is spread into RosterMatchup before leagueId, so the tab's own league wins should the
  // object carry one as well.
  const matchup = useShownMatchup(leagueId);

  return (
    <TabScroll>
      <View style={styles.week}>
        <InTurn>
          <LeagueWeekSelector
            disableExtraRightPadding
            leagueId={leagueId}
            sport={sport}
            type="matchup"
            week={matchup.week}
          />
        </InTurn>
      </View>
      <RosterMatchup {...matchup} leagueId={leagueId} showSwiper />
    </TabScroll>
  );
}

const styles = StyleSheet.create({ week: { minHeight: 44, alignItems: 'center' } });
