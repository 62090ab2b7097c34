import type { Score } from '@/core/services';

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
