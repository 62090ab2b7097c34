/*
 * Draws a compact table with one column per round, the round's head above and the number of right
 * picks below, and the total points at the end. Columns follow the list of rounds, and counts are
 * matched to them by position. A caller can pass other rounds, another column width or no total,
 * and further view props go to the outer row.
 */
import { View, type ViewProps } from 'react-native';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface RoundHead {
  /** "trophy" draws a cup. */
  head: string;
  /**
   * Read out by screen readers in place of the short head, as in "Sweet 16: 3 right".
   */
  name: string;
}

/** The rounds by how many teams are left in them. */
const COLLEGE: readonly RoundHead[] = [
  { head: '64', name: 'Round 1' },
  { head: '32', name: 'Round 2' },
  { head: '16', name: 'Sweet 16' },
  { head: '8', name: 'Elite 8' },
  { head: '4', name: 'Final Four' },
  { head: 'trophy', name: 'Championship' },
];

interface BracketScoringTableProps extends ViewProps {
  /**
   * Same order as the rounds. A missing entry is treated like a dash, and entries beyond the last
   * round aren't drawn.
   */
  numCorrectPerRound: readonly (number | '-' | undefined)[];
  totalPoints?: number;
  /**
   * Removes the whole column; a total that is merely missing keeps it and shows a dash.
   */
  hideTotalPoints?: boolean;
  /** A college tournament's unless given. */
  rounds?: readonly RoundHead[];
  /**
   * With the default of 22, six rounds take 132, and the total's 42 brings the table to 174.
   */
  columnWidth?: number;
}

/** How many of a bracket's picks were right, round by round, and what that is worth. */
export function BracketScoringTable({
  numCorrectPerRound,
  totalPoints,
  hideTotalPoints = false,
  rounds = COLLEGE,
  columnWidth = 22,
  style,
  ...view
}: BracketScoringTableProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  return (
    <FixedTextSize>
      <Row style={[styles.table, style]} {...view}>
        <Row>
          {rounds.map(({ head, name }, index) => {
            // Only a missing count becomes a dash. A 0 stays, as no right picks is a result and is
            // announced as "0 right", whereas a dash is announced as "no result".
            const count = numCorrectPerRound[index] ?? '-';
            return (
              <View
                accessibilityLabel={`${name}: ${count === '-' ? 'no result' : `${count} right`}`}
                key={head}
                role="img"
                style={{ width: columnWidth }}
              >
                <Center style={styles.head}>
                  {head === 'trophy' ? (
                    <Icon color={secondaryText} name="trophy" size={12} />
                  ) : (
                    <AppText style={styles.headText}>{head}</AppText>
                  )}
                </Center>
                <AppText style={styles.count}>{count}</AppText>
              </View>
            );
          })}
        </Row>
        {!hideTotalPoints && <AppText style={styles.total}>{totalPoints ?? '-'}</AppText>}
      </Row>
    </FixedTextSize>
  );
}

/**
 * The two digits added to lavender are its opacity in hex: 0d is 13 of 255, about 5%, and 1a is 26
 * of 255, about 10%. This needs the theme's lavender to be a six-digit hex colour.
 */
const themed = createThemedStyleSheet((theme) => ({
  table: {
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: `${theme.lavender}0d`,
  },
  head: { height: 20, backgroundColor: `${theme.lavender}1a` },
  headText: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: 14, color: theme.secondaryText },
  count: {
    ...Fonts.Styles.Body3Bold,
    lineHeight: 24,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  total: {
    ...Fonts.Styles.Body2Bold,
    width: 42,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
}));
