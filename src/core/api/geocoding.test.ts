/*
 * Checks how a region is gathered from the components of a geocoding answer.
 */
import { parseGooglePlacesGeoResponse } from '.';

const component = (short_name: string, ...types: string[]) => ({ short_name, types });

it('reads where a place lies, from as many results as that takes', () => {
  // No result has all three fields. They are complete after the second, so the CA of the third
  // must not replace US.
  const results = [
    { address_components: [component('NY', 'political', 'administrative_area_level_1')] },
    { address_components: [component('US', 'country'), component('10001', 'postal_code')] },
    { address_components: [component('CA', 'country')] },
  ];
  expect(parseGooglePlacesGeoResponse({ results })).toEqual({
    state: 'NY',
    country: 'US',
    postalCode: '10001',
  });
  expect(parseGooglePlacesGeoResponse({ results: results.slice(0, 1) })).toEqual({ state: 'NY' });
  expect(parseGooglePlacesGeoResponse({})).toEqual({});
});
