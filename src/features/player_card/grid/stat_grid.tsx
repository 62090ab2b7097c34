/*
 * Draws a table whose row labels stand still while the cells scroll sideways. It is laid out as
 * two separate halves, the labels and the scrolling part, which line up only because both use the
 * same row height and start at the same offset. Callers describe columns through sections and a
 * width per key, and each row answers for its own cells through a callback. The grid knows nothing
 * of the stats: text, colours, presses and hints all come from the cell.
 */
import { ScrollView, View } from 'react-native';
import type { StatSection } from '@/constants/stat_sections';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import type { GridCell } from './cells';

export interface GridRow {
  /**
   * Also part of the row's accessible name, as in "WK 5".
   */
  label: string;
  /**
   * Applied in both halves, so the shade runs across the whole row.
   */
  isShaded?: boolean;
  /**
   * Called while rendering, once for each column, and has to return a cell for any key in the
   * sections.
   */
  cellOf: (statKey: string) => GridCell;
}

interface StatGridProps {
  /** What stands above the rows' labels. */
  corner?: string;
  labelWidth: number;
  /**
   * The stat keys serve as React keys across all sections, so a key may not appear twice in one
   * grid.
   */
  sections: readonly StatSection[];
  /**
   * Asked for both the cells and the titles, so it must give the same width each time for a key.
   */
  widthOf: (statKey: string) => number;
  rows: readonly GridRow[];
}

const CELL_HEIGHT = 20;
const CELL_GAP = 2;
const SECTION_GAP = 8;
/**
 * A constant and not a theme colour, since it goes with the cell's own fill and not with the
 * card's background.
 */
const INK = '#444444';

/** Sections of labelled, coloured cells. They scroll sideways together; the rows' labels stay. */
export function StatGrid({ corner, labelWidth, sections, widthOf, rows }: StatGridProps) {
  const styles = themed.useThemedStyles();
  // Flattens the sections into one run of columns. The last column of each section has the wider
  // margin, which sets the sections apart without wrapper views.
  const columns = sections.flatMap(({ stats }) =>
    stats.map((column, place) => ({
      ...column,
      size: {
        width: widthOf(column.key),
        marginRight: place === stats.length - 1 ? SECTION_GAP : CELL_GAP,
      },
    })),
  );
  // Three columns of 38 span 38 + 2 + 38 + 2 + 38 = 118. The sum starts at minus one gap because
  // there is one gap fewer than there are columns. The wider gap after the section is a margin on
  // the title's wrapper, so titles stay above their columns.
  const spanOf = ({ stats }: StatSection) => ({
    width: stats.reduce((sum, { key }) => sum + widthOf(key) + CELL_GAP, -CELL_GAP),
  });

  // The labels on the left are hidden from screen readers because each table row carries the same
  // text as its accessible name. The corner is put in front as an extra row, level with the column
  // headers.
  return (
    <View style={styles.grid}>
      <View aria-hidden style={styles.labels}>
        {[{ label: corner, isShaded: false }, ...rows].map(({ label, isShaded }, index) => (
          <View key={index} style={[styles.row, styles.inset, isShaded && styles.shaded]}>
            <AppText
              numberOfLines={1}
              style={[index ? styles.rowLabel : styles.label, styles.start, { width: labelWidth }]}
            >
              {label}
            </AppText>
          </View>
        ))}
      </View>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
      >
        <View>
          <View style={styles.row}>
            {sections.map((section, index) => (
              <View key={index} style={[styles.span, !!section.section && styles.ruled]}>
                <AppText numberOfLines={1} style={[styles.title, styles.start, spanOf(section)]}>
                  {section.section}
                </AppText>
              </View>
            ))}
          </View>
          <View role="table">
            <View role="row" style={styles.row}>
              {columns.map(({ key, label, size }) => (
                <AppText
                  key={key}
                  numberOfLines={1}
                  role={label ? 'columnheader' : 'cell'}
                  style={[styles.label, size]}
                >
                  {label}
                </AppText>
              ))}
            </View>
            {rows.map(({ label, isShaded, cellOf }, index) => (
              <View
                aria-label={`${corner ?? ''} ${label}`.trim()}
                key={index}
                role="row"
                style={[styles.row, isShaded && styles.shaded]}
              >
                {columns.map(({ key, size }) => {
                  const { text, prefix, fill, color, onPress, hint } = cellOf(key);
                  // The size comes from the flattened column, so a cell is as wide as its header
                  // and has the same margin.
                  const look = [styles.cell, size, { backgroundColor: fill }];
                  // Shared by both branches below. The prefix is nested in the cell's text, so the
                  // two stay on one line.
                  const content = (
                    <>
                      {!!prefix && (
                        <AppText inheritStyles style={styles.prefix}>
                          {prefix}
                        </AppText>
                      )}
                      {text}
                    </>
                  );
                  // The hint is a sibling of the touchable, so a press on it is not a press on the
                  // cell. A pressable cell has to bring its own text colour, as the ink fallback
                  // applies only to the plain branch.
                  return onPress ? (
                    <View key={key} role="cell">
                      <Touchable hitSlop={CELL_GAP} onPress={onPress}>
                        <AppText color={color} numberOfLines={1} style={look}>
                          {content}
                        </AppText>
                      </Touchable>
                      {hint}
                    </View>
                  ) : (
                    <AppText
                      color={color ?? (fill && INK)}
                      key={key}
                      numberOfLines={1}
                      role="cell"
                      style={look}
                    >
                      {content}
                    </AppText>
                  );
                })}
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => {
  // A line height equal to the height centres one line of text vertically.
  const box = { height: CELL_HEIGHT, lineHeight: CELL_HEIGHT, textAlign: 'center' } as const;
  // Shared by cells and row labels, so the figures on both sides of the scroll edge have the same
  // size.
  const figure = { ...Fonts.Styles.Body3Bold, ...box, fontSize: 11 };
  return {
    grid: { flexDirection: 'row' },
    // They begin below the sections' titles.
    labels: { paddingTop: CELL_HEIGHT + CELL_GAP },
    row: { height: CELL_HEIGHT + CELL_GAP, flexDirection: 'row', alignItems: 'center' },
    inset: { paddingLeft: CARD_INSET },
    shaded: { backgroundColor: theme.backgroundCard },
    start: { textAlign: 'left' },
    span: { marginRight: SECTION_GAP },
    ruled: { borderBottomWidth: 1, borderColor: theme.gray500 },
    title: { ...Fonts.Styles.Overline, ...box, color: theme.primaryText },
    label: { ...Fonts.Styles.Caption1Bold, ...box, color: theme.secondaryText },
    rowLabel: { ...figure, color: theme.secondaryText },
    cell: { ...figure, borderRadius: 4, overflow: 'hidden', color: theme.primaryText },
    prefix: { fontSize: 8 },
  };
});
