/*
 * Shows one league's standings with a header that can close the screen. The league and its ordered
 * rosters come from the store; until the league is there, a loading view fills the scroll area and
 * the header still works. A league with divisions has its rosters split first and each part gets a
 * grid of its own, so ranks and sorting start afresh in each division.
 */
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getLeagueStandings } from '@/state/league';
import { LoadingView } from '@/ui/feedback';
import { READING_COLUMN } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueValue } from '../hooks';
import { DivisionAvatarName } from './division_avatar_name';
import { LeagueStandingsGrid } from './league_standings_grid';
import { splitIntoDivisions } from './standings_race';

/** A league's standings with all their figures: one grid, or one for each division. */
export function LeagueStandingsDetailScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const league = useLeagueValue(leagueId, (held) => held);
  const { rosters } = useAppSelector((state) => getLeagueStandings(state, leagueId));

  function renderGrids() {
    if (!league) return <LoadingView />;
    if (!league.settings.divisions)
      return <LeagueStandingsGrid league={league} rosters={rosters} />;
    // The order of the groups carries their meaning: index 0 is headed as division 1. A split that
    // left out an empty division would put the wrong name above those after it.
    return splitIntoDivisions(league, rosters).map((members, index) => (
      <View key={index}>
        <DivisionAvatarName divisionNumber={index + 1} leagueId={leagueId} />
        <LeagueStandingsGrid league={league} rosters={members} />
      </View>
    ));
  }

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        style={styles.header}
        title="Standings"
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {renderGrids()}
      </ScrollView>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  header: { backgroundColor: theme.backgroundDark },
  content: { ...READING_COLUMN, paddingTop: 8, paddingBottom: 32 },
}));
