/*
 * Draws a small summary of one matchup: the two teams on one line, and below it their points with
 * a bar between them. The caller passes everything in, and nothing is read from the store. Both
 * sides go through the same two render functions, which mirror the right one.
 */
import { View } from 'react-native';
import { formatPoints } from '@/rules/scoring';
import { Avatar } from '@/ui/avatars';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LolWinBar } from './lol_win_bar';

/**
 * The sides come as an ordered pair: the user's own first, which is drawn on the left. The record
 * comes without its parentheses.
 */
interface Side {
  teamName: string;
  teamAvatar?: string | null;
  record: string;
  /** Missing until all of the matchup is here. */
  points?: number;
}

/** A League of Legends matchup in the list of leagues, with the points of the server. */
export function LolStatSummary({ matchup: [own, opponent] }: { matchup: readonly Side[] }) {
  const styles = themed.useThemedStyles();

  // Missing points count as 0 for the bar and the comparison, while the text still tells them
  // apart. With 12 against missing points, the other side shows a greyed '-'.
  const [ownPoints, opponentPoints] = [own.points ?? 0, opponent.points ?? 0];

  // The right side runs in reverse, so both avatars stand at the outer edges and the records near
  // the middle. An empty record draws no text, where it would otherwise leave a bare "()".
  const renderTeam = ({ teamName, teamAvatar, record }: Side, isRight: boolean) => (
    <View style={[styles.team, isRight && styles.flipped]}>
      <Avatar avatar={teamAvatar} displayName={teamName} noBorder width={20} />
      <TightText screenShrink={1} style={styles.name}>
        {teamName}
      </TightText>
      <FixedTextSize>
        {!!record && <AppText numberOfLines={1} style={styles.record}>{`(${record})`}</AppText>}
      </FixedTextSize>
    </View>
  );
  // The check is for undefined and not for a falsy value, so a score of 0 is written as a number.
  const renderPoints = ({ points }: Side, isBehind: boolean, isRight: boolean) => (
    <AppText style={[styles.points, isBehind && styles.behind, isRight && styles.right]}>
      {points === undefined ? '-' : formatPoints(points)}
    </AppText>
  );

  // Both comparisons are strict, so at equal points neither side is greyed.
  return (
    <View style={styles.summary}>
      <View style={styles.line}>
        {renderTeam(own, false)}
        <FixedTextSize>
          <AppText style={styles.record}>vs.</AppText>
        </FixedTextSize>
        {renderTeam(opponent, true)}
      </View>
      <View style={styles.line}>
        {renderPoints(own, ownPoints < opponentPoints, false)}
        <LolWinBar scoreM1={ownPoints} scoreM2={opponentPoints} />
        {renderPoints(opponent, opponentPoints < ownPoints, true)}
      </View>
    </View>
  );
}

/**
 * The teams share the width equally, and a long name gives way before its record does. Digits of
 * equal width keep the points from shifting as they change.
 */
const themed = createThemedStyleSheet((theme) => ({
  summary: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: theme.backgroundDark },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  team: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  flipped: { flexDirection: 'row-reverse' },
  name: { ...Fonts.Styles.Body3Bold, flexShrink: 1, color: theme.gray200 },
  record: { ...Fonts.Styles.Body3, flexShrink: 0, color: theme.secondaryText },
  points: {
    ...Fonts.Styles.H4,
    fontFamily: Fonts.INTER_BOLD,
    flex: 1,
    lineHeight: 26,
    color: theme.white,
    fontVariant: ['tabular-nums'],
  },
  behind: { color: theme.gray300 },
  right: { textAlign: 'right' },
}));
