/*
 * Frames the standings of one sport and season with a header that has a close button and a title
 * such as "NFL Standings". The table is drawn for `nfl` alone, and that check also narrows `sport`
 * to the literal type that the table's props demand.
 */
import { View } from 'react-native';
import { DefaultHeader, ErrorBoundaryWithReporting, useAppNavigation } from '@/navigation';
import { EmptyView } from '@/ui/feedback';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { StandingsTableNfl } from './standings_table_nfl';

interface ScoreStandingsModalScreenProps {
  sport: string;
  season: string;
}

/** How the clubs of a sport stand in a season. */
export function ScoreStandingsModalScreen({ sport, season }: ScoreStandingsModalScreenProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const navigation = useAppNavigation();
  // The header stands outside the error boundary, so if the table throws while drawing, the
  // message replaces only the table and the screen can still be closed.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        rightContent={<DefaultHeader.ContentPlaceholder />}
        title={`${sport.toUpperCase()} Standings`}
      />
      <ErrorBoundaryWithReporting
        fallback={
          <EmptyView isCompact message="Please try again later." title="Unable to load standings" />
        }
        name="score-standings-modal-screen"
        tags={{ sport, season }}
      >
        {sport === 'nfl' && <StandingsTableNfl season={season} sport={sport} />}
      </ErrorBoundaryWithReporting>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
}));
