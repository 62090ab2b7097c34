/*
 * Lays out a table of averages with a line for the whole season, one for home games and one for
 * road games. ROWS sets the lines, their text styles and the sides that averages must have, while
 * the caller brings the columns and the way to write a figure.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AppBasicTable } from '@/ui/tables';
import { createThemedStyleSheet } from '@/ui/theme';
import { panelTexts } from './research_panel';

/**
 * Label and key of a line, in the order shown. The literal types kept by "as const" give averages
 * its keys.
 */
const ROWS = [
  ['ALL GAMES', 'allStats'],
  ['HOME', 'homeStats'],
  ['ROAD', 'awayStats'],
] as const;

interface HomeAwayTableProps {
  season: string;
  averages: Record<(typeof ROWS)[number][1], Partial<Record<string, number>>>;
  columns: readonly { key: string; label: string }[];
  /** Writes an average; what is missing or 0 stands as "-". */
  write: (average: number, key: string) => string;
  labelStyle: StyleProp<ViewStyle>;
  cellStyle: StyleProp<ViewStyle>;
}

/** A player's average game: all of the season's, those at home and those on the road. */
export function HomeAwayTable(props: HomeAwayTableProps) {
  const { season, averages, columns, write, labelStyle, cellStyle } = props;
  // Lies behind the first, third and fifth figure columns and so on; the label column isn't
  // counted.
  const { shaded } = themed.useThemedStyles();
  const texts = panelTexts.useThemedStyles();
  return (
    <AppBasicTable
      columns={[
        { containerStyle: labelStyle, textStyle: texts.label },
        ...columns.map((_column, index) => ({
          containerStyle: [cellStyle, index % 2 === 0 && shaded],
        })),
      ]}
      data={[
        [season, ...columns.map(({ label }) => label)],
        ...ROWS.map(([label, side]) => [
          label,
          ...columns.map(({ key }) => {
            // An average of 25.3 goes to write, while undefined and 0 never reach it.
            const average = averages[side][key];
            return average ? write(average, key) : '-';
          }),
        ]),
      ]}
      rows={[{ textStyle: texts.label }, ...ROWS.map(() => ({ textStyle: texts.value }))]}
    />
  );
}

/**
 * The appended 99 is the alpha pair of a hex colour, so gray600 has to be in six-digit form.
 */
const themed = createThemedStyleSheet((theme) => ({
  shaded: { backgroundColor: `${theme.gray600}99` },
}));
