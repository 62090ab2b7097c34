import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { NamedSheet } from '@/navigation';
import { getPlayerName } from '@/rules/players';
import { getRecentDailyDraftStats } from '@/state/player';
import { FailedView, LoadingView } from '@/ui/feedback';
import { PlayerImage } from '@/ui/player_image';
import { SheetCard } from '@/ui/sheets';
import { Circle, Path, Svg } from '@/ui/svg';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { lineOfWeek, useLinesByWeek } from '../projections/use_weekly_lines';
import { toPlace } from './places';

export interface DailyDraftStatsParams {
  playerId: string;
  sport: string;
  season: string;
  seasonType?: string;
  week: number;
  /** One of `AnalyticsSources.DailyDraftUpsellSource`. */
  source: string;
  leagueId?: string;
}

const NUMBER_OF_WEEKS = 5;

/** Where a player goes in the daily drafts, this week and of late. */
export function DailyDraftStatsModal(props: DailyDraftStatsParams & { onClose: () => void }) {
  const { playerId, sport, season, week } = props;
  const styles = themed.useThemedStyles();
  const { weeks: projections, loading, hasFailed, retry } = useLinesByWeek(props, 'proj');
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]);
  const recent = useAppSelectorShallowEqual((state) =>
    getRecentDailyDraftStats(state, playerId, season, week, NUMBER_OF_WEEKS),
  );
  const place = toPlace(lineOfWeek(projections, week)?.stats.pos_adp_dd_ppr);
  const drafted = recent.weeks.flatMap((each, index) => {
    const adp = toPlace(recent.adps[index]);
    return adp ? [{ week: each, adp }] : [];
  });
  const team = player?.team ?? undefined;
  const isWaiting = loading && !projections;

  return (
    <SheetCard onClose={props.onClose} title="Daily draft">
      <View style={styles.player}>
        <PlayerImage
          number={player?.number ?? undefined}
          playerId={playerId}
          sport={sport}
          team={team}
          usePhoto
          width={44}
        />
        <View style={styles.about}>
          <AppText numberOfLines={1} style={styles.name}>
            {player && getPlayerName(player)}
          </AppText>
          <AppText style={styles.detail}>
            {[player?.position, team].filter(Boolean).join(' • ')}
          </AppText>
        </View>
        {!!place && (
          <View style={styles.figure}>
            <AppText style={styles.place}>{`${player?.position ?? ''}${place}`}</AppText>
            <AppText style={styles.detail}>this week</AppText>
          </View>
        )}
      </View>
      {isWaiting && <LoadingView />}
      {hasFailed && <FailedView isCompact onRetry={retry} />}
      {drafted.length > 0 && (
        <View style={styles.chart}>
          <AppText role="heading" style={styles.title}>
            AVERAGE DRAFT POSITION
          </AppText>
          <PositionChart drafted={drafted} />
        </View>
      )}
      {!isWaiting && !hasFailed && drafted.length === 0 && (
        <AppText style={styles.none}>Nobody has drafted him in the last weeks.</AppText>
      )}
      <AppText style={styles.legal}>
        The average of all daily drafts of a week, with a point for each reception.
      </AppText>
    </SheetCard>
  );
}

const HEIGHT = 88;
const INSET = 26;

/** The earlier he goes, the higher he stands. */
function PositionChart({ drafted }: { drafted: readonly { week: number; adp: number }[] }) {
  const styles = themed.useThemedStyles();
  const { lavender } = useAppTheme();
  const [width, setWidth] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  const adps = drafted.map(({ adp }) => adp);
  const first = Math.min(...adps);
  const range = Math.max(...adps) - first || 1;
  const step = (width - 2 * INSET) / Math.max(drafted.length - 1, 1);
  const points = drafted.map(({ week, adp }, index) => ({
    week,
    adp,
    x: drafted.length > 1 ? INSET + index * step : width / 2,
    y: 28 + ((HEIGHT - 36) * (adp - first)) / range,
  }));
  return (
    <FixedTextSize>
      <View onLayout={measure}>
        <View style={styles.plot}>
          {width > 0 && (
            <Svg height={HEIGHT} width={width}>
              <Path
                d={points.map(({ x, y }, index) => `${index ? 'L' : 'M'}${x} ${y}`).join('')}
                fill="none"
                stroke={lavender}
                strokeWidth={2}
              />
              {points.map(({ week, x, y }) => (
                <Circle cx={x} cy={y} fill={lavender} key={week} r={4} />
              ))}
            </Svg>
          )}
          {points.map(({ week, adp, x, y }) => (
            <AppText key={week} style={[styles.adp, { left: x - INSET, top: y - 24 }]}>
              {Number(adp.toFixed(1))}
            </AppText>
          ))}
        </View>
        <View style={styles.plotWeeks}>
          {points.map(({ week, x }) => (
            <AppText key={week} style={[styles.week, { left: x - INSET }]}>
              {`WK ${week}`}
            </AppText>
          ))}
        </View>
      </View>
    </FixedTextSize>
  );
}

interface ContainerProps extends DailyDraftStatsParams {
  visible: boolean;
  onClose: () => void;
}

/** The same above a sheet, kept in the state of a view. */
export const DailyDraftStatsModalContainer = ({ visible, onClose, ...params }: ContainerProps) => (
  <NamedSheet name="daily_draft_stats" onClose={onClose} params={params} visible={visible} />
);

const themed = createThemedStyleSheet((theme) => ({
  player: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
  },
  about: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  figure: { alignItems: 'flex-end' },
  place: { ...Fonts.Styles.Title, lineHeight: 24, color: theme.lavender },
  chart: {
    gap: 4,
    marginHorizontal: 16,
    marginTop: 8,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  title: { ...Fonts.Styles.Overline, marginLeft: 16, color: theme.secondaryText },
  plot: { height: HEIGHT },
  plotWeeks: { height: 16 },
  adp: {
    ...Fonts.Styles.Body3Bold,
    position: 'absolute',
    width: 2 * INSET,
    textAlign: 'center',
    color: theme.primaryText,
  },
  week: {
    ...Fonts.Styles.Caption1,
    position: 'absolute',
    width: 2 * INSET,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  none: { ...Fonts.Styles.Body2, padding: 24, textAlign: 'center', color: theme.secondaryText },
  legal: {
    ...Fonts.Styles.Caption1,
    paddingHorizontal: 24,
    paddingVertical: 12,
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
