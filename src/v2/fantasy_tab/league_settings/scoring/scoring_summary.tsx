/*
 * Lists what a league gives points for, grouped under headings, to be read and not edited.
 * ScoredRows takes the rows for the league, lets listScored pair them with their values, and hands
 * each pair to ScoredLine, which colours it as gain or loss and tints it when it departs from the
 * standard. ScoringSummary adds a legend for that tint on top.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import {
  describeScoring,
  getScoringRowsOf,
  isStandardScoring,
  listScored,
  type ScoringSettingRow,
} from '@/rules/scoring';
import type { League } from '@/state/league';
import { Row } from '@/ui/layout';
import { SettingsSection, SettingTooltip } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { blendColors, createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';

/**
 * Not drawn as it stands: like the theme's salmon, it goes through toLegible with the ground it
 * will lie on.
 */
const GAINED = '#599c17';

/** League of Legends has groups of its own; those of other sports are words already. */
export const getGroupName = (key = '') =>
  ({
    PickAndBan: 'Pick/Ban',
    Stats: localize(KEYS.league.lol.scoring.stats),
    Individual: localize(KEYS.league.lol.scoring.individual),
    Team: localize(KEYS.league.lol.scoring.team),
  })[key] ?? key;

function ScoredLine({ row, value }: { row: ScoringSettingRow; value: number }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  // An inverse row is worded in units, so its own penalty flag decides. Elsewhere the sign does:
  // -2 is a loss, 0 isn't.
  const isLoss = row.inverseValue ? row.penalty : value < 0;
  const highlight = blendColors(theme.backgroundDark, theme.mint, 0.15);
  const isStandard = isStandardScoring(row, value);
  // Has to be the colour that is really behind the text, or the contrast would be worked out for
  // the wrong one. A standard line paints no background and counts on lying on backgroundDark.
  const ground = isStandard ? theme.backgroundDark : highlight;
  return (
    <Row style={[styles.line, !isStandard && { backgroundColor: highlight }]}>
      <AppText style={styles.name}>{row.description}</AppText>
      {!!row.tooltip && <SettingTooltip text={row.tooltip} />}
      <AppText
        color={toLegible(isLoss ? theme.salmon : GAINED, ground)}
        style={[styles.value, row.inverseValue && styles.sentence]}
      >
        {describeScoring(row, value)}
      </AppText>
    </Row>
  );
}

/** What a league gives points for, by groups; a basketball league's few rows need none. */
export function ScoredRows({
  league,
  rows = getScoringRowsOf(league),
}: {
  league: League;
  /**
   * A caller can pass fewer rows, to list a part of the scoring; otherwise they follow from the
   * league.
   */
  rows?: readonly ScoringSettingRow[];
}) {
  const scored = listScored(rows, league.scoring_settings);
  // Taken from the scored rows and not from the full list, so a group in which nothing counts gets
  // no empty heading. The order is that of first appearance.
  const groups = [...new Set(scored.map(({ row }) => row.grouping))];
  return groups.map((group) => (
    <SettingsSection key={group} title={league.sport === 'nba' ? undefined : getGroupName(group)}>
      {scored
        .filter(({ row }) => row.grouping === group)
        .map(({ row, value }) => (
          <ScoredLine key={row.key} row={row} value={value} />
        ))}
    </SettingsSection>
  ));
}

/** The scoring as members read it: only what counts. */
export function ScoringSummary({ league }: { league: League }) {
  const styles = themed.useThemedStyles();
  return (
    <View>
      <Row style={styles.legend}>
        <View style={styles.sample} />
        <AppText style={styles.note}>Non-standard scoring settings will be highlighted</AppText>
      </Row>
      <ScoredRows league={league} />
    </View>
  );
}

/**
 * The sample is mixed at 0.3, twice the 0.15 of a highlighted line, so the small square is
 * stronger in colour than the lines it explains. When name and value don't fit together, the
 * shrink factors of 1 and 100 make a sentence give up nearly all of the missing width.
 */
const themed = createThemedStyleSheet((theme) => ({
  legend: { gap: 8, paddingHorizontal: 16 },
  sample: {
    width: 12,
    height: 12,
    borderRadius: 4,
    backgroundColor: blendColors(theme.backgroundDark, theme.mint, 0.3),
  },
  note: { fontSize: 11, color: theme.secondaryText },
  line: { gap: 4, minHeight: 44, paddingVertical: 8, paddingHorizontal: 16 },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
  value: {
    ...Fonts.Styles.Body2Bold,
    flexGrow: 1,
    marginLeft: 'auto',
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  /** It breaks sooner than the name. */
  sentence: { flexShrink: 100 },
}));
