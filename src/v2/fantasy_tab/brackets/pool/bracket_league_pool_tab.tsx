/*
 * Builds the pool's front tab by handing the standings a header made of the countdown, the user's
 * bracket cards and the pool's ticket. The countdown goes once the tournament has started; the
 * rest stays.
 */
import { StyleSheet, View } from 'react-native';
import { BracketCardCarousel } from '../cards/bracket_card_carousel';
import { useHasTournamentStarted } from '../use_bracket';
import { BracketStandings } from './bracket_standings';
import { LeagueCountdownCard } from './league_countdown_card';
import { PoolTicket } from './pool_ticket';

/** The user's own brackets, and how they stand among those of the pool. */
export function BracketLeaguePoolTab({ leagueId }: { leagueId: string }) {
  const hasStarted = useHasTournamentStarted(leagueId);
  return (
    <BracketStandings
      header={
        <View style={styles.parts}>
          {!hasStarted && (
            <View style={styles.sides}>
              <LeagueCountdownCard isBracket sport="cbb" />
            </View>
          )}
          <BracketCardCarousel leagueId={leagueId} />
          <View style={styles.sides}>
            <PoolTicket leagueId={leagueId} />
          </View>
        </View>
      }
      leagueId={leagueId}
    />
  );
}

/**
 * Only the countdown and the ticket get side padding; the carousel keeps the full width for its
 * cards.
 */
const styles = StyleSheet.create({
  parts: { gap: 16, paddingTop: 12 },
  sides: { paddingHorizontal: 12 },
});
