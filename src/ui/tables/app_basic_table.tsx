/*
 * Turns rows of cells into nested views with table roles. A cell may be a bare string or number or
 * a record with its own look; `renderCell` first brings both to the record form, then merges the
 * looks by position.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';

interface Look {
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface CellRecord extends Look {
  text?: string | number;
  /** Takes the place of the text. */
  render?: () => ReactNode;
}

export type TableCell = string | number | CellRecord;

interface AppBasicTableProps {
  data: readonly (readonly TableCell[])[];
  /** By position; a cell's own look wins over its column's, and that over its row's. */
  rows?: readonly (Look | undefined)[];
  /**
   * An `undefined` entry skips a position: `[undefined, look]` styles the second column alone.
   */
  columns?: readonly (Look | undefined)[];
}

/** A plain grid of equally wide cells. */
export function AppBasicTable({ data, rows = [], columns = [] }: AppBasicTableProps) {
  const styles = themed.useThemedStyles();

  const renderCell = (given: TableCell, column: number, row: number) => {
    // A bare 5 becomes `{ text: 5 }`, so the code below handles a single form.
    const cell: CellRecord = typeof given === 'object' ? given : { text: given };
    const frame = [styles.cell, columns[column]?.containerStyle, cell.containerStyle];
    // Later entries win. These styles reach only the text drawn here; what a cell's `render`
    // returns has to style itself.
    const text = [styles.text, rows[row]?.textStyle, columns[column]?.textStyle, cell.textStyle];
    return (
      <View key={column} role="cell" style={frame}>
        {cell.render ? cell.render() : <AppText style={text}>{cell.text}</AppText>}
      </View>
    );
  };

  // Keys are positions, so state inside a rendered cell stays with its place, not with its data,
  // if rows are reordered.
  return (
    <View role="table">
      {data.map((cells, row) => (
        <View key={row} role="row" style={[styles.row, rows[row]?.containerStyle]}>
          {cells.map((cell, column) => renderCell(cell, column, row))}
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` shares out each row by itself. At a width of 300, three cells get 100 each but two get
 * 150, so columns line up only if the rows have equally many cells.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  cell: { flex: 1, padding: 8, alignItems: 'center', justifyContent: 'center' },
  text: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.primaryText },
}));
