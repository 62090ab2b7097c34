/*
 * Turns stat maps into narrow columns of a label, the points and the projection. The league's
 * scoring, if present, gives one column, otherwise there are two, and `calcScore` fills each cell
 * for which both stats and a scoring exist.
 */
import { View } from 'react-native';
import { calcScore, type StatMap } from '@/rules/scoring';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export interface ScoreColumnsProps {
  sport: string;
  week?: number;
  stat?: StatMap;
  projection?: StatMap;
  /** With it, the other two aren't shown. */
  leagueScoringSettings?: StatMap;
  standardScoringSettings?: StatMap;
  pprScoringSettings?: StatMap;
}

/** A player's points over his projection: in the league's scoring, or in the two usual ones. */
export function ScoreColumns({ sport, week, stat, projection, ...scorings }: ScoreColumnsProps) {
  const styles = themed.useThemedStyles();
  // One of the two maps is enough to draw the columns; the cell of the other then holds a dash.
  if (!stat && !projection) return null;
  const columns = scorings.leagueScoringSettings
    ? { FPTS: scorings.leagueScoringSettings }
    : { STD: scorings.standardScoringSettings, PPR: scorings.pprScoringSettings };

  return Object.entries(columns).map(([label, scoring]) => {
    // A dash means that stats or scoring are missing, which keeps it apart from a real zero,
    // written '0.0'. A score of 9.44 becomes '9.4'.
    const write = (stats: StatMap | undefined, isProjection: boolean) =>
      stats && scoring ? calcScore(sport, stats, scoring, isProjection, week).toFixed(1) : '-';
    return (
      <View key={label} style={styles.column}>
        <AppText style={styles.label}>{label}</AppText>
        <AppText style={styles.points}>{write(stat, false)}</AppText>
        <AppText style={styles.projection}>{write(projection, true)}</AppText>
      </View>
    );
  });
}

const themed = createThemedStyleSheet((theme) => ({
  column: { minWidth: 34, alignItems: 'center', gap: 1 },
  label: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 8, color: theme.secondaryText },
  points: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 13, color: theme.primaryText },
  projection: { ...Fonts.Styles.Caption1Bold, color: theme.mint },
}));
