import type { Route } from '../domain';
import { recordCall, requireKey } from './recorder';

const STREETS = [
  ['Alder Ave', 'Austin', 'TX', '78701'],
  ['Aspen Ct', 'Denver', 'CO', '80202'],
  ['5th Ave', 'New York', 'NY', '10011'],
  ['Harbor View Rd', 'San Diego', 'CA', '92101'],
  ['Lakeshore Blvd', 'Chicago', 'IL', '60601'],
  ['Main St', 'Columbus', 'OH', '43215'],
  ['Main St', 'Seattle', 'WA', '98104'],
  ['Maple Grove Ln', 'Atlanta', 'GA', '30303'],
  ['Stadium Way', 'Las Vegas', 'NV', '89118'],
];

/** Higher numbers are suggested all the same, but their details lack the number. */
const HIGHEST_KNOWN_NUMBER = 999;

function suggest(input: string) {
  const [, number = '', words = ''] = /^(?:(\d+)(?:\s+|$))?(.*)$/.exec(input.trim()) ?? [];
  return STREETS.map(([street, city, state], index) => ({
    place_id: `${index}_${number}`,
    description: `${number} ${street}, ${city}, ${state}, USA`.trim(),
  })).filter(({ description }) => description.toLowerCase().includes(words.toLowerCase()));
}

function describe(placeId: string) {
  const [index, number] = placeId.split('_');
  const street = STREETS[Number(index)];
  if (!street) return undefined;
  const [route, locality, administrative_area_level_1, postal_code] = street;
  const street_number = Number(number) <= HIGHEST_KNOWN_NUMBER ? number : '';
  const parts = { street_number, route, locality, administrative_area_level_1, postal_code };
  return addressComponents({ ...parts, country: 'US' });
}

export const addressComponents = (parts: Record<string, string>) =>
  Object.entries(parts)
    .filter(([, name]) => name)
    .map(([type, name]) => ({ types: [type], short_name: name }));

export const placesRoutes: Record<string, Route> = {
  '/outside/places/:question/json'({ params: { question }, query }, { world }) {
    requireKey(query);
    recordCall(world, {
      service: 'places',
      event: question,
      properties: Object.fromEntries(query),
    });
    if (question === 'autocomplete') {
      const predictions = suggest(query.get('input') ?? '');
      return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions };
    }
    const address_components = describe(query.get('place_id') ?? '');
    return address_components
      ? { status: 'OK', result: { address_components } }
      : { status: 'NOT_FOUND' };
  },
};
