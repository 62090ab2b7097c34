import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { useWinChances } from './win_chances';

interface WinChanceBarProps {
  leagueId: string;
  week: number;
  /** The team whose chance is shown. */
  rosterId: number | undefined;
  /** Fills from the right. */
  isFlipped?: boolean;
  isShowBarOnly?: boolean;
  /** The fill while the team is ahead or level, the track, and the fill while it trails. */
  matchupColor1?: string;
  matchupColor2?: string;
  matchupColor3?: string;
}

/** How likely a team is to win its matchup, in any kind of league. */
export function WinChanceBar(props: WinChanceBarProps) {
  const { isFlipped, matchupColor1, matchupColor2 = '#7F94A9', matchupColor3 } = props;
  const { green, red, secondaryText } = useAppTheme();
  const { own, opponent } = useWinChances(props.leagueId, props.week, props.rosterId);
  const fill = own >= opponent ? (matchupColor1 ?? green) : (matchupColor3 ?? matchupColor1 ?? red);
  const side = isFlipped ? styles.end : styles.start;
  return (
    <View style={side}>
      {!props.isShowBarOnly && (
        <AppText color={secondaryText} style={styles.percent}>{`${own}%`}</AppText>
      )}
      <View style={[styles.track, side, { backgroundColor: matchupColor2 }]}>
        <View style={[styles.fill, { width: `${own}%`, backgroundColor: fill }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  start: { alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  percent: { ...Fonts.Styles.FootnoteBold, lineHeight: 18 },
  track: { alignSelf: 'stretch', height: 4, borderRadius: 6 },
  fill: { height: 4, borderRadius: 6 },
});
