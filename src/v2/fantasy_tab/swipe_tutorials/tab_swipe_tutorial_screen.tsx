/*
 * Draws a glowing copy of the league's tab labels with pictures of the swipes below, inside
 * SwipeOverlay, which handles closing and the seen mark.
 */
import { View } from 'react-native';
import { tutorialImages } from '@/assets/catalogues/tutorials';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { SwipeOverlay } from './swipe_overlay';

/** Shows that a league's tabs can be swiped. */
export function TabSwipeTutorialScreen({ leagueStatus }: { leagueStatus?: string }) {
  const styles = themed.useThemedStyles();
  // Any other status, and a missing one too, counts as in season: "drafting" makes the first label
  // DRAFT, undefined makes it MATCH.
  const isBeforeSeason = leagueStatus === 'pre_draft' || leagueStatus === 'drafting';
  // The labels also serve as React keys below, so they must differ from one another. The first one
  // gets the bar that marks the open tab, so the order matters.
  const labels = [isBeforeSeason ? 'DRAFT' : 'MATCH', 'TEAM', 'PLAYERS', 'LEAGUE'];
  return (
    <SwipeOverlay seenKey="leagueSwipeTutorial">
      <View style={styles.tabs}>
        {labels.map((label, place) => (
          <View key={label} style={styles.tab}>
            <AppText style={styles.label}>{label}</AppText>
            {place === 0 && <View style={styles.bar} />}
          </View>
        ))}
      </View>
      <Picture source={tutorialImages.tab_swipe} />
      <Picture source={tutorialImages.edge_swipe} style={styles.edge} />
    </SwipeOverlay>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  tabs: { position: 'absolute', top: 0, left: 8, right: 8, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 12 },
  label: {
    ...Fonts.Styles.Menu,
    color: theme.mint,
    textShadowColor: theme.mint,
    textShadowRadius: 8,
  },
  bar: { width: '60%', height: 4, borderRadius: 2, backgroundColor: theme.mint },
  edge: { position: 'absolute', top: '25%', left: 0 },
}));
