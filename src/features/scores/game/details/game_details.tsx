/*
 * Lists up to four lines about a game, its start, place, channel and weather, and leaves out those
 * without data. Much of this comes from the score's metadata, which may be missing and then counts
 * as empty. describeWeather makes the weather text, and when that is empty the line goes together
 * with its icon.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getForecastFromScore, isNightGame, readGameStart, type Scoreboard } from '@/rules/games';
import type { Game } from '@/state/score';
import { Icon, type IconName } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { upperFirst } from '@/utils/text';
import { useWeatherIconForScore } from '../../score_lists';

/** When and where a game is played, who shows it, and in what weather. */
export function GameDetails({ score }: { score: Game }) {
  const styles = themed.useThemedStyles();
  const board: Scoreboard = score.metadata ?? {};
  const { startsAt, isStartsAtTbd } = readGameStart(score);
  // The square brackets keep dayjs from reading the words as format tokens: an open time puts
  // "Time TBD," before the day, a known one something like "1:00PM".
  const hour = isStartsAtTbd ? '[Time TBD,]' : 'h:mmA';
  // The first object present is used whole: a venue without a city isn't filled up from
  // stadium_details.
  const { name, city, state } = board.venue ?? board.stadium_details ?? {};
  const place = [city, state].filter(Boolean).join(', ');
  const weather = describeWeather(score);
  return (
    <View style={styles.block}>
      {!!startsAt && (
        <Line icon="time-outline">{dayjs(startsAt).format(`${hour} ddd, MMM D, YYYY`)}</Line>
      )}
      {!!(name || place) && (
        <Line icon="location-outline">
          {name}
          {!!place && <AppText style={styles.place}>{`  ${place}`}</AppText>}
        </Line>
      )}
      {!!board.channel && <Line icon="tv-outline">{board.channel}</Line>}
      {!!weather && <Line picture={<WeatherIcon score={score} />}>{weather}</Line>}
    </View>
  );
}

interface LineProps {
  icon?: IconName;
  /** In place of an icon. */
  picture?: ReactNode;
  children: ReactNode;
}

function Line({ icon, picture, children }: LineProps) {
  const styles = themed.useThemedStyles();
  const { gray100 } = useAppTheme();
  return (
    <View style={styles.line}>
      {icon ? <Icon color={gray100} name={icon} size={16} /> : picture}
      <AppText numberOfLines={1} style={styles.text}>
        {children}
      </AppText>
    </View>
  );
}

/**
 * A component of its own, so that the icon's hook runs just when there is weather to show.
 */
const WeatherIcon = ({ score }: { score: Game }) => (
  <Picture size={16} source={useWeatherIconForScore(score)} />
);

/** "Light rain, 54°F". */
export function describeWeather(score: Game): string {
  const forecast = getForecastFromScore(score);
  const { forecast_description, forecast_temp_low, forecast_temp_high } = score.metadata ?? {};
  if (!forecast && !forecast_description) return '';
  // Sunny weather after dark reads "Clear", even when there is a forecast_description.
  const isClearNight = forecast === 'sunny' && isNightGame(score);
  const sky = isClearNight ? 'Clear' : forecast_description || upperFirst(forecast);
  // Number.isFinite drops null, undefined and strings, but keeps a temperature of 0.
  const degrees = [forecast_temp_low, forecast_temp_high].filter((one): one is number =>
    Number.isFinite(one),
  );
  if (degrees.length === 0) return sky;
  // A low of 50 and a high of 58 give 54; if one of them is missing, the other stands alone.
  const mean = degrees.reduce((sum, one) => sum + one, 0) / degrees.length;
  return `${sky}, ${Math.round(mean)}°F`;
}

const themed = createThemedStyleSheet((theme) => ({
  block: { padding: 16, paddingBottom: 6, gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...Fonts.Styles.Body2, flexShrink: 1, color: theme.gray100 },
  place: { ...Fonts.Styles.Body3, color: theme.gray300 },
}));
