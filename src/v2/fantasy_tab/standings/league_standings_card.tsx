/*
 * Shows a league's standings or its playoff bracket in one card, with a link that switches between
 * them. The outer component waits until the store holds the league, so the inner one can read its
 * settings freely. The inner one picks the view from the settings and the user's choice, then
 * draws the bracket, a table per division or a single table. Both kinds of table share the same
 * props and open a team when pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { isInPlayoffs } from '@/rules/playoffs';
import { getLeagueStandings, type League, type Roster } from '@/state/league';
import { CardLink, LeagueSectionCard } from '@/ui/cards';
import { Center } from '@/ui/layout';
import { useLeagueValue } from '../hooks';
import { UnassignedDivisionTeamsWarning } from '../league_settings/divisions/unassigned_division_teams_warning';
import { PlayoffBracket } from '../playoffs/playoff_bracket';
import { openTeam } from '../rosters/open_team';
import { LeagueStandingsTable } from './league_standings_table';
import { DivisionStandingsList } from './standings_lists';
import { findClinched, useLastWeekRanks } from './standings_race';

const STANDINGS = { title: 'Standings', icon: 'podium-outline' } as const;
const PLAYOFFS = { title: 'Playoffs', icon: 'git-network-outline' } as const;

/** A league's table or, at a press and from its playoffs on, its brackets. */
export function LeagueStandingsCard({ leagueId }: { leagueId: string }) {
  const league = useLeagueValue(leagueId, (held) => held);
  // The key mounts a new card for another league, so the choice of view starts afresh and does not
  // carry over.
  return league ? <Card key={leagueId} league={league} /> : null;
}

function Card({ league }: { league: League }) {
  const { league_id: leagueId, settings } = league;
  // Read only on mount: playoffs that begin while the card is open do not switch it, and the
  // user's choice is kept.
  const [wantsPlayoffs, setWantsPlayoffs] = useState(isInPlayoffs(settings));
  const { rosters } = useAppSelector((state) => getLeagueStandings(state, leagueId));
  const lastWeekRankMap = useLastWeekRanks(league.league_id, league.settings.last_scored_leg);
  // A start week of 0 or none means no playoffs, which removes the link and holds the card on the
  // standings.
  const hasPlayoffs = !!settings.playoff_week_start;
  const showsPlayoffs = hasPlayoffs && wantsPlayoffs;
  // The first entry heads the card and the second labels the link, so the link names the view it
  // leads to.
  const [shown, other] = showsPlayoffs ? [PLAYOFFS, STANDINGS] : [STANDINGS, PLAYOFFS];
  const onPress = ({ roster_id }: Roster) => openTeam(leagueId, roster_id);
  // What both tables need. Ranks and clinched places are passed separately to the single table, as
  // the division list gets only these props.
  const table = { league, lastWeekRankMap, onPress };

  const toggle = hasPlayoffs && (
    <CardLink
      icon={other.icon}
      onPress={() => setWantsPlayoffs(!wantsPlayoffs)}
      text={other.title}
    />
  );

  return (
    <LeagueSectionCard {...shown} right={toggle}>
      {showsPlayoffs ? (
        <PlayoffBracket highlightWeek={settings.leg} leagueId={leagueId} />
      ) : (
        <>
          <UnassignedDivisionTeamsWarning leagueId={leagueId} />
          <View style={styles.edgeToEdge}>
            {settings.divisions ? (
              <DivisionStandingsList {...table} />
            ) : (
              <LeagueStandingsTable
                {...table}
                clinched={findClinched(league, rosters, settings.playoff_teams)}
                rosters={rosters}
              />
            )}
          </View>
          <Center>
            <CardLink
              onPress={() => navigateMain('LeagueStandingsDetailScreen', { leagueId })}
              text="VIEW DETAILS"
            />
          </Center>
        </>
      )}
    </LeagueSectionCard>
  );
}

/**
 * The negative margin widens the table by 16 on each side, past the content around it.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -16 },
});
