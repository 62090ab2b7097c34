import type { Score } from '@/core/services';
import { dayjs } from '@/utils/dates';
import { readGameStart } from './game_time';

export type Forecast = 'windy' | 'cloudy' | 'rain' | 'snow' | 'sunny' | '';

/** The first word that a description holds decides. */
const SKIES: [word: string, Forecast][] = [
  ['Cloud', 'cloudy'],
  ['Rain', 'rain'],
  ['Snow', 'snow'],
  ['Clear Sky', 'sunny'],
];

const STRONG_WIND = 13;
const WARM_NIGHT = 75;

export function getForecastFromScore(score?: Partial<Score>): Forecast {
  const weather = score?.metadata ?? {};
  const wind = weather.forecast_wind_speed;
  if (typeof wind === 'number' && wind > STRONG_WIND) return 'windy';
  const [, sky] = SKIES.find(([word]) => weather.forecast_description?.includes(word)) ?? [];
  return sky ?? (weather.forecast_temp_low > WARM_NIGHT ? 'sunny' : '');
}

const EVENING = '19:00';
const SUNRISE = '06:00';

/** Whether a game begins in the dark, as far as its hour is known. */
export function isNightGame(game: Score, from = EVENING): boolean {
  const { startsAt, isStartsAtTbd } = readGameStart(game);
  const hour = dayjs(startsAt).format('HH:mm');
  return !isStartsAtTbd && (hour >= from || hour < SUNRISE);
}
