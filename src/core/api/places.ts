import config from '@/core/config';
import { AnonymousRequestClient } from './request_clients';

export interface AddressSuggestion {
  place_id: string;
  /** The whole address on one line. */
  description?: string;
}

/** What a place lacks is the empty text. */
export type ParsedAddress = Record<'address' | 'city' | 'state' | 'postal' | 'country', string>;

interface AddressComponent {
  types: string[];
  short_name: string;
}

interface PlacesAnswer {
  status?: string;
  predictions?: AddressSuggestion[];
  result?: { address_components?: AddressComponent[] };
}

/** Nothing without a key, and after a failure: the user can still type the address. */
async function ask(path: string, query: Record<string, string>): Promise<PlacesAnswer | undefined> {
  const { placesUrl, key } = config.googlePlaces;
  if (!key) return undefined;
  try {
    const values = new URLSearchParams({ ...query, language: 'en', key });
    const answer: PlacesAnswer = (
      await AnonymousRequestClient.get(`${placesUrl}/${path}/json?${values}`)
    )?.data;
    if (answer.status !== 'OK' && answer.status !== 'ZERO_RESULTS') throw new Error(answer.status);
    return answer;
  } catch (error) {
    console.log('[Google Places Error]', String(error));
    return undefined;
  }
}

export const suggestAddresses = async (input: string) =>
  (await ask('autocomplete', { input, components: 'country:us' }))?.predictions;

export function parseAddress(components: AddressComponent[], description = ''): ParsedAddress {
  const find = (type: string) =>
    components.find(({ types }) => types.includes(type))?.short_name ?? '';
  const route = find('route');
  // The service leaves out a house number that it doesn't know, but repeats what was typed. Only the
  // street's line can hold it, and neither "5th" nor the number in "Route 66" is it.
  const [typedNumber = ''] = /\b\d+\b/.exec(description.split(',')[0].replace(route, '')) ?? [];
  const number = find('street_number') || (route && typedNumber);
  return {
    address: find('premise') || [number, route].filter(Boolean).join(' '),
    city: find('locality'),
    state: find('administrative_area_level_1'),
    postal: find('postal_code'),
    country: find('country'),
  };
}

export async function lookUpAddress({ place_id, description }: AddressSuggestion) {
  const components = (await ask('details', { place_id }))?.result?.address_components;
  return components && parseAddress(components, description);
}
