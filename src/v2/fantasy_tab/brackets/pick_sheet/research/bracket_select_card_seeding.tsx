/*
 * Shows a matchup's two seeds on the outside and the two pick percentages on the inside, with a
 * thin rule between them. The percentages are computed from the season's pick counts for this
 * round, and the larger one is coloured as the leader. Every number goes through the same small
 * figure component, which also decides what a missing value looks like.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { type BracketSide, getPickShares } from '@/rules/brackets';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LEADER } from './leader_color';

interface BracketSelectCardSeedingProps {
  season: string;
  round: number;
  sides: readonly [BracketSide, BracketSide];
}

/** The seeds of both sides, and how many brackets have picked them. */
export function BracketSelectCardSeeding({ season, round, sides }: BracketSelectCardSeedingProps) {
  const styles = themed.useThemedStyles();
  // Rounds count from 1 but the array from 0, so round 1 reads index 0. A season that isn't loaded
  // gives undefined.
  const counts = useAppSelector(({ league }) => league.tournamentPicksCount[season]?.[round - 1]);
  // Without shares both sides fall to 0: each shows a dash, and as neither is greater, neither is
  // coloured. With 60 and 40 the left one leads; with 50 and 50 none does.
  const [left, right] = getPickShares(sides, counts) ?? [0, 0];
  return (
    <FixedTextSize>
      <Row style={styles.row}>
        <Figure label="RK" value={sides[0].seed} />
        <Figure isFavored={left > right} isShare label="PICK %" value={left} />
        <View style={styles.rule} />
        <Figure isFavored={right > left} isShare label="PICK %" value={right} />
        <Figure label="RK" value={sides[1].seed} />
      </Row>
    </FixedTextSize>
  );
}

interface FigureProps {
  label: string;
  value: number | undefined;
  isShare?: boolean;
  isFavored?: boolean;
}

/**
 * Zero and undefined both become a dash, and the percent sign is left out with them, so a share of
 * 0 reads "-" and not "0%". Seeds leave isShare unset and never get the sign.
 */
function Figure({ label, value, isShare, isFavored }: FigureProps) {
  const styles = themed.useThemedStyles();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  return (
    <View style={styles.figure}>
      <AppText
        style={[styles.label, isSmallScreen && styles.smallLabel, isFavored && styles.favored]}
      >
        {label}
      </AppText>
      <AppText
        style={[styles.value, isSmallScreen && styles.smallValue, isFavored && styles.favored]}
      >
        {value || '-'}
        {isShare && !!value && (
          <AppText inheritStyles style={styles.unit}>
            %
          </AppText>
        )}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    alignItems: 'flex-start',
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: theme.backgroundCard,
  },
  rule: { alignSelf: 'center', width: 1, height: 44, backgroundColor: theme.gray600 },
  figure: { flex: 1, alignItems: 'center' },
  label: { ...Fonts.Styles.Overline, lineHeight: 16, color: theme.secondaryText },
  smallLabel: { fontSize: 8 },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 28,
    lineHeight: 34,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  smallValue: { fontSize: 18, lineHeight: 24 },
  unit: { fontSize: 12 },
  favored: { color: LEADER },
}));
