import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLeagueRound, useLeagueSport, useMyRosterId } from '../hooks';
import { TabScroll } from '../league_detail/tabs/tab_scroll';
import { RosterMatchup } from './roster_matchup';
import { LeagueWeekSelector } from './weeks/league_week_selector';
import { useSelectedWeek } from './weeks/week_events';

/** The user's matchup of the chosen week, from which a swipe leads to the league's others. */
export function MatchTab({ leagueId }: { leagueId: string }) {
  const sport = useLeagueSport(leagueId) ?? '';
  const week = useSelectedWeek('matchup', useLeagueRound(leagueId));
  const myRosterId = useMyRosterId(leagueId);
  // Another week has other pairings, and begins with the user's own again.
  const [chosen, setChosen] = useState<{ week: number; rosterId: number }>();
  if (chosen && chosen.week !== week) setChosen(undefined);

  return (
    <TabScroll>
      <View style={styles.week}>
        <LeagueWeekSelector
          disableExtraRightPadding
          leagueId={leagueId}
          sport={sport}
          type="matchup"
          week={week}
        />
      </View>
      <RosterMatchup
        leagueId={leagueId}
        onChangeRosterId={(rosterId) => setChosen({ week, rosterId })}
        rosterId1={chosen?.rosterId ?? myRosterId}
        week={week}
        showSwiper
      />
    </TabScroll>
  );
}

const styles = StyleSheet.create({ week: { alignItems: 'center' } });
