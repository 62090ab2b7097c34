import { hashText } from '../../random';
import type { Fixture } from '../sport';

const SKIES = [
  'Clear Sky',
  'Scattered Clouds',
  'Clear Sky',
  'Light Rain',
  'Overcast Clouds',
  'Snow',
];
const STADIUMS = [
  'outdoor',
  'outdoor',
  'dome',
  'outdoor',
  'outdoor',
  'outdoor',
  'retractable_dome',
];

/** A club always has the same stadium, and a game always the same forecast. */
export function describeWeather({ gameId, home }: Fixture) {
  const luck = hashText(`weather ${gameId}`);
  const sky = SKIES[luck % SKIES.length];
  const low = (sky === 'Snow' ? 15 : 38) + (luck % 13);
  return {
    stadium_details: { type: STADIUMS[hashText(home) % STADIUMS.length] },
    forecast_description: sky,
    forecast_temp_low: low,
    forecast_temp_high: low + 9,
    forecast_wind_speed: luck % 17,
  };
}
