/*
 * Compares two teams' regular season in rows of paired bars, with the measure's label in the
 * middle. Teams whose stats aren't in the store are requested, and compareTeams turns whatever is
 * held into texts, bar shares and a leader per row. The left value is flipped so that both bars
 * start at the label and grow outwards. One loading flag covers both sides, so they change from
 * placeholder to bar together.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { BracketSide } from '@/rules/brackets';
import { getSeasonStatsForTeam } from '@/state/player';
import { useAppWindowDimensions, useLoadWhenMissing } from '@/ui/hooks';
import { AnimatedProgressBar } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { type ComparedValue, compareTeams } from './compare_teams';
import { LEADER } from './leader_color';

const BETTER = ['#ffae58', '#ff4542'] as const;
/**
 * The same colour twice makes a flat bar, while the leader's runs from one colour to another.
 */
const OTHER = ['#ffbe99b3', '#ffbe99b3'] as const;
const BAR_HEIGHT = 4;
/** What the bars leave of the window's width. */
const BESIDE_BARS = 202;

interface BracketSelectCardStatsProps {
  season: string;
  sides: readonly BracketSide[];
}

/** How both teams have played this season, in bars that grow away from each other. */
export function BracketSelectCardStats({ season, sides }: BracketSelectCardStatsProps) {
  const styles = themed.useThemedStyles();
  const { width } = useAppWindowDimensions();
  const stats = useAppSelector(({ player }) => player.teamSeasonStats.cbb?.[season]);
  // Sides whose team isn't settled yet drop out here, so nothing is requested for them.
  const teams = sides.flatMap(({ team }) => team ?? []);
  // Only teams without held stats are fetched; if one of two is already there, a single request
  // goes out. With none missing, no load is asked for.
  const missing = teams.filter((team) => !stats?.[team]);
  const { loading } = useLoadWhenMissing(
    `season of ${teams}/${season}`,
    (dispatch) =>
      Promise.all(
        missing.map((team) => dispatch(getSeasonStatsForTeam('cbb', team, season, 'regular'))),
      ),
    missing.length > 0,
  );
  // Both bars share what the labels and margins leave: a window 390 wide gives (390 - 202) / 2 =
  // 94 for each.
  const barWidth = (width - BESIDE_BARS) / 2;
  // Maps the sides and not the shorter list of teams, so an open place keeps its position.
  // Otherwise a lone right-hand team would slide into the left column.
  const rows = compareTeams(sides.map(({ team }) => stats?.[team ?? '']?.stats));
  return (
    <View style={styles.rows}>
      {rows.map(({ label, values: [left, right] }) => (
        <Row key={label} style={styles.row}>
          <Value flip loading={loading} value={left} width={barWidth} />
          <FixedTextSize>
            <AppText style={styles.label}>{label}</AppText>
          </FixedTextSize>
          <Value loading={loading} value={right} width={barWidth} />
        </Row>
      ))}
    </View>
  );
}

interface ValueProps {
  value: ComparedValue;
  width: number;
  loading: boolean;
  /** It stands on the left, and grows to the left. */
  flip?: boolean;
}

/**
 * While loading, the text is a dash and the leader's colour is held back, since a comparison with
 * one team still missing would name a leader too early. The placeholder has the bar's height, so
 * the row doesn't jump when the bar replaces it.
 */
function Value({ value: { text, share, isBetter }, width, loading, flip }: ValueProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  return (
    <View style={{ width }}>
      <AppText
        style={[styles.value, flip && styles.flipped, !loading && isBetter && styles.better]}
      >
        {loading ? '-' : text}
      </AppText>
      {loading ? (
        <ShimmerPlaceholder
          borderRadius={BAR_HEIGHT / 2}
          color={backgroundCard}
          height={BAR_HEIGHT}
        />
      ) : (
        <AnimatedProgressBar
          backgroundColor={backgroundCard}
          fillGradient={isBetter ? BETTER : OTHER}
          flip={flip}
          height={BAR_HEIGHT}
          progress={share}
          width={width}
        />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  rows: {
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: theme.backgroundCard,
  },
  row: { justifyContent: 'center' },
  label: { ...Fonts.Styles.Menu, width: 50, textAlign: 'center', color: theme.secondaryText },
  value: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 16,
    lineHeight: 24,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  flipped: { textAlign: 'right' },
  better: { color: LEADER },
}));
