/*
 * Draws one week of a player's season as a small card: a pill with the week and opponent on top,
 * and a box of projected and final points beneath it. WeekCard turns the columns it gets into up
 * to three PointsRow lines: labels, PROJ and FINAL, all read from the same array so that a column
 * keeps its place. Without an opponent the box says BYE instead, and the columns are not drawn.
 */
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Center, Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/**
 * The card itself is drawn 8 narrower than this, 132 at a width of 140, so a list that gives each
 * week the full width gets its gap for free.
 */
export const WEEK_WIDTH = 140;

/** One way of counting a week's points. The only one there is needs no label. */
export interface PointsColumn {
  label?: string;
  /**
   * Ready text, printed as it comes. Rounding and the sign for a missing value are the caller's
   * choice.
   */
  projected: string;
  final: string;
}

interface WeekCardProps {
  sport: string;
  week: number;
  /** None in the week of the bye. */
  opponent?: { team: string; isAtHome: boolean };
  columns: readonly PointsColumn[];
  isCurrent: boolean;
  hideTeamLogo: boolean;
  onPress?: () => void;
}

/**
 * The title has a fixed width and the cells share the rest evenly, so rows with the same number of
 * values line up. With two or more values the figures, but not the labels, shrink to size 11 to
 * fit.
 */
function PointsRow({
  title,
  values,
  isLabels,
}: {
  title: string;
  values: string[];
  isLabels?: boolean;
}) {
  const styles = themed.useThemedStyles();
  return (
    <Row>
      <AppText style={[styles.label, styles.title]}>{title}</AppText>
      {values.map((value, index) => (
        <AppText
          key={index}
          style={[
            isLabels ? styles.label : styles.value,
            styles.cell,
            values.length > 1 && !isLabels && styles.narrow,
          ]}
        >
          {value}
        </AppText>
      ))}
    </Row>
  );
}

export function WeekCard(props: WeekCardProps) {
  const { sport, week, opponent, columns, isCurrent, hideTeamLogo, onPress } = props;
  const styles = themed.useThemedStyles();
  // A column without a label adds nothing here, since flatMap flattens the empty array away.
  // Labels are placed by their position, so either all columns should have one or none: with one
  // of two labelled, that label would spread over both.
  const labels = columns.flatMap(({ label }) => label ?? []);
  const content = (
    <FixedTextSize>
      <Row style={styles.pill}>
        <AppText style={styles.week}>{`WK ${week}`}</AppText>
        <AppText style={styles.opponent}>
          {opponent ? `${opponent.isAtHome ? 'vs' : '@'} ${opponent.team}` : 'BYE'}
        </AppText>
        {opponent && (
          <PlayerImage hideTeamLogo={hideTeamLogo} sport={sport} team={opponent.team} width={14} />
        )}
      </Row>
      <View style={[styles.card, isCurrent && styles.current]}>
        {opponent ? (
          <>
            {labels.length > 0 && <PointsRow isLabels title="" values={labels} />}
            <PointsRow title="PROJ" values={columns.map(({ projected }) => projected)} />
            <View style={styles.divider} />
            <PointsRow title="FINAL" values={columns.map(({ final }) => final)} />
          </>
        ) : (
          <Center>
            <AppText style={styles.bye}>BYE</AppText>
          </Center>
        )}
      </View>
    </FixedTextSize>
  );
  // A bye can't be pressed even when onPress is given, as there is no game to open.
  return opponent && onPress ? (
    <Touchable onPress={onPress} style={styles.item}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.item}>{content}</View>
  );
}

/**
 * The pill is 22 high and pulls the card up by 11, so it sits half over the top edge; zIndex keeps
 * it in front, and the card's top padding of 16 leaves 5 below it. The card has a border at all
 * times in its own background colour, so marking the current week changes a colour and moves
 * nothing.
 */
const themed = createThemedStyleSheet((theme) => ({
  item: { width: WEEK_WIDTH - 8 },
  pill: {
    zIndex: 1,
    alignSelf: 'center',
    height: 22,
    gap: 4,
    marginBottom: -11,
    paddingHorizontal: 10,
    borderRadius: 11,
    backgroundColor: theme.gray600,
  },
  week: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
  opponent: { ...Fonts.Styles.Caption1, color: theme.gray200 },
  card: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 4,
    padding: 10,
    paddingTop: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  current: { borderColor: theme.mint },
  divider: { height: 1, backgroundColor: theme.gray600 },
  label: { ...Fonts.Styles.Caption1, letterSpacing: 0.25, color: theme.secondaryText },
  title: { width: 32 },
  value: { ...Fonts.Styles.Body2Bold, lineHeight: 22, color: theme.primaryText },
  cell: { flex: 1, textAlign: 'right' },
  narrow: { fontSize: 11 },
  bye: { ...Fonts.Styles.Subhead, color: theme.secondaryText },
}));
