/*
 * Stacks the parts of a league's match tab in one scrolling column: a promotion, the renewal card
 * and the matchup. `useShownMatchup` settles which matchup is meant, and its result goes on to
 * `RosterMatchup` as props.
 */
import { StyleSheet, View } from 'react-native';
import { LEAGUE_STATUS } from '@/constants/league';
import { LeagueRenewCard } from '@/features/league_creation/renewal/league_renew_card';
import { useIsCommish, useLeagueSport, useLeagueValue } from '../../hooks';
import { TabScroll } from '../../league_detail/tabs/tab_scroll';
import { RosterMatchup } from '../../matchups/roster_matchup';
import { useShownMatchup } from '../../matchups/use_shown_matchup';
import { FastFivePromo } from '../champions/fast_five_promo';

/** The user's League of Legends matchup of a week; a swipe leads to the league's others. */
export function LolMatchTab({ leagueId }: { leagueId: string }) {
  const sport = useLeagueSport(leagueId);
  const isCommish = useIsCommish(leagueId);
  // False as well while the league isn't in the store. It only adds space below the renewal card,
  // which is rendered either way.
  const isOver = useLeagueValue(leagueId, (league) => league?.status === LEAGUE_STATUS.COMPLETE);
  const matchup = useShownMatchup(leagueId);
  // The matchup is spread first, so the props written after it win over any of the same name.
  return (
    <TabScroll>
      <FastFivePromo leagueId={leagueId} />
      <View style={[styles.top, isOver && styles.apart]}>
        <LeagueRenewCard isCommish={isCommish} leagueId={leagueId} sport={sport} />
      </View>
      <RosterMatchup {...matchup} isShowWeekSelector leagueId={leagueId} showSwiper />
    </TabScroll>
  );
}

const styles = StyleSheet.create({
  top: { paddingHorizontal: 12, paddingTop: 8 },
  apart: { paddingBottom: 12 },
});
