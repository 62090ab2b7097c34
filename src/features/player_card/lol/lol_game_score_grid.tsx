/*
 * Breaks one game's points down into the statistics that earned or cost them, two to a line, with
 * the total below. A hook picks the scoring, asks for the breakdown and sorts it, and also returns
 * the plain sum of its rows. The component sets that sum against the points the game finally
 * counted for; if they differ and the caller has given a reason, an extra line accounts for the
 * gap. So the rows and that line together lead to the total.
 */
import { View } from 'react-native';
import { getLOLStatIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import {
  DEFAULT_SCORING_SETTINGS,
  formatPoints,
  getScoreBreakdown,
  SCORING_SETTINGS,
} from '@/rules/scoring';
import { PlayerStatFields } from '@/rules/stats';
import type { PlayerStatLine } from '@/state/player';
import { getHeroAndPositionPlayedInGame } from '@/state/score';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText, AutoShrinkText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { sumBy } from '@/utils/numbers';
import { buildGameDate } from '../game_log/daily_games';
import { useLolScoring } from './lol_scoring';

interface LolGameScoreGridProps {
  /** After picks and bans, its points are `adjustedPts`. */
  gameStats: PlayerStatLine;
  /**
   * Decides whose scoring applies; where none is found for it, the sport's default settings are
   * used.
   */
  leagueId?: string;
  /** Says above the grid which game it was. */
  showBanner?: boolean;
  /** Why the points are others than what the statistics add up to. */
  effect?: string;
}

/** These happen once a game, or not at all: their number says nothing. */
const ONCE = ['fb', 'ft', 'fdk', 'fbk', 'fed', 'sdb', 'cs15'];

/**
 * Only gains get a sign here, so 3 starts with a plus. Zero stays bare, and a loss relies on the
 * minus that `formatPoints` writes.
 */
const signed = (points: number) => `${points > 0 ? '+' : ''}${formatPoints(points)}`;

/** What a game's points come from, and nothing that brought none. */
function useGameScore({ gameStats, leagueId }: LolGameScoreGridProps) {
  const { sport, stats } = gameStats;
  // The fallback applies only to null or undefined, so a league's own scoring is never mixed with
  // the defaults.
  const scoring = useLolScoring(leagueId) ?? DEFAULT_SCORING_SETTINGS[sport];
  const { rows } = getScoreBreakdown(sport, stats, scoring);
  // The order of the settings is the order on screen. For a sport without settings the list is
  // empty, every `indexOf` gives -1, and the stable sort leaves the breakdown's order as it was.
  const places = SCORING_SETTINGS[sport]?.map(({ key }) => key) ?? [];
  // Sorts a copy, because `sort` changes its array in place and `rows` belongs to the result of
  // `getScoreBreakdown`. Places 2 and 5 give -3, so the former comes first; a key missing from the
  // settings counts as -1 and moves to the top.
  const sorted = [...rows].sort(
    (one, other) => places.indexOf(one.key) - places.indexOf(other.key),
  );
  return { rows: sorted, base: sumBy(rows, ({ value }) => value) };
}

/** The scoring of one game, statistic by statistic. */
export function LolGameScoreGrid(props: LolGameScoreGridProps) {
  const { gameStats, showBanner, effect } = props;
  // Can be missing for a sport or a key; the label then has no shorter form to fall back on.
  const fields = PlayerStatFields[gameStats.sport];
  const styles = themed.useThemedStyles();
  const { salmon, primaryText, aqua } = useAppTheme();
  // In the rows below, the shrinking label's text is an element and not a string, so its `key` is
  // built from count and label to mount it anew when either changes.
  const { rows, base } = useGameScore(props);
  const hero = useAppSelector((state) => getHeroAndPositionPlayedInGame(state, gameStats));
  // An adjusted 0 is kept, since `??` passes over null and undefined only. Without adjusted points
  // the total is the sum itself, the difference is 0 and no effect line appears.
  const total = gameStats.stats.adjustedPts ?? base;
  // With a sum of 20 and 30 adjusted points this is 10, shown in aqua; with 15 it is -5, in
  // salmon. The limit of 0.005 below keeps tiny remainders of floating-point sums from showing up
  // as an effect.
  const difference = total - base;
  return (
    <FixedTextSize>
      <View>
        {showBanner && (
          <Row style={styles.banner}>
            <AppText style={styles.bannerText}>
              {[
                hero?.name,
                gameStats.opponent && `${localize(KEYS.common.vs)} ${gameStats.opponent}`,
              ]
                .filter(Boolean)
                .join(' ')}
            </AppText>
            <AppText style={styles.date}>{buildGameDate(gameStats)}</AppText>
          </Row>
        )}
        <View style={styles.grid}>
          {rows.map(({ key, label, count, value }) => (
            <View key={key} style={styles.half}>
              <Row accessible style={styles.cell}>
                <Picture size={14} source={getLOLStatIcon(key, 'gray')} />
                <View style={styles.label}>
                  <AutoShrinkText
                    key={`${count} ${label}`}
                    shorter={fields?.[key] && `${fields[key].abbr} ${count}`}
                    style={styles.text}
                    text={
                      <>
                        {label}
                        {!ONCE.includes(key) && !key.startsWith('ff_') && (
                          <AppText inheritStyles style={styles.count}>{` ${count}`}</AppText>
                        )}
                      </>
                    }
                  />
                </View>
                <AppText color={value < 0 ? salmon : primaryText} style={styles.value}>
                  {signed(value)}
                </AppText>
              </Row>
            </View>
          ))}
        </View>
        {!!effect && Math.abs(difference) >= 0.005 && (
          <Row accessible style={styles.effect}>
            <AppText style={styles.totalLabel}>{effect}</AppText>
            <AppText color={difference < 0 ? salmon : aqua} style={styles.value}>
              {signed(difference)}
            </AppText>
          </Row>
        )}
        <Row accessible style={styles.total}>
          <AppText style={styles.totalLabel}>Total</AppText>
          <AppText style={styles.totalValue} testID="game-total">
            {formatPoints(total)}
          </AppText>
        </Row>
      </View>
    </FixedTextSize>
  );
}

/**
 * The grid's padding of 3, the half's 1 and the cell's 8 add up to 12, the padding of banner,
 * effect and total, so their contents share one left edge. A row added beside them should keep to
 * that sum.
 */
const themed = createThemedStyleSheet((theme) => ({
  banner: { height: 24, justifyContent: 'space-between', paddingHorizontal: 12 },
  bannerText: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, color: theme.primaryText },
  date: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 3 },
  half: { width: '50%', padding: 1 },
  cell: {
    height: 20,
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: theme.backgroundDark,
  },
  label: { flex: 1, minWidth: 0 },
  text: { fontFamily: Fonts.INTER_REGULAR, fontSize: 11, color: theme.secondaryText },
  count: { fontFamily: Fonts.INTER_BOLD, color: theme.primaryText },
  value: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, fontVariant: ['tabular-nums'] },
  effect: { justifyContent: 'space-between', paddingTop: 6, paddingHorizontal: 12 },
  total: { height: 30, justifyContent: 'space-between', paddingHorizontal: 12 },
  totalLabel: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  totalValue: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 13,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
}));
