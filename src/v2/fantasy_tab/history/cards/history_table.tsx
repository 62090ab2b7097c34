/*
 * Lays out a ranked table with a name and any set of figure columns, for whatever type of entry
 * the caller has. Columns say how to read a value from an entry, and the table first widens them
 * to fit their longest value. Header and rows then use those same widths, which keeps them aligned
 * without measuring anything on screen. The order of the entries is the ranking; nothing is sorted
 * here.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export interface Column<Entry> {
  /**
   * Also the React key of the header and the cells, so two columns of one table must not share a
   * label.
   */
  label: string;
  /** At least; a longer figure widens it. */
  width: number;
  isBold?: boolean;
  /**
   * Text and numbers are drawn as figures and count towards the width. An element is drawn as it
   * is and doesn't widen the column, so `width` must suit it.
   */
  read: (entry: Entry) => ReactNode;
}

interface HistoryTableProps<Entry> {
  /** The first place first. */
  entries: readonly Entry[];
  renderName: (entry: Entry) => ReactNode;
  columns: readonly Column<Entry>[];
}

/**
 * Counted for every character, points and commas included. It is an estimate that goes with the
 * font of the `figure` style, so a change to that font needs a new value here.
 */
const DIGIT_WIDTH = 7.5;
/** Parts two long figures that stand side by side. */
const GAP = 8;

/** No figure is cut: a column is as wide as its longest one. */
const widen =
  <Entry,>(entries: readonly Entry[]) =>
  (column: Column<Entry>): Column<Entry> => {
    const lengths = entries.map((entry) => {
      const content = column.read(entry);
      // The type of null is 'object' as well, so an empty value adds no width.
      return typeof content === 'object' ? 0 : `${content}`.length;
    });
    // With a width of 54, the six characters of 123.45 need 6 * 7.5 + 8 = 53 and change nothing,
    // while the seven of 1234.56 need 60.5 and widen the column. Without entries the declared
    // width stands.
    return {
      ...column,
      width: Math.max(column.width, ...lengths.map((n) => n * DIGIT_WIDTH + GAP)),
    };
  };

/** Numbered rows of a name and its figures. What doesn't fit scrolls sideways. */
export function HistoryTable<Entry>({ entries, renderName, ...props }: HistoryTableProps<Entry>) {
  const styles = themed.useThemedStyles();
  const columns = props.columns.map(widen(entries));
  const renderCell = (entry: Entry, { label, width, isBold, read }: Column<Entry>) => {
    const content = read(entry);
    return (
      <View key={label} style={[styles.cell, { width }]}>
        {typeof content === 'object' ? (
          content
        ) : (
          <FixedTextSize>
            <AppText numberOfLines={1} style={[styles.figure, isBold && styles.bold]}>
              {content}
            </AppText>
          </FixedTextSize>
        )}
      </View>
    );
  };
  // The labels are pushed to the right end, where the cells also lie because the name takes up the
  // spare width. The divider belongs to the inner row, so it starts after the rank, and the first
  // row has none. Ranks are positions in the list, so equal scores still get different numbers.
  return (
    <ScrollView
      contentContainerStyle={styles.table}
      horizontal
      keyboardShouldPersistTaps="handled"
      tabIndex={0}
    >
      <Row style={styles.labels}>
        <FixedTextSize>
          {columns.map(({ label, width }) => (
            <AppText key={label} style={[styles.label, { width }]}>
              {label}
            </AppText>
          ))}
        </FixedTextSize>
      </Row>
      {entries.map((entry, index) => (
        <Row key={index}>
          <AppText style={styles.rank}>{index + 1}</AppText>
          <Row style={[styles.row, index > 0 && styles.divided]}>
            <View style={styles.name}>{renderName(entry)}</View>
            {columns.map((column) => renderCell(entry, column))}
          </Row>
        </Row>
      ))}
    </ScrollView>
  );
}

/**
 * A horizontal scroll view lays out its content in a row, so `column` is needed to stack the
 * table's rows. `flexGrow` makes a narrow table fill the width that is there.
 */
const themed = createThemedStyleSheet((theme) => ({
  table: { flexGrow: 1, flexDirection: 'column', paddingRight: 8 },
  labels: { justifyContent: 'flex-end', paddingBottom: 2 },
  label: { ...Fonts.Styles.Overline, textAlign: 'center', color: theme.secondaryText },
  rank: { ...Fonts.Styles.Body2Bold, width: 30, textAlign: 'center', color: theme.secondaryText },
  row: { flexGrow: 1, minHeight: 48, paddingVertical: 6 },
  divided: { borderTopWidth: 1, borderColor: theme.gray600 },
  name: { flexGrow: 1, width: 136 },
  cell: { alignItems: 'center' },
  figure: { ...Fonts.Styles.Body3, fontVariant: ['tabular-nums'], color: theme.gray200 },
  bold: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
}));
