import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { BracketRoundEntry } from '@/rules/playoffs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

// Two rounds fit a card on a small phone; on a usual one the third peeks in.
const BOX_WIDTH = 154;
export const GUTTER = 12;
export const COLUMN_WIDTH = BOX_WIDTH + GUTTER;
/** A box with its two teams, and room for a label above it. */
const PLACE_HEIGHT = 104;
export const SLOT_HEIGHT = 38;

export type RenderBox<Slot> = (matchup: BracketRoundEntry<Slot>, weeks: number[]) => ReactNode;

interface PlayoffBracketRoundColumnProps<Slot> {
  matchups: readonly BracketRoundEntry<Slot>[];
  /** How many boxes the longest column beside it has; its own are spread over that height. */
  places: number;
  weeks: number[];
  connectLeft: boolean;
  headerText?: string;
  /** The round is being played. */
  highlight: boolean;
  renderBox: RenderBox<Slot>;
}

/** One round of a bracket, be it the league's own or a preview. */
export function PlayoffBracketRoundColumn<Slot>(props: PlayoffBracketRoundColumnProps<Slot>) {
  const { matchups, places, weeks, connectLeft, headerText, highlight, renderBox } = props;
  const styles = themed.useThemedStyles();
  const weekText = `(Week ${weeks.join('-')})`;
  const height = (places * PLACE_HEIGHT) / matchups.length;

  return (
    <View style={styles.column}>
      {!!headerText && (
        <View style={styles.header}>
          <AppText style={[styles.round, highlight && styles.bright]}>
            {headerText.toUpperCase()}
          </AppText>
          <AppText style={[styles.week, highlight && styles.presentWeek]}>{weekText}</AppText>
        </View>
      )}
      {matchups.map((matchup) => (
        <View key={matchup.id} style={[styles.place, { height }]}>
          {connectLeft && <View style={styles.fork} />}
          {connectLeft && <View style={styles.stem} />}
          <View>
            <AppText numberOfLines={1} style={styles.label}>
              {matchup.isExtraMatch
                ? `${matchup.headerText ?? 'Placement'} ${weekText}`
                : matchup.headerText}
            </AppText>
            <View style={[styles.box, highlight && styles.presentBox]}>
              {renderBox(matchup, weeks)}
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { width: COLUMN_WIDTH, paddingRight: GUTTER },
  // In a column of one box its label stands right below.
  header: { alignItems: 'center', paddingBottom: 8 },
  round: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  week: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  bright: { color: theme.primaryText },
  presentWeek: { fontFamily: Fonts.INTER_BLACK, color: theme.primaryText },
  place: { justifyContent: 'center' },
  // The two boxes that feed this one have their middles at a quarter and three quarters of it.
  fork: {
    position: 'absolute',
    top: '25%',
    bottom: '25%',
    left: -GUTTER,
    width: GUTTER / 2,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderTopRightRadius: 6,
    borderBottomRightRadius: 6,
    borderColor: theme.gray400,
  },
  stem: {
    position: 'absolute',
    top: '50%',
    left: -GUTTER / 2,
    width: GUTTER / 2,
    height: 1,
    backgroundColor: theme.gray400,
  },
  label: {
    ...Fonts.Styles.Body3Bold,
    position: 'absolute',
    top: -19,
    width: BOX_WIDTH,
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  box: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.gray600,
    backgroundColor: theme.backgroundDark,
  },
  presentBox: { borderColor: theme.gray400, backgroundColor: theme.backgroundCard },
}));
