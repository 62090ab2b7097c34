/*
 * Lays out how a score is made up: a line of headings, a scrolling list of statistics and a total
 * beneath it. The rows and the total come from one call to getScoreBreakdown, so no arithmetic is
 * done here. Headings and figures share one helper for cells, which gives them the same width and
 * keeps the columns in line.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { getScoreBreakdown, type StatMap } from '@/rules/scoring';
import { DragScrollView } from '@/ui/drag';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface BreakdownTableProps {
  sport: string;
  stats: StatMap;
  scoring?: StatMap | null;
  showExtraData?: boolean;
  /**
   * Each row has three figure cells of this width and the label takes what is left: at 60, the
   * figures take 180.
   */
  cellWidth: number;
}

/**
 * In the order of the cells in a row: count, perUnit, points. The texts also serve as React keys,
 * so they must differ from one another.
 */
const HEADINGS = ['STAT', 'PTS PER', 'POINTS'];

/** A row for each statistic that scores. However many there are, the total stays in sight. */
export function BreakdownTable({
  sport,
  stats,
  scoring,
  showExtraData,
  cellWidth,
}: BreakdownTableProps) {
  const styles = themed.useThemedStyles();
  const { rows, total } = getScoreBreakdown(sport, stats, scoring, showExtraData);
  // The key matters only where cells come out of a map, as the headings do; those of a row have
  // fixed places. The style comes last so that it can override the cell's own font and colour.
  const cell = (text: string | number, style?: StyleProp<TextStyle>, key?: string) => (
    <AppText key={key} style={[styles.cell, { width: cellWidth }, style]}>
      {text}
    </AppText>
  );
  return (
    <>
      <View style={styles.headings}>
        {HEADINGS.map((text) => cell(text, styles.heading, text))}
      </View>
      <DragScrollView tabIndex={0}>
        {rows.map(({ key, label, count, perUnit, points }) => (
          <View accessible key={key} style={styles.row}>
            <AppText numberOfLines={2} style={styles.label}>
              {label}
            </AppText>
            {cell(count)}
            {cell(perUnit)}
            {cell(points, styles.bold)}
          </View>
        ))}
      </DragScrollView>
      <View accessible style={[styles.row, styles.footer]}>
        <AppText style={[styles.label, styles.total]}>Total</AppText>
        <AppText style={styles.total}>{total}</AppText>
      </View>
    </>
  );
}

/**
 * The headings are pushed to the right with the same inset of 16 as the rows, which puts them over
 * the figures though they have no label cell.
 */
const themed = createThemedStyleSheet((theme) => ({
  headings: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 6,
  },
  heading: Fonts.Styles.Overline,
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 42,
    marginHorizontal: 16,
    paddingVertical: 4,
    borderTopWidth: 1,
    borderTopColor: theme.backgroundCard,
  },
  footer: { minHeight: 56, borderTopColor: theme.gray500 },
  label: { ...Fonts.Styles.Body2, flex: 1, color: theme.primaryText },
  cell: {
    ...Fonts.Styles.Body2,
    color: theme.secondaryText,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  bold: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  total: { ...Fonts.Styles.Body1Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
}));
