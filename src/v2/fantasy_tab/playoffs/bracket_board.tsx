/*
 * Lays out a playoff bracket as a sideways scroller with one column for each round. Each round's
 * boxes are split into two lines, the main games above and the placement games below, and both
 * lines keep all the columns so that a round stays under its own heading. The week to highlight
 * picks the round to mark and, with the state of the bracket, where the scroller starts.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type BracketRoundEntry, getRoundWeeks, type PlayoffSettings } from '@/rules/playoffs';
import { FixedTextSize } from '@/ui/text';
import { COLUMN_WIDTH, GUTTER, PlayoffBracketRoundColumn, type RenderBox } from './round_column';

interface BracketBoardProps<Slot> {
  rounds: readonly (readonly BracketRoundEntry<Slot>[])[];
  settings: PlayoffSettings;
  /**
   * Left out, it becomes -1, which is meant to match no round.
   */
  highlightWeek?: number;
  /** Without a round being played, it opens at its final and not at its first round. */
  isOver?: boolean;
  renderBox: RenderBox<Slot>;
  /** Stands above it. */
  heading?: ReactNode;
}

/** One bracket: a column a round, and under them a second line for the placement games. */
export function BracketBoard<Slot>(props: BracketBoardProps<Slot>) {
  const { rounds, settings, highlightWeek = -1, isOver, renderBox, heading } = props;
  const scroller = useRef<ScrollView>(null);
  // Without rounds there would be no column to take the longest length from.
  if (rounds.length === 0) return null;
  const weeks = rounds.map((_, index) => getRoundWeeks(settings, index + 1));
  // A round can last several weeks, so the week is looked up in each round's list; -1 means that
  // none holds it.
  const highlighted = weeks.findIndex((ofRound) => ofRound.includes(highlightWeek));

  const renderLine = (isExtra: boolean) => {
    const columns = rounds.map((round) => round.filter((box) => box.isExtraMatch === isExtra));
    // All columns of a line get the same number of places, whatever their own number of games.
    const longest = Math.max(...columns.map(({ length }) => length));
    // The last round is always the Finals, even when it is the only one.
    const labelOf = (index: number) =>
      index === rounds.length - 1 ? 'Finals' : `Round ${index + 1}`;
    return (
      <View style={styles.line}>
        {columns.map((matchups, index) => (
          <PlayoffBracketRoundColumn
            connectLeft={!isExtra && matchups.some((box) => box.connectLeft)}
            headerText={isExtra ? undefined : labelOf(index)}
            highlight={index === highlighted}
            key={index}
            matchups={matchups}
            places={longest}
            renderBox={renderBox}
            weeks={weeks[index]}
          />
        ))}
      </View>
    );
  };

  // With three rounds, none highlighted and the bracket over, this is 2, and the scroller moves by
  // one column width: round 2 comes first with the final beside it. Indexes 0 and 1 need no
  // scrolling, as the start already shows them.
  const shown = highlighted < 0 && isOver ? rounds.length - 1 : highlighted;
  const showWithRoundBefore = () =>
    scroller.current?.scrollTo({ x: (shown - 1) * COLUMN_WIDTH, animated: false });

  return (
    <View style={styles.board}>
      {heading}
      <ScrollView
        contentContainerStyle={styles.rounds}
        horizontal
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={shown > 1 ? showWithRoundBefore : undefined}
        ref={scroller}
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        tabIndex={0}
      >
        <FixedTextSize>
          <View style={styles.lines}>
            {renderLine(false)}
            {renderLine(true)}
          </View>
        </FixedTextSize>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  board: { gap: 12 },
  // It scrolls to the edges of its card, through the card's padding.
  scroller: { marginHorizontal: -16 },
  rounds: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 8 },
  lines: { marginRight: -GUTTER },
  line: { flexDirection: 'row' },
});
