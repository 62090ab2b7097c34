/*
 * Draws the small square that names a best-ball slot, as one or two lines of colored letters. The
 * slot's name picks its lines from the table; a line of several positions shows a first letter for
 * each, a line of one shows it whole.
 */
import { toRowColor } from '@/features/scores/row_colors';
import { Center, Row } from '@/ui/layout';
import { getColorForPosition, getSlotName } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** The positions that a flex admits, line by line. */
const LINES: Partial<Record<string, string[][]>> = {
  FLEX: [['WR', 'RB', 'TE']],
  'WRRB FLEX': [['WR', 'RB']],
  'REC FLEX': [['WR', 'TE']],
  'SUPER FLEX': [
    ['WR', 'RB'],
    ['TE', 'QB'],
  ],
  'IDP FLEX': [['IDP']],
};

/** A slot that fills itself: its letters in the colours of their positions. */
export function BestballRosterSlotPositionSquare({ slotPosition }: { slotPosition: string }) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // "FLEX" gives W, R and T on one line, "SUPER FLEX" gives W and R above T and Q, and "IDP FLEX"
  // gives IDP in full. A slot that the table lacks becomes a single line with the slot position as
  // it was passed.
  const lines = LINES[getSlotName(slotPosition)] ?? [[slotPosition]];
  return (
    <Center style={styles.square}>
      {lines.map((positions) => (
        <Row key={positions.join()}>
          {positions.map((position) => (
            <AppText
              color={toRowColor(getColorForPosition(position, secondaryText))}
              key={position}
              style={styles.letters}
            >
              {positions.length > 1 ? position[0] : position}
            </AppText>
          ))}
        </Row>
      ))}
    </Center>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  square: { width: 32, height: 32, borderRadius: 8, backgroundColor: theme.backgroundCard },
  letters: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 10, lineHeight: 12 },
}));
