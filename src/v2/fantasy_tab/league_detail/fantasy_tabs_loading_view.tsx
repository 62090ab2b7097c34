/*
 * Draws a row of blank pills in place of the tab bar, with a loading view below that fits the
 * sport.
 */
import { View } from 'react-native';
import { LoadingView } from '@/ui/feedback';
import { Row } from '@/ui/layout';
import { LeagueLoadingView } from '@/ui/loading';
import { createThemedStyleSheet } from '@/ui/theme';

interface FantasyTabsLoadingViewProps {
  /**
   * Matters to football and basketball alone: it reaches LeagueLoadingView, while other sports get
   * the plain LoadingView whatever the type.
   */
  type: 'predraft' | 'postdraft';
  sport: string;
}

/** The shapes of a league's tabs, until its record is here. */
export function FantasyTabsLoadingView({ type, sport }: FantasyTabsLoadingViewProps) {
  // College basketball, 'cbb', gets three pills and other sports four. Their place can serve as
  // key because the row keeps its order.
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.screen}>
      <Row style={styles.bar}>
        {Array.from({ length: sport === 'cbb' ? 3 : 4 }, (_, place) => (
          <View key={place} style={styles.pill} />
        ))}
      </Row>
      {sport === 'nfl' || sport === 'nba' ? (
        <LeagueLoadingView hideExtraTopPadding isPostDraft={type === 'postdraft'} sport={sport} />
      ) : (
        <LoadingView />
      )}
    </View>
  );
}

/**
 * A radius of 7 is half the pill's height of 14, which makes its ends round.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.backgroundDark },
  bar: { height: 48, justifyContent: 'space-evenly', boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)' },
  pill: { width: 60, height: 14, borderRadius: 7, backgroundColor: theme.backgroundCard },
}));
