/*
 * Plots a player's average fantasy points for each weekday as a smooth filled curve. The averages
 * come from the store, scored with the league's settings, and go to WeekdayCurve unless they are
 * all empty or zero, when a note takes its place. The curve first measures its own width, then
 * turns the values into dots, and builds the line, the fill and the labels from those same dots. A
 * placeholder of equal height can stand in for either.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { WEEKDAYS } from '@/rules/games';
import { getAverageStatsForSeason } from '@/state/player';
import { Circle, G, Path, Svg, SvgText } from '@/ui/svg';
import { Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { getChartScale } from './chart_scale';
import type { SeasonPanelProps } from './nba_home_away_average_research';
import { PanelNote, PanelPlaceholder, ResearchPanel } from './research_panel';

const HEIGHT = 160;
/** Around the curve: room for the axis, the values above the dots and the days. */
const [LEFT, RIGHT, TOP, BOTTOM] = [48, 24, 26, HEIGHT - 30];
const COLOR = '#ffa726';

/**
 * Position in values is the weekday: entry 0 is labelled WEEKDAYS[0]. At least two values are
 * needed, because the spacing divides by their count less one.
 */
function WeekdayCurve({ values }: { values: readonly number[] }) {
  const { primaryText, secondaryText, gray600 } = useAppTheme();
  // The width is unknown until the first layout, so nothing is drawn while it is 0. The outer View
  // has its full height from the start, so the panel does not jump when the chart appears.
  const [width, setWidth] = useState(0);
  const { low, high, shareOf } = getChartScale(values);
  // SVG's y grows downwards, so a larger share gives a smaller y. With BOTTOM at 130 and TOP at
  // 26, share 0 lands on 130, 0.5 on 78 and 1 on 26.
  const yOf = (value: number) => BOTTOM - (BOTTOM - TOP) * shareOf(value);
  // For seven values in a width of 372 this is (372 - 48 - 24) / 6 = 50, which puts the dots at x
  // = 48, 98 and so on up to 348, just RIGHT short of the edge.
  const step = (width - LEFT - RIGHT) / (values.length - 1);
  const dots = values.map((value, day) => ({ value, x: LEFT + day * step, y: yOf(value) }));
  // Level at every dot, so that the curve never swings beyond a value.
  const curve = dots
    .map(({ x, y }, day) =>
      day ? `C${x - step / 2} ${dots[day - 1].y} ${x - step / 2} ${y} ${x} ${y}` : `M${x} ${y}`,
    )
    .join('');
  const font = { fontFamily: Fonts.INTER_BOLD, fontSize: 10, textAnchor: 'middle' } as const;

  return (
    <View
      accessible
      aria-label={values.map((value, day) => `${WEEKDAYS[day]} ${value.toFixed(1)}`).join(', ')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      role="img"
      style={{ height: HEIGHT }}
    >
      {width > 0 && (
        <Svg height={HEIGHT} width={width}>
          {[low, (low + high) / 2, high].map((level) => (
            <G key={level}>
              <Path d={`M${LEFT - 14} ${yOf(level)}H${width - 12}`} stroke={gray600} />
              <SvgText {...font} fill={secondaryText} x={19} y={yOf(level) + 3}>
                {level.toFixed(0)}
              </SvgText>
            </G>
          ))}
          <Path d={`${curve}V${BOTTOM}H${LEFT}Z`} fill={COLOR} fillOpacity={0.25} />
          <Path d={curve} fill="none" stroke={COLOR} strokeWidth={2} />
          {dots.map(({ value, x, y }, day) => (
            <G key={WEEKDAYS[day]}>
              <Circle cx={x} cy={y} fill={COLOR} r={4} />
              <SvgText {...font} fill={primaryText} x={x} y={y - 10}>
                {value.toFixed(1)}
              </SvgText>
              <SvgText {...font} fill={secondaryText} x={x} y={HEIGHT - 11}>
                {WEEKDAYS[day]}
              </SvgText>
            </G>
          ))}
        </Svg>
      )}
    </View>
  );
}

/** On which days of the week he scores most. */
export function NbaWeeklyStatsChart(props: SeasonPanelProps & { showPlaceholder?: boolean }) {
  const { sport, playerId, displaySeason: season, leagueId, showPlaceholder } = props;
  const scoringSettings = useLeagueValue(leagueId, (league) => league?.scoring_settings);
  const { statsByDay } = useAppSelector((state) =>
    getAverageStatsForSeason(state, { sport, playerId, season, scoringSettings }),
  );
  // Zero counts as empty here, so a week of zeros shows the note and not a flat curve; one day
  // with points is enough for the chart.
  const chart = statsByDay.some(Boolean) ? (
    <WeekdayCurve values={statsByDay} />
  ) : (
    <PanelNote text="No points scored yet" />
  );
  return (
    <ResearchPanel title={'PLAYER AVG. FPTS\u00a0(BY DAY OF WEEK)'}>
      {showPlaceholder ? <PanelPlaceholder height={HEIGHT} /> : chart}
    </ResearchPanel>
  );
}
