/*
 * Renders the scoring rules of a sport as rows of three cells, each with a label above its points
 * and sometimes an example. Baseball goes to a table of its own with a different layout. For the
 * rest, basketball has its own data and whatever sport remains gets the football rows, so a new
 * sport shows football's points until it has a case here.
 */
import { StyleSheet, View } from 'react-native';
import { isBasketball } from '@/constants/sports';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { FantasyScoringTableBaseball } from './fantasy_scoring_table_baseball';
import { type FantasyScoringTableProps, faint, ScoringTitle } from './scoring_title';

/** A label, its points, and what they mean for a round number of units. */
type Cell = [label: string, value: string, example?: string];

/**
 * The first label of a row is its key and each label is a key within the row, so they must stay
 * distinct. The examples agree with the rates: 25 yards at 0.04 and 10 yards at 0.1 both make 1
 * point.
 */
const FOOTBALL: Cell[][] = [
  [
    ['PASS YD', '+0.04 per yd', '(25 yds = 1 pt)'],
    ['RUSH YD', '+0.1 per yd', '(10 yds = 1 pt)'],
    ['REC YD', '+0.1 per yd', '(10 yds = 1 pt)'],
  ],
  [
    ['PASS TD', '4'],
    ['RUSH TD', '6'],
    ['REC TD', '6'],
  ],
  [
    ['PASS INT', '-1'],
    ['FUM LOST', '-2'],
    ['RECEPTION', '1'],
  ],
  [
    ['PASS 2PT', '2'],
    ['RUSH 2PT', '2'],
    ['REC 2PT', '2'],
  ],
];

/**
 * Whole points per event need no example, so the third entry is left out and nothing is rendered
 * for it.
 */
const BASKETBALL: Cell[][] = [
  [
    ['POINT', '1'],
    ['REBOUND', '1.2'],
    ['ASSIST', '1.5'],
  ],
  [
    ['BLOCK', '3'],
    ['STEAL', '3'],
    ['TURNOVER', '-1'],
  ],
];

/** How the paid contests turn a player's statistics into points. */
export function FantasyScoringTable(props: FantasyScoringTableProps) {
  // Takes out what a View doesn't know, so that only view props are spread on it. The baseball
  // table gets the props whole and does the same for itself.
  const { sport, textColor, style, ...others } = props;
  if (sport === 'mlb') return <FantasyScoringTableBaseball {...props} />;
  return (
    <View {...others} style={[styles.table, style]}>
      <ScoringTitle color={textColor} />
      {(isBasketball(sport) ? BASKETBALL : FOOTBALL).map((cells) => (
        <View key={cells[0][0]} style={styles.row}>
          {cells.map(([label, value, example], index) => (
            <View key={label} style={[styles.cell, index === 1 && styles.middle]}>
              <View style={styles.label}>
                <AppText color={textColor} style={styles.labelText}>
                  {label}
                </AppText>
              </View>
              <View style={styles.value}>
                <AppText color={textColor} numberOfLines={1} style={styles.valueText}>
                  {value}
                </AppText>
                {example && (
                  <AppText color={textColor} style={styles.example}>
                    {example}
                  </AppText>
                )}
              </View>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The faint colour is translucent and adds up: the label in the middle column lies on the column's
 * own tint and comes out brighter than its neighbours, about 0.15 instead of 0.08.
 */
const styles = StyleSheet.create({
  table: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
  middle: { backgroundColor: faint },
  label: { paddingVertical: 6, alignItems: 'center', backgroundColor: faint },
  labelText: { ...Fonts.Styles.Caption1Bold, textAlign: 'center' },
  value: {
    flex: 1,
    padding: 4,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  valueText: { ...Fonts.Styles.Body2Bold, textAlign: 'center' },
  example: { ...Fonts.Styles.Caption1, textAlign: 'center' },
});
