/*
 * Renders baseball's scoring as a table of four columns, a name and its points for pitching and
 * the same for batting, with a footnote below. Header and body go through the same row function,
 * so their columns line up. The two halves of a row are unrelated and only share a line.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { type FantasyScoringTableProps, faint, ScoringTitle } from './scoring_title';

/**
 * Has to keep the order of the rows below: names at even positions, points at odd ones.
 */
const HEADER = ['PITCHING', 'FPTS', 'BATTING', 'FPTS'];

/**
 * The first cell is the key of its row, so it must be unique, also against the header's.
 */
const ROWS = [
  ['Pitcher Win*', '6', 'Total Bases', '3'],
  ['Earned Runs', '-3', 'Runs', '2'],
  ['Strikeout', '3', 'RBI', '2'],
  ['Walk', '-2', 'Walks', '2'],
  ['Outs', '1', 'Stolen Base', '4'],
];

/**
 * Explains the asterisk at the pitcher's win.
 */
const FOOTNOTE =
  'A pitcher receives a win if he is the pitcher of record when his team takes the lead for good. ' +
  'A starting pitcher must pitch at least 5 innings (in a traditional game of 9+ innings) to ' +
  'qualify for the win. If he does not, the official scorer awards the win to the most effective ' +
  'relief pitcher. ';

/** Pitchers and batters side by side, with the points of each. */
export function FantasyScoringTableBaseball({
  sport: _sport,
  textColor,
  style,
  ...others
}: FantasyScoringTableProps) {
  // The position alone decides a cell's style: 1 and 3 are narrow and tinted, 0 and 2 share the
  // remaining width. In a table 320 wide, 40 goes to each column of points and 120 to each of
  // names.
  const renderRow = (cells: readonly string[], isHeader: boolean, hasBand: boolean) => (
    <View key={cells[0]} style={[styles.row, hasBand && styles.band]}>
      {cells.map((text, index) => (
        // Both columns of points have the same title.
        <View key={index} style={index % 2 === 1 ? styles.points : styles.name}>
          <AppText color={textColor} style={isHeader ? styles.headerText : styles.text}>
            {`${text} `}
          </AppText>
        </View>
      ))}
    </View>
  );
  // The header always has a band; below it the second and fourth rows do, so no two banded rows
  // touch.
  return (
    <View {...others} style={[styles.table, style]}>
      <ScoringTitle color={textColor} size={16} />
      {renderRow(HEADER, true, true)}
      {ROWS.map((cells, index) => renderRow(cells, false, index % 2 === 1))}
      <View style={styles.rule} />
      <AppText color={textColor} style={styles.footnote}>
        {FOOTNOTE}
      </AppText>
    </View>
  );
}

/**
 * Without "as const" the alignments would widen to string and no longer fit the style types they
 * are spread into.
 */
const cell = { paddingVertical: 8, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  table: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
  band: { backgroundColor: faint },
  name: { ...cell, flex: 1 },
  points: { ...cell, width: 40, backgroundColor: faint },
  headerText: { ...Fonts.Styles.Caption1Bold, textAlign: 'center' },
  text: { ...Fonts.Styles.Body3, textAlign: 'center' },
  rule: {
    height: StyleSheet.hairlineWidth,
    marginTop: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  footnote: { ...Fonts.Styles.Footnote, padding: 8 },
});
