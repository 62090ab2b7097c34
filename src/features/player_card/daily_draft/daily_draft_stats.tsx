import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsSources, AnalyticsTracker } from '@/core/analytics';
import { openGlobalModal } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { findLine, REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import type { StatMap } from '@/rules/scoring';
import { getIsDailyDraftStatsInLeagueVisible } from '@/state/dfs';
import { getPlayerScoreAndProjection } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { useOnReturn } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import { useWeeklyLines } from '../projections/use_weekly_lines';
import { DailyDraftStatsModalContainer } from './daily_draft_stats_modal';
import { toPlace } from './places';

interface DailyDraftStatsProps {
  sport: string;
  playerId: string;
  season: string;
  week: number;
}

const getPlace = (projection?: StatMap) => toPlace(projection?.pos_adp_dd_ppr);

const usePosition = ({ sport, playerId }: DailyDraftStatsProps) =>
  useAppSelector(({ player }) => player.playerInfoMap[sport]?.[playerId]?.position ?? '');

/** Where he goes in this week's daily drafts, among those of his position. */
export function DailyDraftStatsBanner(props: DailyDraftStatsProps) {
  const styles = themed.useThemedStyles();
  const { lavender } = useAppTheme();
  const isVisible = useAppSelector(getIsDailyDraftStatsInLeagueVisible);
  const place = getPlace(useWeeklyLines(props, 'proj', isVisible)(props.week));
  const position = usePosition(props);
  const [isOpen, setIsOpen] = useState(false);
  if (!isVisible || !place) return null;
  const source = AnalyticsSources.DailyDraftUpsellSource.Summary;
  const open = () => {
    AnalyticsTracker.trackPressDailyDraftUpsell(source);
    setIsOpen(true);
  };
  return (
    <>
      <Touchable onPress={open} style={styles.banner}>
        <Icon color={lavender} name="flash" size={22} />
        <View style={styles.texts}>
          <AppText style={styles.title}>DAILY DRAFT</AppText>
          <AppText style={styles.detail}>Average draft position this week</AppText>
        </View>
        <View style={styles.figure}>
          <AppText style={styles.place}>{`#${place}`}</AppText>
          <AppText style={styles.detail}>{position}</AppText>
        </View>
      </Touchable>
      <DailyDraftStatsModalContainer
        {...props}
        onClose={() => setIsOpen(false)}
        source={source}
        visible={isOpen}
      />
    </>
  );
}

/** The same in a roster's row: "RB12 dADP". */
export function DailyDraftStatsInline(props: DailyDraftStatsProps) {
  const { sport, playerId, season, week } = props;
  const dispatch = useAppDispatch();
  const styles = themed.useThemedStyles();
  const { lavender } = useAppTheme();
  const isVisible = useAppSelector(getIsDailyDraftStatsInLeagueVisible);
  const line = useAppSelector((state) =>
    findLine(state, { ...props, roundOrWeekOrGameId: week }, 'proj'),
  );
  const isMissing = isVisible && !line;
  const askIfMissing = () => {
    if (isMissing)
      dispatch(
        getPlayerScoreAndProjection(undefined, playerId, sport, season, REGULAR_SEASON, week),
      );
  };
  const askFirst = useEffectEvent(askIfMissing);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each player and week shown
  useEffect(() => askFirst(), [isMissing, playerId, season, sport, week]);
  useOnReturn((kind) => kind === 'network' && askIfMissing());
  const place = getPlace(line?.stats);
  const position = usePosition(props);
  if (!isVisible || !place) return null;
  const open = () => {
    const source = AnalyticsSources.DailyDraftUpsellSource.Team;
    AnalyticsTracker.trackPressDailyDraftUpsell(source);
    const modalParams = { ...props, source };
    openGlobalModal({ modal: 'daily_draft_stats', modalPosition: 'bottom', modalParams });
  };
  return (
    <Touchable hitSlop={6} onPress={open} style={styles.inline}>
      <Icon color={lavender} name="flash" size={10} />
      <AppText numberOfLines={1} style={styles.detail}>{`${position}${place} dADP`}</AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: CARD_INSET,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  texts: { flex: 1 },
  title: { ...Fonts.Styles.TextCtaLarge, color: theme.lavender },
  detail: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  figure: { alignItems: 'center' },
  place: { ...Fonts.Styles.Subhead, lineHeight: 22, color: theme.primaryText },
  inline: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 2 },
}));
